namespace Lumo.Resources;

// Sprites that are made while the game runs. Whoever makes one gives it back.
public sealed partial class ResourceManager
{
    private readonly Dictionary<Sprite, Picture> createdSprites = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<Picture, Texture> createdTextures = new(ReferenceEqualityComparer.Instance);

    /// <summary>What draws. Without it sprites have their sizes, but show nothing.</summary>
    public GraphicsDevice? Device { get; set; }

    /// <summary>Shown where a sprite is missing.</summary>
    public Sprite? DefaultSprite { get; set; }

    public Sprite? GetDefaultSprite() => DefaultSprite;

    /// <summary>To be given back like a sprite that was made.</summary>
    public Sprite? GetDefaultSpriteClone() => DefaultSprite;

    /// <summary>A part of an image, counted from its lower left; the pivot is a share of that part.</summary>
    /// <param name="density">Pixels of the image for each one of the scene.</param>
    public Sprite CreateSprite(Picture texture, Rect rectangle, Vector2 pivot, string name, float density = 1)
    {
        if (Device is not null && !createdTextures.ContainsKey(texture))
            createdTextures[texture] = Device.CreateTexture(texture);
        var area = new Rect(rectangle.X, texture.Height - rectangle.Y - rectangle.Height, rectangle.Width, rectangle.Height);
        var sprite = new Sprite(name, createdTextures.GetValueOrDefault(texture), area, pivot, density);
        createdSprites.Add(sprite, texture);
        return sprite;
    }

    /// <summary>Shows a finer picture of the same thing from now on; that sprite's picture becomes this one's.</summary>
    public void ReplaceCreatedSprite(Sprite sprite, Sprite finer)
    {
        if (!createdSprites.TryGetValue(sprite, out var before) || !createdSprites.Remove(finer, out var picture))
            return;
        sprite.TakeFrom(finer);
        createdSprites[sprite] = picture;
        if (!createdSprites.ContainsValue(before) && createdTextures.Remove(before, out var drawn))
            drawn.Dispose();
    }

    public void RemoveCreatedSprite(Sprite? sprite)
    {
        // The default sprite is everybody's.
        if (sprite is null || !createdSprites.Remove(sprite, out var texture) || createdSprites.ContainsValue(texture))
            return;
        if (createdTextures.Remove(texture, out var drawn))
            drawn.Dispose();
    }
}
