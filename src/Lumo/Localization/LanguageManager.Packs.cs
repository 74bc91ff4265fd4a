using System.IO.Compression;

namespace Lumo.Localization;

public sealed partial class LanguageManager
{
    public const string BUILTIN_PACK_KEY = "builtin*";

    /// <summary>Adds a pack after those that are there. One that cannot be read is logged and left out.</summary>
    public void LoadLanguagePack(string key, byte[] bytes)
    {
        if (ReadLanguagePackZip(key, new MemoryStream(bytes)) is not { } pack)
            return;
        loadedLanguagePacks.Add(pack);
        allLanguages.AddRange(pack.GetLanguages().Except(allLanguages));
    }

    private static LanguagePack? ReadLanguagePackZip(string key, Stream stream)
    {
        try
        {
            var pack = new LanguagePack(key);
            using var archive = new ZipArchive(stream, ZipArchiveMode.Read);
            foreach (var entry in archive.Entries)
            {
                if (entry.FullName.Replace('\\', '/').Split('/') is not ["assets", _, var language, var file] || Path.GetExtension(file).Length == 0)
                    continue;
                var assets = pack.GetOrCreateLanguageAsset(language.Replace('_', '-'));
                if (Path.GetExtension(file) == ".mo")
                    assets.catalogs.Add(Path.GetFileNameWithoutExtension(file), ZipArchiveHelper.ReadCatalog(entry));
            }
            return pack;
        }
        catch (Exception exception)
        {
            Log.LogError($"读取语言包Zip失败：{key}: {exception}");
            return null;
        }
    }
}
