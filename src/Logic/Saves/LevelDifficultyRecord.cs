namespace Lumo.Logic.Saves;

/// <summary>The difficulties with which a level was cleared.</summary>
public class LevelDifficultyRecord(string id)
{
    private readonly HashSet<NamespaceID> difficulties = [];

    /// <summary>The stage's path inside its mod.</summary>
    public string ID { get; } = id;

    public void AddRecord(NamespaceID difficulty) => difficulties.Add(difficulty);
    public bool RemoveRecord(NamespaceID difficulty) => difficulties.Remove(difficulty);
    public bool HasRecord(NamespaceID difficulty) => difficulties.Contains(difficulty);
    public NamespaceID[] GetAllRecords() => [.. difficulties];

    public SerializableLevelDifficultyRecord ToSerializable() => new() { id = ID, difficulties = GetAllRecords() };

    public static LevelDifficultyRecord? FromSerializable(SerializableLevelDifficultyRecord serializable)
    {
        if (string.IsNullOrEmpty(serializable.id))
        {
            Log.LogException(MissingSerializeDataException.Property<LevelDifficultyRecord>("ID"));
            return null;
        }
        var record = new LevelDifficultyRecord(serializable.id);
        record.difficulties.UnionWith((serializable.difficulties ?? []).OfType<NamespaceID>());
        return record;
    }
}
