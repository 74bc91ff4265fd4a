/*
 * Answers what pages such as achievements, archive, maps, notes, options and statistics ask about
 * the mods' metas. GetList reads the document of one mod, while Find with a selector and GetAllID
 * go through the mods. Lists of achievements, arcade items and main menu views come from the
 * caches instead, so they are filled only after CacheMetas has run. Texts for display pass through
 * Translate together with a context.
 */
namespace Lumo.Resources;

// What the pages outside a level show.
public sealed partial class ResourceManager
{
    public AchievementMetaList? GetAchievementMetaList(string nsp) => GetList(nsp, mod => mod.AchievementMetaList);
    public AchievementMeta[]? GetModAchievementMetas(string nsp) => GetAchievementMetaList(nsp)?.metas;
    /// <summary>
    /// The keys are copied in the order they were cached, so a caller may change the array without
    /// touching the cache.
    /// </summary>
    public NamespaceID[] GetAllAchievements() => [.. achievementCacheDict.Keys];
    public AchievementMeta? GetAchievementMeta(NamespaceID? id) => Find(achievementCacheDict, id);

    public ArcadeMetaList? GetArcadeMetaList(string nsp) => GetList(nsp, mod => mod.ArcadeMetaList);
    /// <summary>
    /// The arcade cache holds IDs only, so the meta itself is looked up in the mods' documents.
    /// </summary>
    public ArcadeMeta? GetArcadeMeta(NamespaceID? id) => Find(id, mod => mod.ArcadeMetaList?.metas, item => item.ID);
    public NamespaceID[] GetAllArcadeItems() => [.. arcadeCache];

    public ArchiveMetaList? GetArchiveMetaList(string nsp) => GetList(nsp, mod => mod.ArchiveMetaList);
    public ArchiveTagMeta? GetArchiveTagMeta(NamespaceID? id) => Find(id, mod => mod.ArchiveMetaList?.Tags, tag => tag.ID);
    /// <summary>
    /// An unknown tag gives an empty text, not its ID.
    /// </summary>
    public string GetArchiveTagName(NamespaceID? id) =>
        GetArchiveTagMeta(id) is { } tag ? Translate(tag.Name, LogicStrings.CONTEXT_ARCHIVE_TAG_NAME) : string.Empty;

    public ChapterTransitionMetaList? GetChapterTransitionMetaList(string nsp) => GetList(nsp, mod => mod.ChapterTransitionMetaList);
    public ChapterTransitionMeta[]? GetModChapterTransitionMetas(string nsp) => GetChapterTransitionMetaList(nsp)?.Metas;
    public ChapterTransitionMeta? GetChapterTransitionMeta(NamespaceID? id) =>
        Find(id, mod => mod.ChapterTransitionMetaList?.Metas, transition => transition.ID);
    public IEnumerable<NamespaceID> GetAllChapterTransitions() => GetAllID(mod => mod.ChapterTransitionMetaList?.Metas, transition => transition.ID);

    /// <summary>
    /// Callers can loop over this without a check, because a missing list becomes an empty array.
    /// GetModChapterTransitionMetas and its like hand on the null instead.
    /// </summary>
    public CommandMeta[] GetModCommandMetas(string nsp) => GetList(nsp, mod => mod.CommandMetaList)?.metas ?? [];

    public CreditMetaList? GetCreditsMetaList(string nsp) => GetList(nsp, mod => mod.CreditsMetaList);
    public CreditsCategoryMeta[] GetAllCreditsCategories() => [.. GetAll(mod => mod.CreditsMetaList?.categories)];

    public MainmenuViewMetaList? GetMainmenuViewMetaList(string nsp) => GetList(nsp, mod => mod.MainmenuViewMetaList);
    public MainmenuViewMeta[]? GetModMainmenuViewMetas(string nsp) => GetMainmenuViewMetaList(nsp)?.Metas;
    public NamespaceID[] GetAllMainmenuViews() => [.. mainmenuViewCacheDict.Keys];
    public MainmenuViewMeta? GetMainmenuViewMeta(NamespaceID? id) => Find(mainmenuViewCacheDict, id);

