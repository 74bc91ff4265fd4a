using Lumo.Foundation.Mathematics;

namespace Lumo.Platform.Scenes;

/// <summary>Goes to the target in an arc.</summary>
public sealed class PositionParabola : PositionTransitor
{
    /// <summary>Where the arc bulges to.</summary>
    public Vector3 axis;
    public float maxHeight;

    /// <summary>Takes the other parabola through both ends, see <see cref="MathTool.GetParabollaY"/>.</summary>
    public bool inner;

    protected override Vector3 Transit(Vector3 start, Vector3 end, float time)
    {
        var height = MathTool.GetParabollaY(0, 1, 0, 0, MathF.Max(maxHeight, end.Y - start.Y), time, inner);
        return Vector3.Lerp(start, end, time) + height * axis;
    }
}
