namespace Lumo.Platform.Animation;

/// <summary>One number over the time of a clip.</summary>
internal sealed class Curve(int channel, Segment[] segments)
{
    /// <summary>Where the number goes in the pose.</summary>
    public int Channel => channel;

    public float Evaluate(float time)
    {
        var i = 0;
        while (i + 1 < segments.Length && time >= segments[i + 1].Start)
            i++;
        return segments[i].Evaluate(time);
    }
}
