/*
 * Draws bolts between two scene objects. Their points live in a model property, with one array for
 * each generator. The Update trigger makes new points, aims the source object and draws. Logic
 * ticks then shift the inner points and draw again, while frames only aim the source at Dest.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Lightning from one thing to another. Between two strokes it shivers and rises.</summary>
public sealed class ElectricArcModel : ModelComponent
{
    private const string POINTS = "points";

    public List<LightningGenerator> lightnings = [];
    public SceneObject? sourceObject;
    public SceneObject? destObject;
    public float arcShiver = 0.03f;
    public float arcLevitation = 0.01f;

    private Vector3[]?[]? Points => Model?.GetProperty<Vector3[]?[]>(POINTS);

    public override void OnTrigger(string name)
    {
        if (name != "Update")
            return;
        UpdateLinePoints();
        UpdateDirection();
        UpdateLine();
    }

    public override void UpdateFrame(float deltaTime) => UpdateDirection();

    public override void UpdateLogic()
    {
        UpdateLevitation();
        UpdateLine();
    }

    public override void LoadFromSerializable(SerializableModelData saved) => UpdateLine();

    public void UpdateLinePoints()
    {
        if (Model is null || sourceObject is null || destObject is null)
            return;
        var points = Points;
        if (points is null)
            Model.SetProperty(POINTS, points = new Vector3[lightnings.Count][]);
        var count = Model.GetProperty<int>("PointCount");
        // A count below 2 makes the generator return null, and the bolt from before stays. The
        // smaller length bounds the loop because the stored array keeps its size even if the list
        // of generators differs.
        for (var i = 0; i < Math.Min(points.Length, lightnings.Count); i++)
            points[i] = lightnings[i].GenerateLightning(count, sourceObject.LocalPosition, destObject.LocalPosition, Model.GetRNG()) ?? points[i];
    }

    public void UpdateDirection()
    {
        if (sourceObject is not null && Model is not null)
            LineModel.Aim(sourceObject, Lawn2TransPosition(Model.GetProperty<Vector3>("Dest")) - sourceObject.Position);
    }

    public void UpdateLevitation()
    {
        if (Model is null || Points is not { } points)
            return;
        var rng = Model.GetRNG();
        for (var i = 0; i < Math.Min(points.Length, lightnings.Count); i++)
        {
            if (points[i] is not { } bolt || lightnings[i].Object.Parent is not { } parent)
                continue;
            // The first and last points are left out, so the bolt stays tied to both ends.
            for (var j = 1; j < bolt.Length - 1; j++)
            {
                var place = (float)j / bolt.Length - 0.5f;
                // A parabola that moves the middle most. With 10 points, j = 5 gives place 0 and
                // weight 1, while j = 1 gives place -0.4 and weight 0.36.
                var weight = 1 - 4 * place * place;
                var shiver = new Vector3(rng.Next(-arcShiver, arcShiver), rng.Next(-arcShiver, arcShiver) + arcLevitation, rng.Next(-arcShiver, arcShiver));
                // The shift is added in scene space and the result turned back, so a turned or
                // stretched parent doesn't bend the direction of rising.
                bolt[j] = parent.ToLocal(parent.ToScene(bolt[j]) + shiver * weight);
            }
        }
    }

    public void UpdateLine()
    {
        if (Points is not { } points)
            return;
        for (var i = 0; i < Math.Min(points.Length, lightnings.Count); i++)
        {
            if (points[i] is not { } bolt || lightnings[i].Line is not { } line)
                continue;
            line.PositionCount = bolt.Length;
            line.SetPositions(bolt);
        }
    }
}
