using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Talks;

/// <summary>The picture of somebody who talks.</summary>
public sealed class TalkCharacterUI : Component
{
    public Image image = null!;

    public void SetScale(Vector3 scale) => Object.LocalScale = scale;
    public void SetSprite(Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite is not null);
    public void SetFlipX(bool flip) => image.Object.LocalScale = image.Object.LocalScale with { X = flip ? -1 : 1 };
    public void SetPivot(Vector2 pivot) => image.Box.Pivot = pivot;

    /// <summary>Room on both sides for what sticks out.</summary>
    public void SetWidthExtend(float left, float right)
    {
        var box = image.Box;
        box.Position = box.Position with { X = (left - right) * -0.5f };
        box.Size = box.Size with { X = left + right };
    }
}
