/*
 * Chooses which entries the almanac's pages list and how each looks in its place. The
 * Get...PageEntries methods and GetMiscPageGroups turn what may not be shown into null and let
 * CompressLayout drop the rows that are all null. The view data methods then make one item for
 * each place, with Empty for null, so that positions in list and ui agree.
 */
using Lumo.View.Almanac;

namespace Lumo.Almanac;

// What the almanac's own pages show.
public sealed partial class AlmanacManager
{
    // A picture that was drawn for a wide card leaves room for the price.
    private static readonly Vector2 blueprintOffset = new(20, 0);

    /// <summary>
    /// With rows of 4, the ids null, null, null, null, null, b, null, null become null, b, null,
    /// null: the empty row goes, and b keeps its column.
    /// </summary>
    public void GetContraptionPageEntries(List<NamespaceID?> appendList) => appendList.AddRange(CompressLayout(
        GetUnlockedAlmanacEntries(
            LogicAlmanacCategories.CONTRAPTIONS, (id, entry) => Main.SaveManager.IsContraptionUnlocked(id) && !entry.hidden), GetBlueprintCountPerRow()));

    public void GetEnemyPageEntries(List<NamespaceID?> appendList) => appendList.AddRange(CompressLayout(
        GetUnlockedAlmanacEntries(LogicAlmanacCategories.ENEMIES, (id, entry) => Main.SaveManager.IsEnemyUnlocked(id) && !entry.hidden), enemyCountPerRow));

    public void GetArtifactPageEntries(List<NamespaceID?> appendList) => appendList.AddRange(CompressLayout(
        GetUnlockedAlmanacEntries(LogicAlmanacCategories.ARTIFACTS, ShouldArtifactShowInAlmanac), miscCountPerRow));

    public void GetMiscPageGroups(List<AlmanacEntryGroup> appendList)
    {
        foreach (var group in Main.ResourceManager.GetAlmanacMetaGroups(LogicAlmanacCategories.MISC))
        {
            // A locked entry becomes null and is not removed, since those after it would otherwise
            // move to other columns.
            var ids = group.entries.Select(entry => NamespaceID.IsValid(entry.id) && entry.unlock.IsNullOrMeetsConditions(Main.SaveManager) ? entry.id : null);
            // Each group is compressed by itself, so its rows are counted from its own first
            // entry.
            var entries = CompressLayout(ids, miscCountPerRow).ToArray();
            // A group with nothing to show leaves no title behind.
            if (entries.Length > 0)
                appendList.Add(new AlmanacEntryGroup(group.name, entries));
        }
    }

    /// <summary>Some that the player does not own are there as a shadow.</summary>
    public bool ShouldArtifactShowInAlmanac(NamespaceID id, AlmanacMetaEntry entry) =>
        !entry.hidden && (Main.SaveManager.IsArtifactUnlocked(id) || (entry.silhouetteUnlock?.MeetsConditions(Main.SaveManager) ?? false));

    public AlmanacEntryViewData GetEnemyEntryViewData(NamespaceID? id)
    {
        if (!NamespaceID.IsValid(id) || Main.Game.GetEntityDefinition(id) is null)
            return AlmanacEntryViewData.Empty;
        var own = Main.ResourceManager.GetAlmanacMetaEntry(LogicAlmanacCategories.ENEMIES, id) is { } entry ? GetEntryThumbnailSprite(entry) : null;
        // The almanac's own picture wins; the blueprint's icon is only used where there is none.
        if (own is not null)
            return new AlmanacEntryViewData(false, own, Color.White, Vector2.Zero);
        var blueprint = Main.Game.GetSeedDefinition(LogicBlueprintID.FromEntity(id));
        // Decides the place only. An icon that was drawn is moved by 20 to the side, while one
        // that GetBlueprintIconMobile finds in some other way stays in the middle.
        var isDrawn = Main.GetFinalSprite(blueprint?.GetMobileIcon()) is not null;
        return new AlmanacEntryViewData(false, Main.ResourceManager.GetBlueprintIconMobile(blueprint), Color.White, isDrawn ? blueprintOffset : Vector2.Zero);
    }

    public AlmanacEntryViewData GetArtifactEntryViewData(NamespaceID? id)
    {
        if (!NamespaceID.IsValid(id) || Main.Game.GetArtifactDefinition(id) is not { } definition)
            return AlmanacEntryViewData.Empty;
        var sprite = GetArtifactThumbnail(Main.ResourceManager.GetAlmanacMetaEntry(LogicAlmanacCategories.ARTIFACTS, id), definition);
        // An artifact that is listed but not owned is tinted black, which leaves only its outline.
        return new AlmanacEntryViewData(false, sprite, Main.SaveManager.IsArtifactUnlocked(id) ? Color.White : Color.Black, Vector2.Zero);
    }

    /// <summary>
    /// Does not ask whether the entry is unlocked. GetMiscPageGroups has already turned locked ones
    /// into null.
    /// </summary>
    public AlmanacEntryViewData GetMiscEntryViewData(NamespaceID? id) =>
        NamespaceID.IsValid(id) && Main.ResourceManager.GetAlmanacMetaEntry(LogicAlmanacCategories.MISC, id) is { } entry
            ? new AlmanacEntryViewData(false, GetEntryThumbnailSprite(entry), Color.White, Vector2.Zero)
            : AlmanacEntryViewData.Empty;

    public AlmanacEntryGroupViewData GetMiscGroupViewData(AlmanacEntryGroup group) =>
        new(Main.LanguageManager.GetTextParticular(group.name, "almanac.group_name"), [.. group.entries.Select(GetMiscEntryViewData)]);

    /// <summary>
    /// Tries four things in turn: the model icon and the sprite of the thumbnail, then the model
    /// icon and the sprite of the picture.
    /// </summary>
    public Sprite? GetEntryThumbnailSprite(AlmanacMetaEntry entry) => GetPictureThumbnailSprite(entry.thumbnail) ?? GetPictureThumbnailSprite(entry.picture);
    /// <summary>
    /// For the close view only the sprite of the picture counts, so an entry that has just a model
    /// gives null here.
    /// </summary>
    public Sprite? GetEntryPictureSprite(AlmanacMetaEntry entry) => GetPictureSprite(entry.picture);

    /// <summary>
    /// Gives one item for each entry, in the order of the metas. The predicate is only asked about
    /// valid ids.
    /// </summary>
    private IEnumerable<NamespaceID?> GetUnlockedAlmanacEntries(string category, Func<NamespaceID, AlmanacMetaEntry, bool> predicate) =>
        Main.ResourceManager.GetAlmanacMetaEntries(category).Select(entry => NamespaceID.IsValid(entry.id) && predicate(entry.id, entry) ? entry.id : null);

    /// <summary>
    /// Without an entry, or with one that has no picture, the artifact's own sprite is used.
    /// </summary>
    private Sprite? GetArtifactThumbnail(AlmanacMetaEntry? entry, ArtifactDefinition definition) =>
        (entry is null ? null : GetEntryThumbnailSprite(entry)) ?? Main.GetFinalSprite(definition.GetSpriteReference());

    private Sprite? GetPictureThumbnailSprite(AlmanacPicture? picture) => Main.ResourceManager.GetModelIcon(picture?.model) ?? GetPictureSprite(picture);
    private Sprite? GetPictureSprite(AlmanacPicture? picture) => Main.GetFinalSprite(picture?.sprite);
}
