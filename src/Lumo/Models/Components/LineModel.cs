using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Something long that reaches from the model to a place on the lawn.</summary>
public sealed class LineModel : ModelComponent
{
    /// <summary>One unit long, to the right.</summary>
    public SceneObject? sourceObject;
    public bool ignoreZ;

    /// <summary>Turns and stretches something so that it covers a way.</summary>
    public static void Aim(SceneObject line, Vector3 way)
    {
        line.Angles = new Vector3(0, 0, MathF.Atan2(way.Y, way.X) * (180 / MathF.PI));
        line.LocalScale = new Vector3(way.XY.Magnitude, 1, 1);
    }

    public override void Init() => UpdateLine();
    public override void UpdateFrame(float deltaTime) => UpdateLine();

    public override void OnPropertySet(string name, object? value)
    {
        if (name != "ShowLine" || value is not bool shown || sourceObject is null)
            return;
        sourceObject.Active = shown;
        if (shown)
            UpdateLine();
    }

    private void UpdateLine()
    {
        if (sourceObject is not { IsActive: true } || Model is null)
            return;
        var way = Lawn2TransPosition(Model.GetProperty<Vector3>("Dest")) - sourceObject.Position;
        Aim(sourceObject, ignoreZ ? way with { Z = 0 } : way);
    }
}
