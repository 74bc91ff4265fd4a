namespace Lumo.Platform.Sounds;

/// <summary>Turns everything down for a moment when too much sounds at once, instead of cutting the peaks off.</summary>
internal sealed class Limiter
{
    private const float Most = 0.95f;
    private const float Recovery = 0.02f;

    private float gain = 1;

    public void Apply(Span<float> block)
    {
        var peak = 0f;
        foreach (var sample in block)
            peak = Math.Max(peak, Math.Abs(sample));
        var wanted = peak > Most ? Most / peak : 1;
        // Down at once, up again slowly.
        var end = wanted < gain ? wanted : Math.Min(wanted, gain + Recovery);
        if (gain >= 1 && end >= 1)
            return;
        var step = (end - gain) / (block.Length / 2);
        for (var i = 0; i < block.Length; i += 2)
        {
            gain += step;
            block[i] = Math.Clamp(block[i] * gain, -1, 1);
            block[i + 1] = Math.Clamp(block[i + 1] * gain, -1, 1);
        }
        gain = end;
    }
}
