namespace Lumo.Saves;

// Makes, names, changes and deletes profiles. None of it writes the list: that is up to the caller.
public sealed partial class SaveManager
{
    /// <summary>-1 before the profiles are loaded.</summary>
    public int GetCurrentUserIndex() => userDataList?.CurrentUserIndex ?? -1;
    public string? GetCurrentUserName() => GetUserName(GetCurrentUserIndex());
    public string? GetUserName(int index) => userDataList?.Get(index)?.Username;
    public UserDataItem?[] GetAllUsers() => userDataList?.GetAllUsers() ?? [];
    public bool UserExists(int index) => userDataList?.Get(index) is not null;

    /// <summary>Loads the profile first: when that fails, the one before stays current.</summary>
    public void SetCurrentUserIndex(int index)
    {
        if (userDataList is not null)
            LoadUserData(index);
    }

    /// <summary>-1 when there is none.</summary>
    public int FindFreeUserIndex() =>
        userDataList is null ? -1 : Array.FindIndex(userDataList.GetAllUsers(), 0, MAX_USER_COUNT, user => user is null);

    /// <summary>Gives the slot, or -1 when all are taken. The new profile is not the current one yet.</summary>
    public int CreateNewUser(string name)
    {
        var index = FindFreeUserIndex();
        if (index < 0)
            return -1;
        // What an earlier profile left there. First, so that no new name ever stands for old progress.
        DeleteUserSaveData(index);
        SetUserName(index, name);
        return index;
    }

    public void SetUserName(int index, string name)
    {
        if ((userDataList?.Get(index) ?? userDataList?.Create(index)) is not { } user)
            return;
        user.Username = name;
        OnUserNameChanged?.Invoke(index, name);
    }

    public void DeleteUser(int index)
    {
        // First: whom the disk does not let go stays in the list.
        DeleteUserSaveData(index);
        userDataList?.Delete(index);
    }

    /// <summary>False when there was nothing.</summary>
    public bool DeleteUserSaveData(int index)
    {
        // Or the next save would bring it back.
        if (index == GetCurrentUserIndex())
            modSaveDatas = [];
        writing.Wait();
        var folder = GetUserSaveDataDirectory(index);
        if (!Directory.Exists(folder))
            return false;
        files.Disk.DeleteFolder(folder);
        return true;
    }

    public bool HasDuplicateUserName(string name, int exceptIndex) =>
        GetAllUsers().Index().Any(user => user.Index != exceptIndex && user.Item?.Username == name);

    public bool CanRenameUser(string? name) => !string.IsNullOrEmpty(name) && !game.IsSpecialUserName(name);
    public bool CanRenameUserTo(string name) => !game.IsSpecialUserName(name);
}
