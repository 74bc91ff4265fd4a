namespace Lumo.Saves;

// Finds a profile to play with when the game starts.
public sealed partial class SaveManager
{
    private readonly SaveDataStatus status = new();

    public SaveDataStatus GetSaveDataStatus() => status;

    /// <summary>To be called once, when all mods and options are there.</summary>
    public void Load()
    {
        TryImportOldSaveData();
        userDataList = LoadUserList();
        LoadInitialUserData();
    }

    private void LoadInitialUserData()
    {
        var current = GetCurrentUserIndex();
        int[] indexes = [current, .. Enumerable.Range(0, userDataList!.GetMaxUserCount()).Where(index => index != current && UserExists(index))];
        foreach (var index in indexes)
        {
            try
            {
                LoadUserData(index);
            }
            catch (Exception exception) when (!Disk.IsInUse(exception))
            {
                status.AddCorruptedUserIndex(index);
                status.State = SaveDataState.SomeCorrupted;
                Log.LogWarning($"存档加载失败：{exception}");
                continue;
            }
            TrySaveUserList();
            return;
        }
        status.State = indexes.Length >= MAX_USER_COUNT ? SaveDataState.FullCorrupted : SaveDataState.AllCorrupted;
    }

    /// <summary>The game can be played without: the old list is still there, and the next save writes this one.</summary>
    public void TrySaveUserList()
    {
        try
        {
            SaveUserList();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.LogError($"The list of profiles is not saved: {exception.Message}");
        }
    }
}
