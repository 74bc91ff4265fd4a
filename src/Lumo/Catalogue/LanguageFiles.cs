/*
 * Packs the .po files below a folder into one zip archive in memory and offers it to the catalogue
 * as a single byte array asset. Begin starts the packing on another thread; the entry's Load waits
 * for that result or, when none was begun, packs on its own thread. Pack writes the metadata
 * first, then one compiled catalogue for each file that Read has parsed.
 */
using System.IO.Compression;
using System.Text;
using Lumo.Platform.Languages;

namespace Lumo.Catalogue;

/// <summary>
/// The game's own translations, a folder for each language. They become one language pack, of the same form as those that players make.
/// </summary>
public sealed class LanguageFiles(string folder) : IAssetSource
{
    public const string KEY = "LanguagePack";

    private const string METADATA = """{"name":"Lumo","description":"English","dataVersion":1}""";

    private readonly ReadAhead<byte[]> pack = new(() => Pack(folder));

    /// <inheritdoc cref="MetaDocuments.Begin"/>
    public LanguageFiles Begin()
    {
        pack.Begin();
        return this;
    }

    /// <summary>
    /// Listing does not wait for the packing. A result that was begun is given out once, so a
    /// second Load packs the folder anew.
    /// </summary>
    public IEnumerable<CatalogueEntry> FindAssets() => [new CatalogueEntry(new ResourceLocation(KEY, typeof(byte[]), folder), [], pack.Take)];

    private static byte[] Pack(string folder)
    {
        var result = new MemoryStream();
        using (var archive = new ZipArchive(result, ZipArchiveMode.Create))
        {
            ZipArchiveHelper.WriteString(archive.CreateEntry(LanguageManager.METADATA_FILENAME), METADATA, new UTF8Encoding(false));
            foreach (var path in Directory.EnumerateFiles(folder, "*.po", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                // The folder directly around a file names its language: en-US/ui.po becomes
                // en-US/ui.mo.
                var language = Path.GetFileName(Path.GetDirectoryName(path));
                using var entry = archive.CreateEntry(
                    $"assets/{VanillaMod.spaceName}/{language}/{Path.GetFileNameWithoutExtension(path)}.mo", CompressionLevel.NoCompression).Open();
                entry.Write(BinaryCatalog.Write(Read(path)));
            }
        }
        // Disposing the archive writes the zip's directory, so the bytes are taken only
        // afterwards; ToArray still works on the closed stream.
        return result.ToArray();
    }

    private static IReadOnlyList<CatalogEntry> Read(string path)
    {
        using var reader = new StreamReader(path);
        try
        {
            return TextCatalog.Read(reader);
        }
        catch (FormatException exception)
        {
            throw new InvalidDataException($"{path}: {exception.Message}", exception);
        }
    }
}
