/*
 * Compares the model's ContentID with the last one each frame and changes the sprite only when it
 * differs.
 */
using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Shows the artifact that lies there.</summary>
public sealed class ArtifactPickupModel : ModelComponent
{
    public SpriteRenderer? artifactSprite;

    private NamespaceID? lastID;

    public override void UpdateFrame(float deltaTime)
    {
        var id = Model?.GetProperty<NamespaceID>("ContentID");
        if (id == lastID)
            return;
        // Stored before the lookup, so an ID without an artifact is not looked up again every
        // frame.
        lastID = id;
        if (Main.Game.GetArtifactDefinition(id) is { } artifact)
            artifactSprite?.Sprite = Main.GetFinalSprite(artifact.GetSpriteReference());
    }
}