    public MapMetaList? GetModMapMetaList(string nsp) => GetList(nsp, mod => mod.MapMetaList);
    public MapMeta[]? GetModMapMetas(string nsp) => GetModMapMetaList(nsp)?.metas;
    public MapElementMeta[] GetModMapElementMetas(string nsp) => GetModMapMetaList(nsp)?.elements ?? [];
    public MapMeta? GetMapMeta(NamespaceID? id) => Find(id, mod => mod.MapMetaList?.metas, map => map.id);
    /// <summary>
    /// When no mod has a map the fallback keeps the result from being null, but GetMapMeta may then
    /// find nothing for that ID.
    /// </summary>
    public NamespaceID GetFirstMapID() => GetAllID(mod => mod.MapMetaList?.metas, map => map.id).FirstOrDefault() ?? VanillaMapID.halloween;

    public NoteMetaList? GetNoteMetaList(string nsp) => GetList(nsp, mod => mod.NoteMetaList);
    public NoteMeta? GetNoteMeta(NamespaceID? id) => Find(id, mod => mod.NoteMetaList?.metas, note => note.id);
    public NamespaceID[] GetAllNotes() => GetAllID(mod => mod.NoteMetaList?.metas, note => note.id);

    /// <summary>
    /// Items, categories and widgets are separate lists of one document. An ID does not tell which
    /// list it belongs to, so the caller has to pick the right method.
    /// </summary>
    public OptionItemMeta? GetOptionItemMeta(NamespaceID? id) => Find(id, mod => mod.OptionMetaList?.items, item => item.ID);
    public OptionCategoryMeta? GetOptionCategoryMeta(NamespaceID? id) => Find(id, mod => mod.OptionMetaList?.categories, category => category.ID);
    public OptionWidgetMeta? GetOptionWidgetMeta(NamespaceID? id) => Find(id, mod => mod.OptionMetaList?.widgets, widget => widget.ID);
    public NamespaceID[] GetAllOptionItemsID() => GetAllID(mod => mod.OptionMetaList?.items, item => item.ID);

    public StatMetaList? GetStatMetaList(string nsp) => GetList(nsp, mod => mod.StatMetaList);
    public StatCategoryMeta? GetStatCategoryMeta(NamespaceID? id) => Find(id, mod => mod.StatMetaList?.categories, category => category.ID);
    public StatEntryMeta? GetStatDirectEntryMeta(NamespaceID? id) => Find(id, mod => mod.StatMetaList?.entries, entry => entry.ID);

    /// <summary>
    /// The type says how to read the ID: as an entity, as a stage, or, for other types, as plain
    /// text shown unchanged.
    /// </summary>
    public string GetStatEntryName(NamespaceID id, StatCategoryType type) => type switch
    {
        StatCategoryType.Entity => GetEntityName(id),
        StatCategoryType.Stage => Main.LevelManager.GetStageName(id),
        _ => id.ToString(),
    };

    /// <summary>
    /// An entity or stage is shown only if it has a definition and that definition does not hide
    /// it. Other types are not shown at all, though GetStatEntryName has a text for them, so a new
    /// type needs an arm in both methods.
    /// </summary>
    public bool ShouldStatEntryDisplay(NamespaceID id, StatCategoryType type) => type switch
    {
        StatCategoryType.Entity => Main.Game.GetEntityDefinition(id) is { } entity && !entity.HideInStats(),
        StatCategoryType.Stage => Main.Game.GetStageDefinition(id) is { } stage && !stage.HideInStats(),
        _ => false,
    };

    /// <summary>
    /// The context goes along with the text so that the same word can be translated differently as,
    /// say, a character's name and a tag's.
    /// </summary>
    private string Translate(string text, string context) => Main.LanguageManager.GetTextParticular(text, context);
}
