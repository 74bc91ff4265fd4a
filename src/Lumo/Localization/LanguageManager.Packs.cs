using System.IO.Compression;
using System.Text;
using System.Text.Json;
using Lumo.Platform.Languages;

namespace Lumo.Localization;

// Reads packs: assets/NAMESPACE/LANGUAGE/*.mo, and a few words about the pack in its top folder.
public sealed partial class LanguageManager
{
    public const string BUILTIN_PACK_KEY = "builtin*";
    public const string METADATA_FILENAME = "pack.json";
    public const string ICON_FILENAME = "pack.png";
    public const string SPRITE_MANIFEST_FILENAME = "sprite_manifest.json";

    private const string ASSETS = "assets";

    /// <summary>Adds a pack after those that are there. One that cannot be read is logged and left out.</summary>
    public void LoadLanguagePack(string key, byte[] bytes)
    {
        if (ReadLanguagePackZip(key, new MemoryStream(bytes)) is { } pack)
            Add(pack);
    }

    internal LanguagePackMetadata? ReadLanguagePackMetadataZip(string key, Stream stream)
    {
        try
        {
            using var archive = ZipArchiveHelper.OpenRead(stream);
            return ReadLanguagePackMetadata(key, name => archive.GetEntry(name) is { } entry ? ZipArchiveHelper.ReadBytes(entry) : null);
        }
        catch (Exception exception)
        {
            Log.LogError($"读取语言包Zip的元数据失败：{exception}");
            return null;
        }
    }

    internal LanguagePackMetadata? ReadLanguagePackMetadataDirectory(string key, string folder)
    {
        try
        {
            return ReadLanguagePackMetadata(key, name => File.Exists(Path.Combine(folder, name)) ? File.ReadAllBytes(Path.Combine(folder, name)) : null);
        }
        catch (Exception exception)
        {
            Log.LogError($"读取语言包{folder}的元数据失败：{exception}");
            return null;
        }
    }

    internal LanguagePack? ReadLanguagePackZip(string key, Stream stream)
    {
        try
        {
            using var archive = ZipArchiveHelper.OpenRead(stream);
            var files = new PackFiles(archive.Entries.Select(entry =>
                new PackFile(entry.FullName.Replace('\\', '/'), () => ZipArchiveHelper.ReadBytes(entry))));
            var pack = new LanguagePack(key);
            foreach (var file in files.All.Where(file => Path.HasExtension(file.Path)))
            {
                // Some tools cannot write "-" in the names of folders.
                if (file.Path.Split('/') is [ASSETS, var nsp, var language, { Length: > 0 }])
                    LoadFile(pack, files, file, nsp, pack.GetOrCreateLanguageAsset(language.Replace('_', '-')));
            }
            return pack;
        }
        catch (Exception exception)
        {
            Log.LogError($"读取语言包Zip失败：{key}: {exception}");
            return null;
        }
    }

    internal LanguagePack? ReadLanguagePackDirectory(string key, string folder)
    {
        try
        {
            var pack = new LanguagePack(key);
            foreach (var nsp in Directory.EnumerateDirectories(Path.Combine(folder, ASSETS)))
            {
                foreach (var language in Directory.EnumerateDirectories(nsp))
                    LoadPackLanguageDirectroy(Path.GetFileName(nsp), Path.GetFileName(language), language, pack);
            }
            return pack;
        }
        catch (Exception exception)
        {
            Log.LogError($"读取语言包{folder}失败：{exception}");
            return null;
        }
    }

    private void LoadPackLanguageDirectroy(string nsp, string language, string folder, LanguagePack pack)
    {
        var files = new PackFiles(Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => new PackFile($"{ASSETS}/{nsp}/{language}/{Path.GetRelativePath(folder, path).Replace('\\', '/')}", () => File.ReadAllBytes(path))));
        var assets = pack.GetOrCreateLanguageAsset(language);
        foreach (var file in files.All.Where(file => file.Path.Count(letter => letter == '/') == 3))
            LoadFile(pack, files, file, nsp, assets);
    }

    private void LoadFile(LanguagePack pack, PackFiles files, PackFile file, string nsp, LanguageAssets assets)
    {
        var name = Path.GetFileName(file.Path);
        if (Path.GetExtension(name) == ".mo")
            assets.catalogs.Add(Path.GetFileNameWithoutExtension(name), new Catalog(BinaryCatalog.Read(file.Read())));
        else if (name == SPRITE_MANIFEST_FILENAME)
            LoadSprites(pack.Key, files, file, nsp, assets);
    }

    private LanguagePackMetadata? ReadLanguagePackMetadata(string key, Func<string, byte[]?> read)
    {
        if (read(METADATA_FILENAME) is not { } text || ReadJson<LanguagePackMetadata>(text) is not { } metadata)
            return null;
        if (Resources is not null && read(ICON_FILENAME) is { } image)
        {
            var picture = SpriteHelper.LoadTextureFromBytes(image);
            metadata.icon = Resources.CreateSprite(picture, new Rect(0, 0, picture.Width, picture.Height), centre, key);
        }
        return metadata;
    }

    // Many editors put a mark before the text.
    private static T? ReadJson<T>(byte[] text)
    {
        var mark = Encoding.UTF8.Preamble;
        return JsonSerializer.Deserialize<T>(text.AsSpan(text.AsSpan().StartsWith(mark) ? mark.Length : 0));
    }

    private void Add(LanguagePack pack)
    {
        loadedLanguagePacks.Add(pack);
        allLanguages.AddRange(pack.GetLanguages().Except(allLanguages));
    }
}
