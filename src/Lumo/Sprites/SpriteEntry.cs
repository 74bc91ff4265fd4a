/*
 * Pairs a name with its single sprite for a SpriteManifest.
 */
namespace Lumo.Sprites;

public sealed record SpriteEntry(string name, Sprite? sprite);
