using System.Diagnostics.CodeAnalysis;
using Lumo.Platform.Animation;
using Lumo.Platform.Documents;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Particles;

/// <summary>
/// A number that differs between particles, over time, or both: "2" is always 2, "1 3" lies between them, "0, 1, 0" comes and goes,
/// and "0 0, 1 3" lies between two curves.
/// </summary>
public sealed class ParticleCurve
{
    private readonly CurveSegment[] low;
    private readonly CurveSegment[] high;
    private readonly float factor;

    public ParticleCurve(float value) : this(value, value)
    {
    }

    public ParticleCurve(float least, float most) : this([CurveSegment.Rest(0, least)], [CurveSegment.Rest(0, most)], 1)
    {
    }

    private ParticleCurve(CurveSegment[] low, CurveSegment[] high, float factor)
    {
        this.low = low;
        this.high = high;
        this.factor = factor;
    }

    /// <summary>The value at a share of the time, for a random number from 0 to 1.</summary>
    public float Evaluate(float time, float random)
    {
        var least = Curve.Evaluate(low, time);
        return (least + (Curve.Evaluate(high, time) - least) * random) * factor;
    }

    public static implicit operator ParticleCurve(float value) => new(value);
    public static ParticleCurve operator *(ParticleCurve curve, float factor) => new(curve.low, curve.high, curve.factor * factor);

    public static bool TryParse(string text, [MaybeNullWhen(false)] out ParticleCurve curve)
    {
        curve = null;
        var keys = Key.ReadAll(text, 1);
        var numbers = keys.Select(k => Numbers.ReadAll(k.Value) ?? []).ToArray();
        if (keys.Count == 0 || numbers.Any(n => n.Length is not (1 or 2)))
            return false;
        var times = keys.Select((k, i) => k.Time ?? i / Math.Max(1f, keys.Count - 1)).ToArray();
        var eases = keys.Select(k => k.Ease ?? Ease.Smooth).ToArray();
        curve = new(Build(0), Build(1), 1);
        return true;

        CurveSegment[] Build(int side) => CurveBuilder.Build(times, [.. numbers.Select(n => n[Math.Min(side, n.Length - 1)])], eases, 1, false);
    }
}
