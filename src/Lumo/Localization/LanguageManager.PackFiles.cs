using System.IO.Compression;

namespace Lumo.Localization;

// Packs that players bring, take along, and throw away.
public sealed partial class LanguageManager
{
    private const string ZIP = ".zip";

    public string? GetExternalLanguagePackDirectory() => DataFolder is null ? null : Path.Combine(DataFolder, externalLangaugePackDir);

    /// <summary>What the file would be called here; nothing when it does not exist.</summary>
    public string? GetImportKey(string path) => File.Exists(path) ? Path.ChangeExtension(Path.GetFileName(path), ZIP) : null;

    public async Task<bool> ValidateLanguagePack(string path)
    {
        try
        {
            if (!File.Exists(path) || await new ExternalLanguagePackReference(path, false).LoadMetadata(this) is not { } metadata)
                return false;
            Resources?.RemoveCreatedSprite(metadata.icon);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Whether the player's packs have a file of that name, be it a pack or not.</summary>
    public bool HasLanguagePackFile(string key) => GetExternalLanguagePackDirectory() is { } folder && File.Exists(Path.Combine(folder, key));

    /// <summary>Throws when there is one of that name that may not be replaced. The old one is there until the new one is whole.</summary>
    public void ImportLanguagePack(string path, bool overwrite = false)
    {
        if (GetExternalLanguagePackDirectory() is not { } folder || GetImportKey(path) is not { } key)
            return;
        if (!overwrite && HasLanguagePackFile(key))
            throw new IOException($"There is a language pack {key} already.");
        var target = Path.Combine(folder, key);
        FileHelper.ValidateDirectory(target);
        // Read first: it may be the very file that is replaced.
        var content = File.ReadAllBytes(path);
        using (var file = SerializeHelper.OpenWrite(target))
        {
            file.Write(content);
            file.Commit();
        }
        // What the old one said about itself counts no more.
        RemoveLanguagePackMetadata(new ExternalLanguagePackReference(target, false));
    }

    public async Task<bool> ExportLanguagePack(LanguagePackReference? reference, string path)
    {
        switch (reference)
        {
            case BuiltinLanguagePackReference:
                await File.WriteAllBytesAsync(path, await LoadBuiltinBytes());
                return true;
            case ExternalLanguagePackReference { isDirectory: true } folder:
                CompressLanguagePack(folder.path, path);
                return true;
            case ExternalLanguagePackReference file:
                File.Copy(file.path, path, true);
                return true;
            default:
                return false;
        }
    }

    public static void CompressLanguagePack(string folder, string path)
    {
        FileHelper.ValidateDirectory(path);
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories);
        using var archive = new ZipArchive(File.Create(path), ZipArchiveMode.Create);
        foreach (var file in files.Where(file => Path.GetExtension(file) != ".meta"))
            archive.CreateEntryFromFile(file, Path.GetRelativePath(folder, file).Replace('\\', '/'));
    }

    /// <summary>Never the game's own. Throws when something holds the pack.</summary>
    public bool DeleteLanguagePack(LanguagePackReference? reference)
    {
        if (reference is not ExternalLanguagePackReference external || !(external.isDirectory ? Directory.Exists(external.path) : File.Exists(external.path)))
            return false;
        if (external.isDirectory)
            Disk.DeleteFolder(external.path);
        else
            Disk.Delete(external.path);
        return true;
    }
}
