namespace Lumo.Logic.Saves;

/// <summary>Statistics of one kind, one for each thing they count.</summary>
public class UserStatCategory(string name)
{
    private readonly List<UserStatEntry> entries = [];

    public string Name { get; } = name;

    /// <summary>0 when nothing was counted.</summary>
    public long GetStatValue(NamespaceID id) => GetEntry(id)?.Value ?? 0;
    public void SetStatValue(NamespaceID id, long value) => (GetEntry(id) ?? CreateEntry(id)).Value = value;

    public bool HasStat(NamespaceID id) => GetEntry(id) is not null;
    public UserStatEntry? GetEntry(NamespaceID id) => entries.Find(entry => entry.ID == id);

    public UserStatEntry CreateEntry(NamespaceID id)
    {
        var entry = new UserStatEntry(id);
        entries.Add(entry);
        return entry;
    }

    public UserStatEntry[] GetAllEntries() => [.. entries];
    public NamespaceID[] GetAllEntriesID() => [.. entries.Select(entry => entry.ID)];

    public SerializableUserStatCategory ToSerializable() => new()
    {
        name = Name,
        entries = [.. entries.Select(entry => entry.ToSerializable())],
    };

    public static UserStatCategory? FromSerializable(SerializableUserStatCategory serializable)
    {
        if (string.IsNullOrEmpty(serializable.name))
        {
            Log.LogException(MissingSerializeDataException.Property<UserStatCategory>("Name"));
            return null;
        }
        var category = new UserStatCategory(serializable.name);
        category.entries.AddRange(serializable.entries.Restore(UserStatEntry.FromSerializable));
        return category;
    }
}
