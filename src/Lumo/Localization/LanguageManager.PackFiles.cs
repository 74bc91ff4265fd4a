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

    /// <summary>Whether a file is a pack of the game's own folder, which would replace itself.</summary>
    public bool IsImported(string path) =>
        GetExternalLanguagePackDirectory() is { } folder && Path.GetFullPath(folder) == Path.GetDirectoryName(Path.GetFullPath(path));

    /// <summary>Throws when there is one of that name already.</summary>
    public void ImportLanguagePack(string path)
    {
        if (GetExternalLanguagePackDirectory() is not { } folder || GetImportKey(path) is not { } key)
            return;
        var target = Path.Combine(folder, key);
        FileHelper.ValidateDirectory(target);
        File.Copy(path, target);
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

    /// <summary>Never the game's own.</summary>
    public bool DeleteLanguagePack(LanguagePackReference? reference)
    {
        if (reference is not ExternalLanguagePackReference external || !(external.isDirectory ? Directory.Exists(external.path) : File.Exists(external.path)))
            return false;
        if (external.isDirectory)
            Directory.Delete(external.path, true);
        else
            File.Delete(external.path);
        return true;
    }
}
