namespace Lumo.Localization;

/// <summary>Pictures that a language has in place of the game's.</summary>
public sealed class LocalizedSpriteManifest
{
    public LocalizedSprite[]? sprites { get; set; }
    public LocalizedSpriteSheet[]? spritesheets { get; set; }
}

public sealed class LocalizedSprite
{
    public string? name { get; set; }
    public string? texture { get; set; }
    public float pivotX { get; set; }
    public float pivotY { get; set; }
}

public sealed class LocalizedSpriteSheet
{
    public string? name { get; set; }
    public string? texture { get; set; }
    public LocalizedSpriteSheetSlice[]? slices { get; set; }
}

/// <summary>In pixels from the lower left; the pivot is a share of the slice.</summary>
public sealed class LocalizedSpriteSheetSlice
{
    public float x { get; set; }
    public float y { get; set; }
    public float width { get; set; }
    public float height { get; set; }
    public float pivotX { get; set; }
    public float pivotY { get; set; }
}
