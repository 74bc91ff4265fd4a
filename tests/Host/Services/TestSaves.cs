namespace Lumo.Host.Services;

/// <summary>The progress of a new profile, kept in memory. All contraptions, enemies and artifacts are there, nothing else is unlocked.</summary>
public class TestSaves(TestGame game) : IGlobalSaveData
{
    private readonly Dictionary<string, ModSaveData> data = [];

    public string? UserName { get; set; } = "test";

    public bool IsUnlocked(NamespaceID? unlockID) => unlockID is not null && Find(unlockID)?.IsUnlocked(unlockID.Path) == true;
    public bool IsGroupUnlocked(NamespaceID? unlockID) => IsUnlocked(unlockID);
    public void Unlock(NamespaceID unlockID) => Find(unlockID)?.Unlock(unlockID.Path);

    public void Relock(NamespaceID? unlockID)
    {
        if (unlockID is not null)
            Find(unlockID)?.Relock(unlockID.Path);
    }

    public bool IsContraptionUnlocked(NamespaceID contraptionID) => true;
    public bool IsEnemyUnlocked(NamespaceID enemyID) => true;
    public bool IsArtifactUnlocked(NamespaceID id) => true;
    public NamespaceID[] GetUnlockedContraptions() => GetEntities(EntityTypes.PLANT);
    public NamespaceID[] GetUnlockedEnemies() => GetEntities(EntityTypes.ENEMY);
    public NamespaceID[] GetUnlockedArtifacts() => [.. game.GetAllArtifactDefinitions().Select(artifact => artifact.GetID())];
    public NamespaceID[] GetAllUnlocks() =>
        [.. game.Mods.SelectMany(mod => GetModSaveData(mod.Namespace)!.GetUnlocks().Select(name => new NamespaceID(mod.Namespace, name)))];

    public ModSaveData? GetModSaveData(string spaceName)
    {
        if (!data.TryGetValue(spaceName, out var found) && game.Mods.FirstOrDefault(mod => mod.Namespace == spaceName) is { } mod)
            data[spaceName] = found = mod.CreateSaveData();
        return found;
    }

    public T? GetModSaveData<T>(string spaceName) where T : ModSaveData => GetModSaveData(spaceName) as T;
    public string? GetCurrentUserName() => UserName;
    public long GetStat(NamespaceID category, NamespaceID entry) => Find(category)?.GetStat(category.Path, entry) ?? 0;
    public void SetStat(NamespaceID category, NamespaceID entry, long value) => Find(category)?.SetStat(category.Path, entry, value);

    /// <summary>How often the player's file would have been written.</summary>
    public int Writes { get; private set; }

    public void SaveToFile() => Writes++;

    internal void CopyFrom(TestSaves other)
    {
        UserName = other.UserName;
        foreach (var mod in game.Mods)
        {
            if (other.data.TryGetValue(mod.Namespace, out var saved))
                data[mod.Namespace] = mod.LoadSaveData(SerializeHelper.ToBson(saved.ToSerializable()));
        }
    }

    private ModSaveData? Find(NamespaceID id) => GetModSaveData(id.SpaceName);

    private NamespaceID[] GetEntities(int type) =>
        [.. game.GetDefinitions<EntityDefinition>(EngineDefinitionTypes.ENTITY).Where(entity => entity.Type == type).Select(entity => entity.GetID())];
}
