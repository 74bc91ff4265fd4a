namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>A plucked string: a short rustle that runs round in a delay and loses its highs on the way.</summary>
internal sealed class PluckLayer : Layer
{
    private readonly Curve? pitch;
    private readonly float tune, ring, bright;

    public PluckLayer(Attributes read) : base(read)
    {
        pitch = read.Pitch("pitch");
        tune = read.Number("tune", 0, -60, 60);
        ring = read.Number("ring", 1.5f, 0.02f, 30);
        bright = read.Number("bright", 0.5f, 0, 1);
        read.End();
    }

    protected override float OwnLength(float? held) => Math.Min(held ?? ring, ring);

    protected override void Fill(Span<float> buffer, float? note, float held, Noise noise)
    {
        var hertz = (pitch?.At(0) ?? note ?? 440) * MathF.Pow(2, tune / 12);
        // Averaging two samples costs half a sample of the string's length.
        var length = AudioClip.RATE / hertz - 0.5f;
        var whole = Math.Max(2, (int)length);
        var part = length - whole;
        var line = new float[whole + 1];
        var soft = 0f;
        foreach (ref var sample in line.AsSpan())
        {
            soft += (noise.Next() - soft) * (0.15f + 0.85f * bright);
            sample = soft;
        }
        // It has lost a thousandth of its strength after the time it rings.
        var keep = MathF.Pow(0.001f, length / (ring * AudioClip.RATE));
        var (at, last) = (0, 0f);
        for (var i = 0; i < buffer.Length; i++)
        {
            var next = (at + 1) % line.Length;
            var heard = line[next] + (line[at] - line[next]) * part;
            buffer[i] += heard;
            line[at] = keep * (0.5f * heard + 0.5f * last);
            last = heard;
            at = next;
        }
    }
}
