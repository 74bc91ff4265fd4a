namespace Lumo.Localization;

// Pictures that come with a language.
public sealed partial class LanguageManager
{
    // Three times what it takes to name every picture of the game. A slice can be written in three letters.
    private const int LONGEST_MANIFEST = 1 << 19;

    private static readonly Vector2 centre = new(0.5f, 0.5f);

    /// <summary>Never fails: a picture that cannot be read shows the default sprite.</summary>
    public Sprite? ReadEntryToSprite(NamespaceID id, Func<Picture> read, LocalizedSprite sprite)
    {
        try
        {
            var picture = read();
            return Resources?.CreateSprite(picture, new Rect(0, 0, picture.Width, picture.Height), new Vector2(sprite.pivotX, sprite.pivotY), id.ToString());
        }
        catch (Exception exception)
        {
            Log.LogError($"An exception thrown when loading sprite {id} from a language pack: {exception}");
            return Resources?.GetDefaultSpriteClone();
        }
    }

    /// <inheritdoc cref="ReadEntryToSprite"/>
    public Sprite?[] ReadEntryToSpriteSheet(NamespaceID id, Func<Picture> read, LocalizedSpriteSheet sheet)
    {
        try
        {
            var picture = read();
            var slices = sheet.slices
                ?? [new LocalizedSpriteSheetSlice { width = picture.Width, height = picture.Height, pivotX = centre.X, pivotY = centre.Y }];
            return [.. slices.Select((slice, i) => Resources?.CreateSprite(
                picture, new Rect(slice.x, slice.y, Math.Min(slice.width, picture.Width), Math.Min(slice.height, picture.Height)),
                new Vector2(slice.pivotX, slice.pivotY), $"{id}[{i}]"))];
        }
        catch (Exception exception)
        {
            Log.LogError($"An exception thrown when loading spritesheet {id} from a language pack: {exception}");
            return [.. Enumerable.Repeat(Resources?.GetDefaultSpriteClone(), sheet.slices?.Length ?? 1)];
        }
    }

    private void LoadSprites(string key, PackFiles files, PackFile manifestFile, string nsp, LanguageAssets assets)
    {
        var folder = manifestFile.Path[..^SPRITE_MANIFEST_FILENAME.Length];
        var text = manifestFile.Read();
        if ((files.ManifestLength += text.Length) > LONGEST_MANIFEST)
            throw new InvalidDataException($"{manifestFile.Path} is too large.");
        var manifest = ReadJson<LocalizedSpriteManifest>(text);
        foreach (var sprite in manifest?.sprites ?? [])
        {
            if (Find("sprites", sprite.name, sprite.texture) is { } file && new NamespaceID(nsp, sprite.name) is var id
                && ReadEntryToSprite(id, () => files.ReadPicture(file), sprite) is { } made)
                assets.Sprites.Add(id, made);
        }
        foreach (var sheet in manifest?.spritesheets ?? [])
        {
            if (Find("spritesheets", sheet.name, sheet.texture) is { } file && new NamespaceID(nsp, sheet.name) is var id)
                assets.SpriteSheets.Add(id, [.. ReadEntryToSpriteSheet(id, () => files.ReadPicture(file), sheet).OfType<Sprite>()]);
        }

        PackFile? Find(string kind, string? name, string? texture)
        {
            if (texture is null)
                throw new InvalidDataException($"A picture of the language pack {key} names no file.");
            var path = $"{folder}{kind}/{texture.Replace('\\', '/')}";
            return string.IsNullOrEmpty(name) ? null : files.Find(path);
        }
    }
}
