using Lumo.Saves.Old;

namespace Lumo.Saves;

// Players of the game before this one keep their progress: once, at the very first start.
public sealed partial class SaveManager
{
    public void ImportOldSaveData(OldGlobalSave? old)
    {
        if (old is null || ImportOldUserList(old.userList) is not { } users)
            return;
        userDataList = users;
        SaveUserList();
        var datas = ImportOldUserData(users, old) ?? [];
        for (var i = 0; i < datas.Length; i++)
        {
            if (datas[i] is { } data)
                WriteSaveData(i, Global.BuiltinNamespace, data);
        }
    }

    public UserDataList? ImportOldUserList(OldUserList? old)
    {
        if (old is null)
            return null;
        var list = new UserDataList(MAX_USER_COUNT);
        foreach (var (slot, name) in old.usernames.Index())
        {
            if (!string.IsNullOrEmpty(name))
                list.Create(slot)!.Username = name;
        }

        list.CurrentUserIndex = Math.Max(0, Array.FindIndex(list.GetAllUsers(), static user => user is not null));
        return list;
    }

    /// <summary>One for each slot; null when nothing keeps such progress.</summary>
    public LogicSaveData?[]? ImportOldUserData(UserDataList users, OldGlobalSave old)
    {
        if (GetMod(Global.BuiltinNamespace) is not { } mod)
            return null;
        return [.. users.GetAllUsers().Select((user, slot) =>
        {
            if (user is null || old.saveDatas.ElementAtOrDefault(slot) is not { } saved || mod.CreateSaveData() is not LogicSaveData data)
                return null;
            OldSaveDataConvertor.ImportUserDataFromOld(data, saved);
            return data;
        })];
    }

    private void TryImportOldSaveData()
    {
        if (Directory.Exists(GetSaveDataRoot()))
            return;
        try
        {
            ImportOldSaveData(OldSaveDataImporter.Import(dataFolder));
        }
        catch (Exception exception)
        {
            Log.LogException(exception);
        }
    }
}
