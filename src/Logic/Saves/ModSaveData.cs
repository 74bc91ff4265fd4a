namespace Lumo.Logic.Saves;

/// <summary>What one profile has reached in one mod. A mod adds to it in a class of its own.</summary>
public abstract class ModSaveData(string spaceName)
{
    private UserStats stats = new();
    private readonly List<LevelDifficultyRecord> levelDifficultyRecords = [];
    private readonly List<EndlessRecord> endlessRecords = [];
    private HashSet<string> unlocks = [];

    public string Namespace { get; } = spaceName;

    public void Unlock(string unlockID) => unlocks.Add(unlockID);
    public void Relock(string unlockID) => unlocks.Remove(unlockID);
    public bool IsUnlocked(string unlockID) => unlocks.Contains(unlockID);
    public string[] GetUnlocks() => [.. unlocks];

    public LevelDifficultyRecord? GetLevelDifficultyRecord(string levelID) => levelDifficultyRecords.Find(record => record.ID == levelID);

    public LevelDifficultyRecord CreateLevelDifficultyRecord(string levelID)
    {
        var record = new LevelDifficultyRecord(levelID);
        levelDifficultyRecords.Add(record);
        return record;
    }

    public void AddLevelDifficultyRecord(string levelID, NamespaceID difficulty) =>
        (GetLevelDifficultyRecord(levelID) ?? CreateLevelDifficultyRecord(levelID)).AddRecord(difficulty);

    public bool RemoveLevelDifficultyRecord(string levelID, NamespaceID difficulty) =>
        GetLevelDifficultyRecord(levelID)?.RemoveRecord(difficulty) ?? false;

    public bool HasLevelDifficultyRecord(string levelID, NamespaceID difficulty) =>
        GetLevelDifficultyRecord(levelID)?.HasRecord(difficulty) ?? false;

    public NamespaceID[] GetLevelDifficultyRecords(string levelID) => GetLevelDifficultyRecord(levelID)?.GetAllRecords() ?? [];

    public void SetCurrentEndlessFlag(string stageID, int value)
    {
        var record = GetEndlessRecord(stageID);
        if (record is null)
            endlessRecords.Add(record = new(stageID));
        record.currentFlag = value;
    }

    /// <summary>0 for a stage never played.</summary>
    public int GetCurrentEndlessFlag(string stageID) => GetEndlessRecord(stageID)?.currentFlag ?? 0;

    public void SetStat(string category, NamespaceID entry, long value) => stats.SetStatValue(category, entry, value);
    public long GetStat(string category, NamespaceID entry) => stats.GetStatValue(category, entry);
    public void SetDirectEntryStat(string entry, long value) => stats.SetDirectEntryValue(entry, value);
    public long GetDirectEntryStat(string entry) => stats.GetDirectEntryValue(entry);
    public void AddPlayTimeMilliseconds(long time) => stats.PlayTimeMilliseconds += time;
    public long GetPlayTimeMilliseconds() => stats.PlayTimeMilliseconds;
    public UserStats GetAllStats() => stats;

    public SerializableModSaveData ToSerializable()
    {
        var serializable = CreateSerializable();
        serializable.spaceName = Namespace;
        serializable.stats = stats.ToSerializable();
        serializable.endlessRecords = [.. endlessRecords.Select(record => record.ToSerializable())];
        serializable.levelDifficultyRecords = [.. levelDifficultyRecords.Select(record => record.ToSerializable())];
        serializable.unlocks = GetUnlocks();
        return serializable;
    }

    /// <summary>Throws when there are no unlocks, which every save has: such a file is damaged.</summary>
    public void LoadFromSerializable(SerializableModSaveData serializable)
    {
        if (serializable.unlocks is null)
            throw MissingSerializeDataException.Property<SerializableModSaveData>("unlocks");
        if (serializable.stats is not null)
            stats = UserStats.FromSerializable(serializable.stats);
        endlessRecords.Clear();
        endlessRecords.AddRange(serializable.endlessRecords.Restore(EndlessRecord.FromSerializable));
        levelDifficultyRecords.Clear();
        levelDifficultyRecords.AddRange(serializable.levelDifficultyRecords.Restore(LevelDifficultyRecord.FromSerializable));
        unlocks = [.. serializable.unlocks];
    }

    /// <summary>The saved form, with what the mod itself added to the save data.</summary>
    protected abstract SerializableModSaveData CreateSerializable();

    private EndlessRecord? GetEndlessRecord(string stageID) => endlessRecords.Find(record => record.ID == stageID);
}
