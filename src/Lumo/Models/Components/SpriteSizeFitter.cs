using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Scales a picture to the room that there is for it.</summary>
public sealed class SpriteSizeFitter : ModelComponent
{
    public SpriteRenderer? _sprRenderer;
    public SpriteFitMode mode;

    /// <summary>In pixels of the picture.</summary>
    public Vector2 maxSize = new(64, 64);

    public override void UpdateFrame(float deltaTime)
    {
        if (Find(ref _sprRenderer) is not { Sprite: { } sprite } renderer)
            return;
        var scale = MathF.Min(maxSize.X / sprite.Size.X, maxSize.Y / sprite.Size.Y);
        if (mode == SpriteFitMode.SmallerThanSize)
            scale = MathF.Min(1, scale);
        renderer.Object.LocalScale = new Vector3(scale, scale, scale);
    }
}
