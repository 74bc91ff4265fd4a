using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Talks;

/// <summary>One picture of a portrait.</summary>
public sealed class CharacterPortraitComponentLayer : Component
{
    public SpriteRenderer image = null!;

    public void UpdateLayer(CharacterPortraitLayerViewData data)
    {
        image.Sprite = data.sprite;
        image.Enabled = data.sprite is not null;
        if (data.sprite is { } sprite)
            Object.LocalPosition = new Vector3(
                data.position / Sprite.PIXELS_PER_UNIT - new Vector2(sprite.Bounds.X, sprite.Bounds.Y + sprite.Bounds.Height), 0);
    }
}
