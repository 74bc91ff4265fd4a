namespace Lumo.Platform.Sounds;

/// <summary>Takes the highs away, gliding in and out.</summary>
internal sealed class Muffler
{
    private const float CUTOFF = 620;
    private const float GLIDE = 0.08f;

    private readonly float pull = 1 - MathF.Exp(-2 * MathF.PI * CUTOFF / AudioClip.RATE);
    private float share;
    private (float First, float Second) left;
    private (float First, float Second) right;

    public void Apply(Span<float> block, bool isOn)
    {
        if (!isOn && share <= 0)
        {
            (left, right) = (default, default);
            return;
        }
        var step = (isOn ? 1 : -1) / (GLIDE * AudioClip.RATE);
        for (var i = 0; i < block.Length; i += 2)
        {
            share = Math.Clamp(share + step, 0, 1);
            block[i] += (Next(ref left, block[i]) - block[i]) * share;
            block[i + 1] += (Next(ref right, block[i + 1]) - block[i + 1]) * share;
        }
    }

    private float Next(ref (float First, float Second) state, float sample)
    {
        state.First += (sample - state.First) * pull;
        state.Second += (state.First - state.Second) * pull;
        return state.Second;
    }
}
