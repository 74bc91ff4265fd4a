using Lumo.Platform.Documents;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>How a curve goes from one point to the next.</summary>
internal enum CurveShape
{
    Straight,

    /// <summary>Falls fast at first, then ever slower, as ringing things do.</summary>
    Ringing,

    /// <summary>Equal steps are equal intervals.</summary>
    Geometric,
}

/// <summary>A value over time, written as "1 0.1:0.5 0.4:0": 1 at first, 0.5 after a tenth of a second, 0 after four.</summary>
internal sealed class Curve(CurveShape shape, (float Time, float Value)[] points)
{
    public delegate bool ValueParser(string text, out float value);

    public float End => points[^1].Time;
    public float Last => points[^1].Value;

    public static Curve Constant(float value) => new(CurveShape.Straight, [(0, value)]);

    public static Curve? Parse(string text, CurveShape shape, ValueParser parse)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var points = new (float Time, float Value)[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            var colon = words[i].IndexOf(':');
            var time = 0f;
            if ((colon < 0) != (i == 0) || colon >= 0 && !Numbers.TryRead(words[i][..colon], out time)
                || i > 0 && time < points[i - 1].Time || !parse(words[i][(colon + 1)..], out var value))
                return null;
            points[i] = (time, value);
        }
        return points.Length == 0 ? null : new(shape, points);
    }

    public float At(float time)
    {
        if (time >= End)
            return Last;
        var i = 0;
        while (points[i + 1].Time <= time)
            i++;
        var (from, to) = (points[i], points[i + 1]);
        var share = (time - from.Time) / (to.Time - from.Time);
        return shape switch
        {
            CurveShape.Geometric => from.Value * MathF.Pow(to.Value / from.Value, share),
            CurveShape.Ringing when to.Value < from.Value => to.Value + (from.Value - to.Value) * (1 - share) * (1 - share) * (1 - share),
            _ => from.Value + (to.Value - from.Value) * share,
        };
    }
}
