namespace Lumo.Logic.Saves;

/// <summary>What a profile's player has done so far, in numbers.</summary>
public class UserStats
{
    private readonly List<UserStatCategory> categories = [];
    private readonly List<UserStatDirectEntry> entries = [];

    public long PlayTimeMilliseconds { get; set; }

    /// <summary>0 when nothing was counted.</summary>
    public long GetStatValue(string category, NamespaceID entry) => GetCategory(category)?.GetStatValue(entry) ?? 0;
    public void SetStatValue(string category, NamespaceID entry, long value) =>
        (GetCategory(category) ?? CreateCategory(category)).SetStatValue(entry, value);

    public long GetDirectEntryValue(string entryID) => GetDirectEntry(entryID)?.Value ?? 0;
    public void SetDirectEntryValue(string entryID, long value) => (GetDirectEntry(entryID) ?? CreateDirectEntry(entryID)).Value = value;

    public bool HasCategory(string name) => GetCategory(name) is not null;
    public UserStatCategory? GetCategory(string name) => categories.Find(category => category.Name == name);

    public UserStatCategory CreateCategory(string name)
    {
        var category = new UserStatCategory(name);
        categories.Add(category);
        return category;
    }

    public UserStatCategory[] GetAllCategories() => [.. categories];
    public string[] GetAllCategoryNames() => [.. categories.Select(category => category.Name)];

    public bool HasDirectEntry(string id) => GetDirectEntry(id) is not null;
    public UserStatDirectEntry? GetDirectEntry(string id) => entries.Find(entry => entry.ID == id);

    public UserStatDirectEntry CreateDirectEntry(string name)
    {
        var entry = new UserStatDirectEntry(name);
        entries.Add(entry);
        return entry;
    }

    public UserStatDirectEntry[] GetAllDirectEntries() => [.. entries];
    public string[] GetAllDirectEntriesID() => [.. entries.Select(entry => entry.ID)];

    public SerializableUserStats ToSerializable() => new()
    {
        categories = [.. categories.Select(category => category.ToSerializable())],
        directEntries = [.. entries.Select(entry => entry.ToSerializable())],
        playTimeMilliseconds = PlayTimeMilliseconds,
    };

    public static UserStats FromSerializable(SerializableUserStats serializable)
    {
        var stats = new UserStats { PlayTimeMilliseconds = serializable.playTimeMilliseconds };
        stats.categories.AddRange(serializable.categories.Restore(UserStatCategory.FromSerializable));
        stats.entries.AddRange(serializable.directEntries.Restore(UserStatDirectEntry.FromSerializable));
        return stats;
    }
}
