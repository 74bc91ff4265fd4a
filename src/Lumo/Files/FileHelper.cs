namespace Lumo.Files;

/// <summary>Small things that are done with files, and the way to files outside the game's own folder.</summary>
public static class FileHelper
{
    /// <summary>Set by the window's layer at start-up.</summary>
    public static IFilePicker? Picker { get; set; }

    /// <summary>Makes the folder that a file is to be in.</summary>
    public static void ValidateDirectory(string filePath, Disk? disk = null)
    {
        if (Path.GetDirectoryName(filePath) is { Length: > 0 } folder && !Directory.Exists(folder))
            (disk ?? Disk.Real).CreateFolder(folder);
    }

    /// <summary>Throws when something is in the way that may not be overwritten.</summary>
    public static void Move(string source, string destination, bool overwrite, Disk? disk = null) =>
        (disk ?? Disk.Real).Move(source, destination, overwrite);

    public static void WriteBytes(Stream stream, byte[] bytes) => stream.Write(bytes);

    /// <summary>Lets the player choose a file. Gives its path, or nothing when the player would rather not.</summary>
    public static async Task<string?> OpenExternalFile(string[] extensions, Action<string> import)
    {
        var path = await GetPicker().PickFile(extensions);
        if (!string.IsNullOrEmpty(path))
            import(path);
        return path;
    }

    /// <summary>Has a file written and lets the player choose where it goes. Gives its name, or nothing when it went nowhere.</summary>
    public static async Task<string?> SaveExternalFile(string defaultName, string[] extensions, Action<string> save)
    {
        var name = extensions.Length > 0 ? $"{defaultName}.{extensions[0]}" : defaultName;
        // In a folder of its own, so that two exports never meet.
        var folder = Directory.CreateTempSubdirectory("lumo").FullName;
        try
        {
            var path = Path.Combine(folder, name);
            save(path);
            return File.Exists(path) ? await GetPicker().ExportFile(path) : null;
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    private static IFilePicker GetPicker() => Picker ?? throw new InvalidOperationException("There is no way to choose files here.");
}
