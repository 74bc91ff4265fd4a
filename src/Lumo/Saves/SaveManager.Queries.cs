namespace Lumo.Saves;

// What the current profile has done. An identifier's namespace names the mod that keeps it; without that mod there is nothing.
public sealed partial class SaveManager
{
    public ModSaveData? GetModSaveData(string spaceName) => GetModSaveData<ModSaveData>(spaceName);
    public T? GetModSaveData<T>(string spaceName) where T : ModSaveData =>
        modSaveDatas.OfType<T>().FirstOrDefault(data => data.Namespace == spaceName);

    public NamespaceID[] GetLevelDifficultyRecords(NamespaceID? stageID) => Find(stageID)?.GetLevelDifficultyRecords(stageID!.Path) ?? [];

    public bool HasLevelDifficultyRecords(NamespaceID? stageID, NamespaceID? difficulty) =>
        difficulty is not null && Find(stageID)?.HasLevelDifficultyRecord(stageID!.Path, difficulty) == true;

    public void AddLevelDifficultyRecord(NamespaceID? stageID, NamespaceID? difficulty)
    {
        if (difficulty is not null)
            Find(stageID)?.AddLevelDifficultyRecord(stageID!.Path, difficulty);
    }

    /// <summary>False when there was none.</summary>
    public bool RemoveLevelDifficultyRecord(NamespaceID? stageID, NamespaceID? difficulty) =>
        difficulty is not null && Find(stageID)?.RemoveLevelDifficultyRecord(stageID!.Path, difficulty) == true;

    /// <summary>The hardest difficulty on which the stage was cleared.</summary>
    public NamespaceID? GetLevelDifficulty(NamespaceID? stageID) => GetLevelDifficultyRecords(stageID)
        .OrderByDescending(difficulty => game.GetDifficultyDefinition(difficulty)?.GetValue() ?? int.MinValue)
        .FirstOrDefault();

    public int GetCurrentEndlessFlag(NamespaceID? stageID) => FindValid(stageID)?.GetCurrentEndlessFlag(stageID!.Path) ?? 0;
    public void SetCurrentEndlessFlag(NamespaceID? stageID, int value) => FindValid(stageID)?.SetCurrentEndlessFlag(stageID!.Path, value);

    public UserStats? GetUserStats(string nsp) => GetModSaveData(nsp)?.GetAllStats();
    public long GetStat(NamespaceID category, NamespaceID entry) => Find(category)?.GetStat(category.Path, entry) ?? 0;
    public void SetStat(NamespaceID category, NamespaceID entry, long value) => Find(category)?.SetStat(category.Path, entry, value);
    public long GetDirectEntryStat(NamespaceID entry) => Find(entry)?.GetDirectEntryStat(entry.Path) ?? 0;
    public void SetDirectEntryStat(NamespaceID entry, long value) => Find(entry)?.SetDirectEntryStat(entry.Path, value);

    private ModSaveData? Find(NamespaceID? id) => id is null ? null : GetModSaveData(id.SpaceName);
    private ModSaveData? FindValid(NamespaceID? id) => NamespaceID.IsValid(id) ? Find(id) : null;
}
