/*
 * Shows sprites[index] whenever index differs from the number shown last; beforeIndex starts at
 * -1, so the first update shows index 0 too.
 */
using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Shows the picture whose number an animation moves.</summary>
public sealed class AnimationSpriteSetter : ModelComponent
{
    public SpriteRenderer? sprRenderer;
    public Sprite[] sprites = [];
    public int index;

    private int beforeIndex = -1;

    public override void UpdateFrame(float deltaTime)
    {
        if (index != beforeIndex)
            SetSpriteIndex(index);
    }

    public void SetSpriteIndex(int value)
    {
        if (sprites.Length == 0)
            return;
        beforeIndex = index = Math.Clamp(value, 0, sprites.Length - 1);
        Show(ref sprRenderer, sprites[index]);
    }

    /// <summary>
    /// With 4 sprites, 0.5 gives number 2, and 1 gives 4, which SetSpriteIndex clamps to 3.
    /// </summary>
    public void SetSpritePercent(float percent) => SetSpriteIndex((int)MathF.Floor(sprites.Length * percent));
}
