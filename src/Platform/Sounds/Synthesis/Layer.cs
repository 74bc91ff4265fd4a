using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>One voice of a sound or an instrument: a tone, a string, noise, or a group of them, and what is done to it.</summary>
internal abstract partial class Layer
{
    private readonly Curve volume;
    private readonly float start;
    private readonly float? time;
    private readonly float release;
    private readonly int copies;
    private readonly float gap;
    private readonly float fall;

    protected Layer(Attributes read)
    {
        volume = read.Curve("volume", CurveShape.Ringing) ?? Curve.Constant(1);
        start = read.Number("at", 0, 0, 30);
        time = read.Has("time") ? read.Number("time", 0, 0.001f, 60) : null;
        release = read.Number("release", 0.02f, 0.001f, 10);
        copies = (int)read.Number("repeat", 1, 1, 100);
        gap = read.Number("gap", 0.1f, 0.001f, 10);
        fall = read.Number("fall", 1, 0, 2);
        ReadEffects(read);
    }

    public static Layer Read(XElement element) => element.Name.LocalName switch
    {
        "tone" => new ToneLayer(new(element)),
        "pluck" => new PluckLayer(new(element)),
        "noise" => new NoiseLayer(new(element)),
        "group" => new GroupLayer(new(element)),
        _ => throw new DocumentException(element, "it is no layer: tone, pluck, noise or group"),
    };

    /// <summary>Seconds until it is silent when it is held for some time, or for as long as it likes.</summary>
    public float Length(float? held) => start + Held(held) + release + (copies - 1) * gap;

    /// <summary>Adds it to a buffer. The note is what an instrument's player asks for.</summary>
    public void Render(Span<float> buffer, float? note, float? held, Noise noise)
    {
        var end = Held(held);
        var once = new float[(int)((end + release) * AudioClip.RATE) + 1];
        var strength = 1f;
        for (var copy = 0; copy < copies; copy++, strength *= fall)
        {
            Array.Clear(once);
            Fill(once, note, end, noise);
            ApplyEffects(once);
            var from = (int)((start + copy * gap) * AudioClip.RATE);
            for (var i = 0; i < once.Length && from + i < buffer.Length; i++)
            {
                var t = i / (float)AudioClip.RATE;
                var level = volume.At(t);
                if (t > end)
                {
                    var left = Math.Max(0, 1 - (t - end) / release);
                    level *= left * left;
                }
                buffer[from + i] += once[i] * level * strength;
            }
        }
    }

    /// <summary>How long it sounds when neither its time nor its volume says so.</summary>
    protected virtual float OwnLength(float? held) => held ?? 0.3f;

    protected abstract void Fill(Span<float> buffer, float? note, float held, Noise noise);

    private float Held(float? held)
    {
        // What rings out by itself asks no player how long.
        if (volume.End > 0 && (volume.Last <= 0 || held is null && time is null))
            return volume.End;
        return time ?? OwnLength(held);
    }
}
