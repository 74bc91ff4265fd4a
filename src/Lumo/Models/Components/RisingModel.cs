using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Hides what is still below the ground while somebody climbs out of it.</summary>
public sealed class RisingModel : ModelComponent
{
    /// <summary>Something that stays on the ground.</summary>
    public SceneObject? ground;

    private bool isCut;

    public override void UpdateFrame(float deltaTime)
    {
        var isRising = Model?.GetProperty<bool>("Rising") ?? false;
        if (ground is null || (!isRising && !isCut))
            return;
        isCut = isRising;
        Model!.SetFloor(isRising ? ground.Position.Y : null);
    }
}
