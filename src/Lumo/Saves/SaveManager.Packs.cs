using System.IO.Compression;
using System.Text;

namespace Lumo.Saves;

// A profile as one archive, to take along or to keep.
public sealed partial class SaveManager
{
    public const string USER_DATA_PACK_METADATA_ENTRY_NAME = "metadata.json";

    /// <summary>False when the profile has no files.</summary>
    public bool ExportUserDataPack(int userIndex, string path)
    {
        writing.Wait();
        var folder = GetUserSaveDataDirectory(userIndex);
        if (!Directory.Exists(folder))
            return false;
        FileHelper.ValidateDirectory(path);
        using var archive = new ZipArchive(File.Create(path), ZipArchiveMode.Create);
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            archive.CreateEntryFromFile(file, $"{ROOT}/{Path.GetRelativePath(folder, file).Replace('\\', '/')}");

        var name = GetUserName(userIndex);
        var metadata = new SerializableUserDataPackMetadata { username = string.IsNullOrEmpty(name) ? $"user{userIndex}" : name };
        ZipArchiveHelper.WriteString(archive.CreateEntry(USER_DATA_PACK_METADATA_ENTRY_NAME), SerializeHelper.ToBson(metadata), Encoding.UTF8);
        return true;
    }

    /// <summary>Null when it is no profile's archive.</summary>
    public UserDataPackMetadata? ImportUserDataPackMetadata(string path)
    {
        if (!File.Exists(path))
            return null;
        using var archive = ZipArchiveHelper.OpenRead(path);
        return archive.GetEntry(USER_DATA_PACK_METADATA_ENTRY_NAME) is { } entry
            ? UserDataPackMetadata.FromSerializable(
                SerializeHelper.FromBson<SerializableUserDataPackMetadata>(ZipArchiveHelper.ReadString(entry, Encoding.UTF8)))
            : null;
    }

    /// <summary>Replaces what is in the slot.</summary>
    public void ImportUserDataPack(string username, int userIndex, string path)
    {
        if (userIndex < 0 || !File.Exists(path))
            return;
        // Read first: what cannot be read replaces nothing.
        var contents = ReadPack(path, GetUserSaveDataDirectory(userIndex));
        DeleteUserSaveData(userIndex);
        foreach (var (target, content) in contents)
        {
            FileHelper.ValidateDirectory(target, files.Disk);
            using var stream = new FileStream(target, FileMode.CreateNew);
            FileHelper.WriteBytes(stream, content);
        }
        SetUserName(userIndex, username);
        SaveUserList();
        userDataList = LoadUserList();
    }

    private static List<(string Target, byte[] Content)> ReadPack(string path, string folder)
    {
        using var archive = ZipArchiveHelper.OpenRead(path);
        var contents = new List<(string, byte[])>();
        foreach (var entry in archive.Entries)
        {
            if (GetPackTarget(folder, entry) is { } target)
                contents.Add((target, ZipArchiveHelper.ReadBytes(entry)));
        }
        return contents;
    }

    /// <summary>Where a file of the archive belongs; null for what is no file of a profile, or would land outside its folder.</summary>
    private static string? GetPackTarget(string folder, ZipArchiveEntry entry)
    {
        var parts = entry.FullName.Replace('\\', '/').Split('/');
        if (string.IsNullOrEmpty(parts[^1]) || !Path.HasExtension(parts[^1]) || parts.Length < 2 || parts[0] != ROOT)
            return null;
        var root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        var target = Path.GetFullPath(Path.Combine([root, .. parts[1..]]));
        return target.StartsWith(root, StringComparison.Ordinal) ? target : null;
    }
}
