using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Entities;

/// <summary>The line from the ground up to an entity that flies.</summary>
public sealed class HeightIndicatorController : Component
{
    public SpriteRenderer? indicatorRenderer;

    public void SetHeight(float value) =>
        indicatorRenderer?.Size = new Vector2((indicatorRenderer.Size ?? indicatorRenderer.Sprite?.Bounds.Size ?? Vector2.Zero).X, value);

    public void SetColor(Color color) => indicatorRenderer?.Color = color;
}
