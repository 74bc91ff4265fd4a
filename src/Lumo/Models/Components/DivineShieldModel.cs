using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Lays a shield round its wearer, however large.</summary>
public sealed class DivineShieldModel : ModelComponent
{
    private const float ROOM = 32;
    // The shield is drawn this much larger than one unit.
    private const float FIT = 0.78125f;

    public SceneObject? shieldRoot;

    public override void UpdateFrame(float deltaTime)
    {
        var size = Model?.GetProperty<Vector3>("Size") ?? Vector3.Zero;
        shieldRoot?.LocalScale = Lawn2TransScale(new Vector3(size.X + ROOM, size.Y + ROOM, size.Z)) * FIT;
    }
}
