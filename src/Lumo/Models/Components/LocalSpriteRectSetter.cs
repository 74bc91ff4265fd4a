using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Tells the shader where on its texture the picture lies.</summary>
public sealed class LocalSpriteRectSetter : ShaderVector4Setter
{
    public Vector4 defaultValue = new(0, 0, 1, 1);

    private Vector4 lastPlace;
    private Vector4 currentValue;

    protected override string Name => ShaderProperties.LOCAL_RECT;
    protected override Vector4 GetDefaultValue() => defaultValue;

    protected override Vector4 GetCurrentValue()
    {
        if (Element?.Renderer is not SpriteRenderer { Sprite: { Texture: not null } sprite })
            return defaultValue;
        // A sprite moves on its texture when the pictures are drawn anew.
        if (sprite.Coordinates != lastPlace)
        {
            lastPlace = sprite.Coordinates;
            // Textures count from the top.
            var (left, top, right, bottom) = (sprite.Coordinates.X, sprite.Coordinates.Y, sprite.Coordinates.Z, sprite.Coordinates.W);
            currentValue = new Vector4(left, 1 - bottom, right, 1 - top);
        }
        return currentValue;
    }
}
