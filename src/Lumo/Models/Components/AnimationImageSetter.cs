/*
 * Puts sprites[index] on an interface image when enabled, and later only in frames where index has
 * moved away from beforeIndex.
 */
using Lumo.Platform.Widgets;

namespace Lumo.Models.Components;

/// <summary>Shows the picture of the interface whose number an animation moves.</summary>
public sealed class AnimationImageSetter : GameComponent
{
    public Image? image;
    public Sprite[] sprites = [];
    public int index;

    private int beforeIndex = -1;

    public void SetSpriteIndex(int value)
    {
        if (sprites.Length == 0)
            return;
        // The clamped number is written back to both fields, so an index out of range is not seen
        // as a change again. With 4 sprites, a percent of 1 gives 4 and ends as 3.
        beforeIndex = index = Math.Clamp(value, 0, sprites.Length - 1);
        image = image.Exists() ? image : Object.Get<Image>();
        image?.Sprite = Main is { } main ? main.GetFinalSprite(sprites[index]) : sprites[index];
    }

    public void SetSpritePercent(float percent) => SetSpriteIndex((int)MathF.Floor(sprites.Length * percent));

    protected override void OnEnable() => SetSpriteIndex(index);

    protected override void OnLateFrame(float deltaTime)
    {
        if (index != beforeIndex)
            SetSpriteIndex(index);
    }
}
