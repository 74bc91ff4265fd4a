namespace Lumo.Files;

/// <summary>Where the game keeps what belongs to the player.</summary>
public static class DataFolder
{
    private const string UNREADABLE = "unreadable";

    /// <summary>The folder of whoever is logged in to the computer.</summary>
    public static string Find() => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Lumo");

    /// <summary>
    /// Copies a file that cannot be read to where nothing writes, so that whatever is in it can still be rescued. Gives the copy's path.
    /// </summary>
    public static string KeepAside(string dataFolder, string path, Disk? disk = null)
    {
        // Named by its content: a file that is kept again and again is there once.
        var mark = Convert.ToHexStringLower(System.Security.Cryptography.SHA256.HashData(File.ReadAllBytes(path)))[..8];
        var copy = Path.Combine(dataFolder, UNREADABLE, $"{Path.GetRelativePath(dataFolder, path)}.{mark}");
        if (File.Exists(copy) && new FileInfo(copy).Length == new FileInfo(path).Length)
            return copy;
        FileHelper.ValidateDirectory(copy, disk);
        (disk ?? Disk.Real).Copy(path, copy);
        return copy;
    }
}
