namespace Lumo.Logic.Services;

/// <summary>The current profile's progress. An unlock's namespace names the mod that keeps it.</summary>
public interface IGlobalSaveData
{
    bool IsUnlocked(NamespaceID? unlockID);
    bool IsGroupUnlocked(NamespaceID? unlockID);
    void Unlock(NamespaceID unlockID);
    void Relock(NamespaceID? unlockID);
    bool IsContraptionUnlocked(NamespaceID contraptionID);
    bool IsEnemyUnlocked(NamespaceID enemyID);
    bool IsArtifactUnlocked(NamespaceID id);
    NamespaceID[] GetUnlockedContraptions();
    NamespaceID[] GetUnlockedEnemies();
    NamespaceID[] GetUnlockedArtifacts();
    NamespaceID[] GetAllUnlocks();
    ModSaveData? GetModSaveData(string spaceName);
    T? GetModSaveData<T>(string spaceName) where T : ModSaveData;
    string? GetCurrentUserName();
    /// <summary>Writes the profile's progress to disk.</summary>
    void SaveToFile();
    long GetStat(NamespaceID category, NamespaceID entry);
    void SetStat(NamespaceID category, NamespaceID entry, long value);
    void AddStat(NamespaceID category, NamespaceID entry, long value) => SetStat(category, entry, GetStat(category, entry) + value);
}
