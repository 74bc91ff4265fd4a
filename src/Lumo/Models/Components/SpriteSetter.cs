using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Shows one of several pictures.</summary>
public abstract class SpriteSetter : ModelComponent
{
    public SpriteRenderer? sprRenderer;
    public Sprite[] sprites = [];

    private int beforeIndex = -1;

    protected abstract int GetIndex();

    public override void UpdateFrame(float deltaTime)
    {
        if (sprites.Length > 0 && GetIndex() is var index && index != beforeIndex)
            SetSpriteIndex(index);
    }

    public void SetSpriteIndex(int index)
    {
        if (sprites.Length == 0)
            return;
        beforeIndex = Math.Clamp(index, 0, sprites.Length - 1);
        Show(ref sprRenderer, sprites[beforeIndex]);
    }

    public void SetSpritePercent(float percent) => SetSpriteIndex((int)MathF.Floor(sprites.Length * percent));
}
