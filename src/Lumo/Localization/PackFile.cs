namespace Lumo.Localization;

/// <summary>A file of a language pack, be it in a folder or in a zip file.</summary>
/// <param name="Path">From the pack's top, with slashes.</param>
internal sealed record PackFile(string Path, Func<byte[]> Read);

/// <summary>The files of a language pack while it is read. A picture is there once, however often the pack names it.</summary>
internal sealed class PackFiles(IEnumerable<PackFile> files)
{
    // Twice as many as all pictures of the game have.
    private const int MOST_PIXELS = 1 << 25;

    private readonly Dictionary<PackFile, Picture> pictures = [];
    private int pixels;

    /// <summary>Of all lists of pictures read so far.</summary>
    public int ManifestLength { get; set; }

    public PackFile[] All { get; } = [.. files];

    public PackFile? Find(string path) => Array.Find(All, file => file.Path == path);

    /// <summary>Throws for what is no image, and when a pack has too many.</summary>
    public Picture ReadPicture(PackFile file)
    {
        if (pictures.TryGetValue(file, out var picture))
            return picture;
        if (pixels > MOST_PIXELS)
            throw new InvalidDataException("The pictures of the pack are too large together.");
        picture = SpriteHelper.LoadTextureFromBytes(file.Read());
        pixels += picture.Width * picture.Height;
        return pictures[file] = picture;
    }
}
