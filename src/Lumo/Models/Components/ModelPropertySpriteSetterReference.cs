/*
 * Looks up a new picture only when the property's reference differs from the last one shown.
 */
using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Shows the picture that a property names.</summary>
public sealed class ModelPropertySpriteSetterReference : ModelComponent
{
    public SpriteRenderer? sprRenderer;
    public string propertyName = string.Empty;

    private SpriteReference? beforeReference;

    public override void UpdateFrame(float deltaTime)
    {
        var reference = string.IsNullOrEmpty(propertyName) ? null : Model?.GetProperty<SpriteReference>(propertyName);
        // Returns before remembering the reference while Main is missing, so a later frame tries
        // again.
        if (Equals(reference, beforeReference) || Main is null)
            return;
        beforeReference = reference;
        Find(ref sprRenderer)?.Sprite = Main.GetFinalSprite(reference);
    }
}
