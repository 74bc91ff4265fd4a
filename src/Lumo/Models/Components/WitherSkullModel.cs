using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>A skull that looks where it flies.</summary>
public sealed class WitherSkullModel : ModelComponent
{
    public SceneObject? sourceObject;

    public override void UpdateFrame(float deltaTime)
    {
        if (Model is null || sourceObject is null)
            return;
        var way = Lawn2TransPosition(Model.GetProperty<Vector3>("Dest")) - Lawn2TransPosition(Model.GetProperty<Vector3>("Source"));
        // What lies deeper is drawn higher, which is no climb.
        var climb = way.Y - way.Z;
        var along = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        sourceObject.LocalAngles = new Vector3(0, -Degrees(way.Z, way.X), Degrees(climb, along));
    }

    private static float Degrees(float y, float x) => MathF.Atan2(y, x) * (180 / MathF.PI);
}
