/*
 * Builds the segments for one number of a clip from the times, values and eases of its keys. Build
 * needs at least one key and times in order, and the ease of a stretch is that of the key at its
 * end. Bounce gives four segments, spring sixteen, and the other eases one each. A resting segment
 * closes the list, so the last value holds from its key on.
 */
namespace Lumo.Platform.Animation;

/// <summary>Turns keys into segments. Every kind of easing becomes cubics, so that playing a clip knows no kinds.</summary>
internal static class CurveBuilder
{
    // Slopes at both ends of a rise from 0 to 1.
    private static readonly Dictionary<Ease, (float From, float To)> slopes = new()
    {
        [Ease.Linear] = (1, 1),
        [Ease.In] = (0, 2),
        [Ease.Out] = (2, 0),
        [Ease.InOut] = (0, 0),
        [Ease.Back] = (4.7f, 0),
        [Ease.Windup] = (0, 4.7f),
    };

    // Where a ball is on the ground, and how high it jumps between.
    private static readonly (float From, float To, float Height)[] jumps =
        [(0.3636f, 0.7273f, 0.25f), (0.7273f, 0.9091f, 0.0625f), (0.9091f, 1, 0.0156f)];

    public static CurveSegment[] Build(float[] times, float[] values, Ease[] eases, float length, bool loops)
    {
        var segments = new List<CurveSegment>();
        for (var i = 0; i + 1 < times.Length; i++)
        {
            var duration = times[i + 1] - times[i];
            // Two keys at the same time make a jump; their stretch has no length, and Between
            // would divide by it.
            if (duration <= 0)
                continue;
            var (from, to) = (values[i], values[i + 1]);
            switch (eases[i + 1])
            {
                case Ease.Hold:
                    segments.Add(CurveSegment.Rest(times[i], from));
                    break;
                case Ease.Bounce:
                    AddBounce(segments, times[i], duration, from, to);
                    break;
                case Ease.Spring:
                    AddSpring(segments, times[i], duration, from, to);
                    break;
                case Ease.Smooth:
                    // Slope counts per second, while Between wants the change over the whole
                    // segment.
                    var (slopeFrom, slopeTo) = (Slope(i) * duration, Slope(i + 1) * duration);
                    segments.Add(CurveSegment.Between(times[i], duration, from, to, slopeFrom, slopeTo));
                    break;
                default:
                    // The table is for a rise of 1, so it is scaled by the real one. Back, with
                    // 4.7 and 0, peaks at about 1.1 of the rise after 0.58 of the time. An ease
                    // with neither an entry nor a case above would throw here.
                    var slope = slopes[eases[i + 1]];
                    segments.Add(CurveSegment.Between(times[i], duration, from, to, slope.From * (to - from), slope.To * (to - from)));
                    break;
            }
        }
        segments.Add(CurveSegment.Rest(times[^1], values[^1]));
        return [.. segments];

        // Never steeper than lets the value stay between its keys.
        float Slope(int key)
        {
            var closes = loops && times[0] <= 0 && times[^1] >= length && values[0] == values[^1];
            int before = key - 1, after = key + 1;
            float shiftBefore = 0, shiftAfter = 0;
            // In a closed loop the first and last key are one moment, so the neighbour comes from
            // the other end, moved by a length. With keys at 0, 0.7 and 1 and a length of 1, the
            // one before 0 lies at -0.3.
            if (before < 0)
                (before, shiftBefore) = (times.Length - 2, -length);
            if (after == times.Length)
                (after, shiftAfter) = (1, length);
            if ((shiftBefore != 0 || shiftAfter != 0) && !closes)
                return 0;
            // The value flows through a key only if the stretches on both sides are smooth. In a
            // loop, the ease into the first key is that of the last.
            if (eases[shiftBefore != 0 ? ^1 : key] != Ease.Smooth || eases[after] != Ease.Smooth)
                return 0;
            float lengthBefore = times[key] - times[before] - shiftBefore, lengthAfter = times[after] + shiftAfter - times[key];
            float riseBefore = (values[key] - values[before]) / lengthBefore, riseAfter = (values[after] - values[key]) / lengthAfter;
            // A peak, a valley or a level stretch gets slope 0, which also keeps 0 out of the
            // divisions below.
            if (riseBefore * riseAfter <= 0)
                return 0;
            // A weighted harmonic mean leans to the flatter side: rises of 2 and 4 over equal
            // lengths give 2.67, not 3.
            float w1 = 2 * lengthAfter + lengthBefore, w2 = lengthAfter + 2 * lengthBefore;
            return (w1 + w2) / (w1 / riseBefore + w2 / riseAfter);
        }
    }

    /// <summary>
    /// The slopes 0 and 2 * rise make the fall a plain parabola. Each jump starts and ends at the
    /// target and is height * rise away in its middle, so going from 0 to 10 the first one returns
    /// to 7.5.
    /// </summary>
    private static void AddBounce(List<CurveSegment> segments, float start, float duration, float from, float to)
    {
        var rise = to - from;
        var fall = jumps[0].From;
        segments.Add(CurveSegment.Between(start, fall * duration, from, to, 0, 2 * rise));
        foreach (var (left, right, height) in jumps)
            segments.Add(new(start + left * duration, 1 / ((right - left) * duration), to, -4 * height * rise, 4 * height * rise, 0));
    }

    private static void AddSpring(List<CurveSegment> segments, float start, float duration, float from, float to)
    {
        const int PIECES = 16;
        const float DAMPING = 6, SWING = 6 * MathF.PI;
        for (var i = 0; i < PIECES; i++)
        {
            float a = (float)i / PIECES, b = (float)(i + 1) / PIECES;
            // The swing is still about 0.25% of the rise short at the end, exp(-6), so the last
            // piece is made to land on the key.
            var end = i == PIECES - 1 ? to : Value(b);
            // Slope is for the whole stretch, and a piece covers a sixteenth of it.
            segments.Add(CurveSegment.Between(start + a * duration, duration / PIECES, Value(a), end, Slope(a) / PIECES, Slope(b) / PIECES));
        }

        float Value(float u) => to - (to - from) * MathF.Exp(-DAMPING * u) * MathF.Cos(SWING * u);
        float Slope(float u) => (to - from) * MathF.Exp(-DAMPING * u) * (DAMPING * MathF.Cos(SWING * u) + SWING * MathF.Sin(SWING * u));
    }
}
