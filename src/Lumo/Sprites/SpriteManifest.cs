namespace Lumo.Sprites;

/// <summary>Sprites and sprite sheets with the names that the content calls them by.</summary>
public sealed class SpriteManifest
{
    public SpriteEntry[]? spriteEntries { get; init; }
    public SpriteSheetEntry[]? spritesheetEntries { get; init; }
}
