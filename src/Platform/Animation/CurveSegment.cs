namespace Lumo.Platform.Animation;

/// <summary>A part of a curve: a cubic over the time from its start, 0 to 1.</summary>
internal readonly record struct CurveSegment(float Start, float Pace, float A, float B, float C, float D)
{
    /// <summary>From one value to another, with the slopes that it has there for its whole length.</summary>
    public static CurveSegment Between(float start, float length, float from, float to, float slopeFrom, float slopeTo)
    {
        var rise = to - from;
        return new(start, 1 / length, from, slopeFrom, 3 * rise - 2 * slopeFrom - slopeTo, slopeFrom + slopeTo - 2 * rise);
    }

    public static CurveSegment Rest(float start, float value) => new(start, 0, value, 0, 0, 0);

    public float Evaluate(float time)
    {
        var u = Math.Clamp((time - Start) * Pace, 0, 1);
        return A + u * (B + u * (C + u * D));
    }
}
