/*
 * Places the list's elements evenly on an ellipse in each frame, after matching their number to
 * Count.
 */
namespace Lumo.Models.Components;

/// <summary>Lets things circle round the rim of a bowl.</summary>
public sealed class GiantBowlModel : ModelComponent
{
    public ElementList? pointList;
    public float maxRadius = 0.64f;
    public float minRadius = 0.32f;

    /// <summary>Height of the circle for its width.</summary>
    public float circleAspect = 0.5f;

    public override void UpdateFrame(float deltaTime)
    {
        if (Model is null || pointList is null)
            return;
        var count = Model.GetProperty<int>("Count");
        if (count != pointList.Count)
            pointList.updateList(count);
        // Radial is held between 0 and 1 and picks the radius: 0.5 gives 0.48.
        var radius = minRadius + Math.Clamp(Model.GetProperty<float>("Radial"), 0, 1) * (maxRadius - minRadius);
        for (var i = 0; i < count; i++)
        {
            // Angle 0 is the top and growing angles run clockwise. Four elements stand 90 degrees
            // apart.
            var (sin, cos) = MathF.SinCos((Model.GetProperty<float>("Angle") + 360f / count * i) * (MathF.PI / 180));
            pointList.getElement(i)?.LocalPosition = new Vector3(radius * sin, circleAspect * radius * cos, 0);
        }
    }
}
