/*
 * Pairs a name with the sprites of one sheet.
 */
namespace Lumo.Sprites;

public sealed record SpriteSheetEntry(string name, Sprite[]? spritesheet);
