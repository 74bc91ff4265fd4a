namespace Lumo.Saves;

// The file that lists the profiles.
public sealed partial class SaveManager
{
    private const string ROOT = "userdata";
    private const string RECOVERED_USER_NAME = "用户{0}";
    private const string NOT_WRITTEN = "无法写入{0}";

    // As this game has written it last.
    private string? savedUserList;

    public string GetSaveDataRoot() => Path.Combine(dataFolder, ROOT);
    public string GetUserListPath() => Path.Combine(GetSaveDataRoot(), "users.dat");
    public string GetUserSaveDataDirectory(int userIndex) => Path.Combine(GetSaveDataRoot(), $"user{userIndex}");

    private string UserListBackupPath => GetUserListPath() + ".bak";

    /// <summary>Writes the list if it has changed. Throws when it could not be written; the old one is there then.</summary>
    public void SaveUserList()
    {
        if (userDataList is null)
            return;
        var text = SerializeHelper.ToBson(userDataList.ToSerializable());
        if (text == savedUserList)
            return;
        var path = GetUserListPath();
        FileHelper.ValidateDirectory(path, files.Disk);
        if (!files.WriteStringFile(path + TEMP, text))
            throw NotWritten(path);
        PutInPlace(path, () => files.Disk.Replace(path + TEMP, path, UserListBackupPath));
        savedUserList = text;
    }

    private UserDataList LoadUserList()
    {
        if (TryReadUserList(GetUserListPath()) is { } list)
            return list;
        // What is older than the last change may lack a profile, and whatever the list lacks would be deleted for a new one.
        list = TryReadUserList(UserListBackupPath) ?? new UserDataList(MAX_USER_COUNT);
        for (var i = 0; i < list.GetMaxUserCount(); i++)
        {
            if (list.Get(i) is not null || !HasFiles(GetUserSaveDataDirectory(i)))
                continue;
            list.Create(i)!.Username = texts.GetText(RECOVERED_USER_NAME, i + 1);
            Log.LogWarning($"The profile in slot {i} is back in the list, without its name.");
        }
        if (list.Get(list.CurrentUserIndex) is null)
            list.CurrentUserIndex = Math.Max(0, Array.FindIndex(list.GetAllUsers(), user => user is not null));
        return list;
    }

    private UserDataList? TryReadUserList(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            return UserDataList.FromSerializable(SerializeHelper.FromBson<SerializableUserDataList>(files.ReadStringFile(path)));
        }
        catch (Exception exception) when (!Disk.IsInUse(exception))
        {
            Log.LogError($"Error loading user list: {exception}");
            Log.LogError($"The unreadable list is kept as {DataFolder.KeepAside(dataFolder, path, files.Disk)}.");
            // Or the next save would make it the backup, in place of a good one.
            files.Disk.Delete(path);
            return null;
        }
    }

    private static bool HasFiles(string folder) => Directory.Exists(folder) && Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Any();

    // Why is in the log. Players read this.
    private IOException NotWritten(string path, Exception? reason = null) => new(texts.GetText(NOT_WRITTEN, path), reason);

    private void PutInPlace(string path, Action replace)
    {
        try
        {
            replace();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw NotWritten(path, exception);
        }
    }
}
