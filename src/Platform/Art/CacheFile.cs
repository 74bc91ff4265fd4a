using System.Security.Cryptography;

namespace Lumo.Platform.Art;

/// <summary>
/// A file that can be made again at any time. It begins with the checksum of all that follows, so that one which a power cut or a
/// failing disk has spoilt counts as missing. A published game brings such files along, in folders of the same name as those of the player.
/// </summary>
internal static class CacheFile
{
    /// <summary>Players may empty it, so nothing of theirs may be in there, whether or not names know capitals.</summary>
    public static string DefaultFolder { get; } =
        Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } xdg ? Path.Combine(xdg, "lumo")
        : OperatingSystem.IsWindows() ? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Lumo Cache")
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), OperatingSystem.IsMacOS() ? "Library/Caches/Lumo" : ".cache/lumo");

    /// <summary>Stands behind the checksum. Null when there is no such file, or when it is not exactly what was written.</summary>
    public static FileStream? Open(string path) => OpenOne(path) ?? OpenOne(Brought(path));

    public static bool Exists(string path) => File.Exists(path) || File.Exists(Brought(path));

    private static FileStream? OpenOne(string path)
    {
        FileStream? file = null;
        try
        {
            file = File.OpenRead(path);
            var checksum = new byte[SHA256.HashSizeInBytes];
            file.ReadExactly(checksum);
            if (SHA256.HashData(file).AsSpan().SequenceEqual(checksum))
            {
                file.Position = checksum.Length;
                return file;
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
        file?.Dispose();
        return null;
    }

    /// <summary>Puts a new file in place of all that are named alike up to the prefix.</summary>
    public static void Save(string path, string prefix, Action<FileStream> write)
    {
        var folder = Path.GetDirectoryName(path)!;
        var aside = $"{path}.{Guid.NewGuid():N}";
        try
        {
            Directory.CreateDirectory(folder);
            using (var file = new FileStream(aside, FileMode.CreateNew))
            {
                file.Write(new byte[SHA256.HashSizeInBytes]);
                write(file);
                file.Position = SHA256.HashSizeInBytes;
                var checksum = SHA256.HashData(file);
                file.Position = 0;
                file.Write(checksum);
            }
            File.Move(aside, path, true);
            // Older ones, and what a game that was ended left half-written.
            foreach (var old in Directory.EnumerateFiles(folder, $"{prefix}*").Where(f => f != path))
                Delete(old);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The next start makes it again; nothing else is lost.
            Log.LogWarning($"{path} could not be kept: {e.Message}");
            Delete(aside);
        }
    }

    private static string Brought(string path) =>
        Path.Combine(ProgramFiles.Folder, "ready", Path.GetFileName(Path.GetDirectoryName(path)!), Path.GetFileName(path));

    private static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
    }
}
