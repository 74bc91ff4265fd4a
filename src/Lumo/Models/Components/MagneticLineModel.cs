/*
 * Aims and stretches the source object in each frame so that it reaches from its own position to
 * the model's Dest.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>What pulls at something far away.</summary>
public sealed class MagneticLineModel : ModelComponent
{
    public SceneObject? sourceObject;

    public override void UpdateFrame(float deltaTime)
    {
        if (sourceObject is not null && Model is not null)
            LineModel.Aim(sourceObject, Lawn2TransPosition(Model.GetProperty<Vector3>("Dest")) - sourceObject.Position);
    }
}
