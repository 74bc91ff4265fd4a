namespace Lumo.Platform.Animation;

/// <summary>One number over the time of a clip.</summary>
internal sealed class Curve(int channel, CurveSegment[] segments)
{
    /// <summary>Where the number goes in the pose.</summary>
    public int Channel => channel;

    public float Evaluate(float time) => Evaluate(segments, time);

    public static float Evaluate(CurveSegment[] segments, float time)
    {
        var i = 0;
        while (i + 1 < segments.Length && time >= segments[i + 1].Start)
            i++;
        return segments[i].Evaluate(time);
    }
}
