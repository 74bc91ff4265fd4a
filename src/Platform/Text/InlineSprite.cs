using Lumo.Platform.Graphics;

namespace Lumo.Platform.Text;

/// <summary>A picture that stands in a text, as high as its line. One that takes no room lies under or over what follows.</summary>
public sealed record InlineSprite(Sprite Sprite, bool TakesPlace = true)
{
    /// <summary>Its width for each unit of height.</summary>
    public float Aspect => Sprite.Size.Y > 0 ? Sprite.Size.X / Sprite.Size.Y : 1;
}
