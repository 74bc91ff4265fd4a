using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Lets a flash fly to a chest and grow on its way.</summary>
public sealed class MagichestModel : ModelComponent
{
    private const string FLASH_SCALE = "FlashScale";

    public SceneObject? flashRoot;
    public PositionTransitor? flashTransitor;

    /// <summary>The share of what is missing that it grows in each frame.</summary>
    public float scaleSpeed = 0.25f;
    public Vector3 targetFlashScale = new(25, 25, 25);

    public override void UpdateFrame(float deltaTime)
    {
        if (Model is null)
            return;
        var scale = Model.GetProperty<Vector3>(FLASH_SCALE);
        scale += (targetFlashScale - scale) * scaleSpeed;
        Model.SetProperty(FLASH_SCALE, scale);
        flashRoot?.LocalScale = Lawn2TransScale(scale);
        flashTransitor?.setStartPosition(Lawn2TransPosition(Model.GetProperty<Vector3>("FlashSourcePosition")));
    }
}
