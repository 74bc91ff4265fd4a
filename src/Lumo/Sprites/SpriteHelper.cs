namespace Lumo.Sprites;

/// <summary>Images that players bring, and pictures that the game writes.</summary>
public static class SpriteHelper
{
    /// <summary>Throws for what is no image, or too large a one. Colours are multiplied by alpha, so no fringe shows round them.</summary>
    public static Picture LoadTextureFromBytes(byte[] bytes) =>
        Picture.Decode(bytes) ?? throw new InvalidDataException($"This is no image of at most {Picture.MOST_SIDE} x {Picture.MOST_SIDE} pixels.");

    public static void SaveToPath(Picture texture, string path) => texture.SavePng(path);
}
