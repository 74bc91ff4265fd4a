namespace Lumo.Platform.Sounds.Synthesis;

internal enum NoiseColor
{
    White,

    /// <summary>Dark, like wind and rumble.</summary>
    Brown,
}

/// <summary>Hiss, or single grains of it: gravel, fire, bubbles.</summary>
internal sealed class NoiseLayer : Layer
{
    private readonly NoiseColor color;
    private readonly Curve? grains;

    public NoiseLayer(Attributes read) : base(read)
    {
        color = read.Choice("color", NoiseColor.White);
        grains = read.Curve("grains");
        read.End();
    }

    protected override void Fill(Span<float> buffer, float? note, float held, Noise noise)
    {
        var (dark, grain) = (0f, 0f);
        for (var i = 0; i < buffer.Length; i++)
        {
            var sample = noise.Next();
            if (color == NoiseColor.Brown)
            {
                dark = dark * 0.985f + sample * 0.12f;
                sample = dark;
            }
            if (grains is not null)
            {
                // Each grain begins at once and is gone within milliseconds.
                if ((noise.Next() + 1) / 2 < grains.At(i / (float)AudioClip.RATE) / AudioClip.RATE)
                    grain = (noise.Next() + 1) / 2;
                sample *= grain * 3;
                grain *= 0.985f;
            }
            buffer[i] += sample;
        }
    }
}
