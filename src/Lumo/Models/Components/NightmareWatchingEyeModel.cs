using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>A pupil that follows somebody.</summary>
public sealed class NightmareWatchingEyeModel : ModelComponent
{
    public SceneObject? pupilObject;
    public float moveDistance = 1;

    public override void UpdateFrame(float deltaTime)
    {
        var direction = (Model?.GetProperty<Vector2>("EyeDirection") ?? Vector2.Zero) * moveDistance;
        pupilObject?.LocalPosition = new Vector3(direction.X, direction.Y, 0);
    }
}
