/*
 * Gathers records of the mods into collections keyed by namespaced ID, so that they can be found
 * or listed without a walk through the mods. CacheMetas fills them for one mod after its documents
 * are read, and the ordered dictionaries keep the order of mods and, within a mod, of records.
 * ClearCaches has to run before the same mods are cached again, since a repeated ID throws.
 */
namespace Lumo.Resources;

// What is asked for often or in a certain order, gathered from the documents of all mods.
public sealed partial class ResourceManager
{
    private readonly OrderedDictionary<NamespaceID, ArmorSlotMeta> armorSlotsCacheDict = [];
    private readonly OrderedDictionary<NamespaceID, ArmorMeta> armorsCacheDict = [];
    private readonly OrderedDictionary<NamespaceID, AchievementMeta> achievementCacheDict = [];
    private readonly OrderedDictionary<NamespaceID, MainmenuViewMeta> mainmenuViewCacheDict = [];
    private readonly List<NamespaceID> arcadeCache = [];

    private readonly OrderedDictionary<NamespaceID, ProductMeta> productCacheDict = [];
    private readonly Dictionary<NamespaceID, List<StoreChatMeta>> storeChats = [];

    /// <summary>Of two records with one name only one could be found, so the second ends the start-up.</summary>
    private void CacheMetas(string nsp, ModResource resource)
    {
        // Slots and armors come from one document but go to separate caches, so a slot and an
        // armor may share a name.
        Cache(nsp, armorSlotsCacheDict, resource.ArmorMetaList?.slots, slot => slot.Name);
        Cache(nsp, armorsCacheDict, resource.ArmorMetaList?.metas, armor => armor.ID);
        Cache(nsp, achievementCacheDict, resource.AchievementMetaList?.metas, achievement => achievement.ID);
        Cache(nsp, mainmenuViewCacheDict, resource.MainmenuViewMetaList?.Metas, view => view.ID);
        PostLoadMod_Store(nsp, resource);
        // The groups of a mod's talk documents are joined first, so a group ID must be unique in
        // the whole mod, not just in its document.
        Cache(nsp, talksCacheDict, [.. resource.TalkMetas.Values.SelectMany(talk => talk.groups)], group => group.id);
        // This list does not pass through Cache: entries with an empty ID are left out, and
        // repeated ones are kept.
        arcadeCache.AddRange((resource.ArcadeMetaList?.metas ?? []).Where(item => item.ID.Length > 0).Select(item => new NamespaceID(nsp, item.ID)));
    }

    private void ClearCaches()
    {
        armorSlotsCacheDict.Clear();
        armorsCacheDict.Clear();
        achievementCacheDict.Clear();
        mainmenuViewCacheDict.Clear();
        arcadeCache.Clear();
        productCacheDict.Clear();
        storeChats.Clear();
        talksCacheDict.Clear();
        unlockConditionList.Clear();
    }

    private static void Cache<T>(string nsp, OrderedDictionary<NamespaceID, T> cache, T[]? records, Func<T, string> name)
    {
        foreach (var record in records ?? [])
        {
            // The namespace is part of the key, so two mods may use the same name; a repeat within
            // one mod throws below.
            var id = new NamespaceID(nsp, name(record));
            if (!cache.TryAdd(id, record))
                throw new InvalidDataException($"There are two of {typeof(T).Name} {id}.");
        }
    }

    private static T? Find<T>(OrderedDictionary<NamespaceID, T> cache, NamespaceID? id) where T : class => id is null ? null : cache.GetValueOrDefault(id);
}
