namespace Lumo.Platform.Sounds;

/// <summary>Turns everything down for a moment when too much sounds at once, instead of cutting the peaks off.</summary>
internal sealed class Limiter
{
    // Between two samples the wave may rise a little higher.
    private const float MOST = 0.83f;
    private const float RECOVERY = 0.02f;

    private float gain = 1;

    public void Apply(Span<float> block)
    {
        var (peak, first) = (0f, block.Length);
        for (var i = 0; i < block.Length; i++)
        {
            var size = Math.Abs(block[i]);
            if (size * gain > MOST)
                first = Math.Min(first, i);
            peak = Math.Max(peak, size);
        }
        var wanted = peak > MOST ? MOST / peak : 1;
        // Down before the first peak that would be cut off, up again slowly.
        var end = wanted < gain ? wanted : Math.Min(wanted, gain + RECOVERY);
        if (gain >= 1 && end >= 1)
            return;
        var frames = end < gain ? Math.Max(1, first / 2) : block.Length / 2;
        var step = (end - gain) / frames;
        for (var i = 0; i < block.Length; i += 2)
        {
            gain = i / 2 < frames - 1 ? gain + step : end;
            block[i] = Math.Clamp(block[i] * gain, -1, 1);
            block[i + 1] = Math.Clamp(block[i + 1] * gain, -1, 1);
        }
        gain = end;
    }
}
