/*
 * Looks up almanac metadata by identifier or by category name. A lookup with both goes straight to
 * the list of the identifier's own namespace, while one by category name alone joins the matching
 * categories from GetAll. Tags, enums and global variables are searched through the shared Find.
 */
namespace Lumo.Resources;

// What the almanac shows.
public sealed partial class ResourceManager
{
    private const string CONTRAPTIONS = "contraptions";
    private const string ENEMIES = "enemies";

    public AlmanacMetaList? GetAlmanacMetaList(string nsp) => GetList(nsp, mod => mod.AlmanacMetaList);

    public AlmanacMetaEntry? GetAlmanacMetaEntry(string categoryName, NamespaceID? id)
    {
        // An entry is found only in the list of the namespace that its identifier bears, not in a
        // category of the same name elsewhere.
        if (!NamespaceID.IsValid(id) || GetAlmanacMetaList(id.SpaceName)?.GetCategory(categoryName) is not { } category)
            return null;
        // Entries directly in the category come before those in its groups, and the first match
        // wins.
        return category.entries.Concat(category.groups.SelectMany(group => group.entries)).FirstOrDefault(entry => entry.id == id);
    }

    /// <summary>
    /// Leaves out entries that sit inside groups; those come with GetAlmanacMetaGroups.
    /// </summary>
    public AlmanacMetaEntry[] GetAlmanacMetaEntries(string categoryName) => [.. GetAlmanacCategories(categoryName).SelectMany(category => category.entries)];
    public AlmanacMetaGroup[] GetAlmanacMetaGroups(string categoryName) => [.. GetAlmanacCategories(categoryName).SelectMany(category => category.groups)];

    public AlmanacTagMeta? GetAlmanacTagMeta(NamespaceID? id) => Find(id, mod => mod.AlmanacMetaList?.tags, tag => tag.id);
    public AlmanacTagEnumMeta? GetAlmanacTagEnumMeta(NamespaceID? id) => Find(id, mod => mod.AlmanacMetaList?.enums, tagEnum => tagEnum.id);
    public AlmanacVariable? GetAlmanacGlobalVariable(NamespaceID? id) => Find(id, mod => mod.AlmanacMetaList?.globalVariables, variable => variable.name);
    public IEnumerable<AlmanacTagMeta> GetAllAlmanacTagMetas() => GetAll(mod => mod.AlmanacMetaList?.tags);
    public IEnumerable<AlmanacTagEnumMeta> GetAllAlmanacTagEnumMetas() => GetAll(mod => mod.AlmanacMetaList?.enums);

    /// <summary>
    /// False both when there is no entry and when its index is negative; index 0 counts as in the
    /// almanac.
    /// </summary>
    public bool IsContraptionInAlmanac(NamespaceID? id) => GetAlmanacMetaEntry(CONTRAPTIONS, id) is { index: >= 0 };
    public bool IsEnemyInAlmanac(NamespaceID? id) => GetAlmanacMetaEntry(ENEMIES, id) is { index: >= 0 };

    private IEnumerable<AlmanacCategory> GetAlmanacCategories(string name) =>
        GetAll(mod => mod.AlmanacMetaList?.categories).Where(category => category.name == name);
}
