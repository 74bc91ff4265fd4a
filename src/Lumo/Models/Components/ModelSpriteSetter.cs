/*
 * Compares the sprite field with the last one in each frame and passes only changes to the
 * renderer, through the base class's Show.
 */
using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Shows a picture that animations change.</summary>
public sealed class ModelSpriteSetter : ModelComponent
{
    public SpriteRenderer? sprRenderer;
    public Sprite? sprite;

    private Sprite? beforeSprite;

    public override void UpdateFrame(float deltaTime)
    {
        if (sprite == beforeSprite)
            return;
        beforeSprite = sprite;
        Show(ref sprRenderer, sprite);
    }
}
