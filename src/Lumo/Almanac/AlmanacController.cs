/*
 * Runs the almanac's pages: fills them, opens them, and answers clicks and links. Display calls
 * UpdateEntries, which asks AlmanacManager for the entries and hands their view data to the ui in
 * the same order. A click comes back as an index into those lists, so lists and ui must change
 * together. The View methods open a page and select its first entry, and FollowLink builds on them
 * to reach a particular one. OnCreate ties the ui's events to all this.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.View.Almanac;

namespace Lumo.Almanac;

/// <summary>Tells of all that the player has met: his machines, his guests, and what lies about.</summary>
public sealed partial class AlmanacController : MainScenePage
{
    /// <summary>
    /// Each list is a grid read row by row, where null is an empty place. Nulls must stay, or the
    /// indices of later clicks would point to the wrong entry.
    /// </summary>
    private readonly List<NamespaceID?> contraptionEntries = [];
    private readonly List<NamespaceID?> enemyEntries = [];
    private readonly List<NamespaceID?> artifactEntries = [];
    private readonly List<AlmanacEntryGroup> miscGroups = [];

    public Camera almanacCamera = null!;
    public AlmanacUI ui = null!;

    /// <summary>
    /// Asked anew each time, so a change of layout counts from the next opening.
    /// </summary>
    private static AlmanacPageType ContraptionPage => Main.UseMobileLayout() ? AlmanacPageType.ContraptionsMobile : AlmanacPageType.ContraptionsStandalone;

    public override void Display()
    {
        base.Display();
        ui.DisplayPage(AlmanacPageType.Index);
        UpdateEntries();
        // Music that is already playing goes on and does not start over.
        if (!Main.MusicManager.IsPlaying(LogicMusicID.choosing))
            Main.MusicManager.Play(LogicMusicID.choosing);
    }

    /// <summary>Shows an enemy, or the first one if the almanac does not know it.</summary>
    public void OpenEnemyAlmanac(NamespaceID id)
    {
        // Relies on enemyEntries as UpdateEntries last left it; nothing is filled here.
        ui.DisplayPage(AlmanacPageType.Enemies);
        SetActiveEnemyEntry(enemyEntries.Contains(id) ? id : enemyEntries.FirstOrDefault());
    }

    public void UpdateEntries()
    {
        var manager = Main.AlmanacManager;
        // The manager only appends, so without clearing each call would add everything again.
        contraptionEntries.Clear();
        enemyEntries.Clear();
        artifactEntries.Clear();
        miscGroups.Clear();
        manager.GetContraptionPageEntries(contraptionEntries);
        manager.GetEnemyPageEntries(enemyEntries);
        manager.GetArtifactPageEntries(artifactEntries);
        manager.GetMiscPageGroups(miscGroups);
        ui.SetContraptionEntries([.. contraptionEntries.Select(id => manager.GetChoosingBlueprintViewData(id, false, false))],
            Main.SaveManager.IsCommandBlockUnlocked(), manager.GetChoosingBlueprintViewData(VanillaContraptionID.commandBlock, false, false));
        ui.SetEnemyEntries([.. enemyEntries.Select(manager.GetEnemyEntryViewData)]);
        ui.SetArtifactEntries([.. artifactEntries.Select(manager.GetArtifactEntryViewData)]);
        // Rows without an entry are dropped by the manager, so a count above 0 means that at least
        // one artifact is there to see.
        ui.SetIndexArtifactVisible(artifactEntries.Count > 0);
        ui.SetMiscGroups([.. miscGroups.Select(manager.GetMiscGroupViewData)]);
    }

    public void ViewContraptions()
    {
        ui.DisplayPage(ContraptionPage);
        // Empty places are skipped: for null, null, a the entry a is selected. If there is none,
        // null is passed on.
        SetActiveContraptionEntry(FindFirst(contraptionEntries));
    }

    public void ViewEnemies()
    {
        ui.DisplayPage(AlmanacPageType.Enemies);
        SetActiveEnemyEntry(FindFirst(enemyEntries));
    }

    public void ViewArtifacts()
    {
        ui.DisplayPage(AlmanacPageType.Artifacts);
        SetActiveArtifactEntry(FindFirst(artifactEntries));
    }

    public void ViewMisc()
    {
        ui.DisplayPage(AlmanacPageType.Miscs);
        // Only the first group is searched. That is enough, since the manager leaves out groups
        // with nothing to show; without groups the entry is null.
        SetActiveMiscEntry(FindFirst(miscGroups.FirstOrDefault()?.entries ?? []));
    }

    protected override void OnCreate()
    {
        propReplacer = new DescriptionPropReplacer(Main);
        ui.OnReturnClick += OnReturnButtonClick;
        ui.OnIndexButtonClick += OnIndexButtonClick;
        // The command block has a button of its own that reports no index, so its id is given
        // here.
        ui.OnCommandBlockClick += pointer => OnContraptionClick(VanillaContraptionID.commandBlock, pointer);
        ui.OnContraptionEntryClick += (index, pointer) => OnContraptionClick(contraptionEntries[index], pointer);
        ui.OnMiscEntryClick += OnEntryClick;
        ui.OnGroupEntryClick += OnGroupEntryClick;
        ui.OnZoomClick += OnZoomClick;
        // Must run only once, like the other subscriptions here, or each event would be answered
        // twice.
        ListenToTooltips();
        ui.OnDescriptionLinkClick += (_, link) => FollowLink(link);
        ui.OnZoomReturnClick += StopZoom;
        ui.OnZoomPageButtonClick += OnZoomPageButtonClick;
    }

    private static NamespaceID? FindFirst(IEnumerable<NamespaceID?> entries) => entries.FirstOrDefault(NamespaceID.IsValid);
    private static void Tap() => Main.SoundManager.Play2D(LogicSoundID.tap);
    /// <summary>
    /// Takes the context first and the text second, the other way round from GetTextParticular.
    /// </summary>
    private static string GetTranslatedString(string context, string text, params object?[] args) =>
        Main.LanguageManager.GetTextParticular(text, context, args);

    private void OnReturnButtonClick(bool isSubPage)
    {
        // A pinned tooltip does not go away on exit, so it has to be taken down before the page
        // changes.
        UnlockTooltips();
        if (isSubPage)
            ui.DisplayPage(AlmanacPageType.Index);
        else
            Return();
    }

    private void OnIndexButtonClick(IndexAlmanacPage.ButtonType button)
    {
        switch (button)
        {
            case IndexAlmanacPage.ButtonType.ViewContraption:
                ViewContraptions();
                break;
            case IndexAlmanacPage.ButtonType.ViewEnemy:
                ViewEnemies();
                break;
            case IndexAlmanacPage.ButtonType.ViewArtifact:
                ViewArtifacts();
                break;
            case IndexAlmanacPage.ButtonType.ViewMisc:
                ViewMisc();
                break;
        }
    }

    private void OnContraptionClick(NamespaceID? id, PointerEvent pointer)
    {
        // Other mouse buttons neither select nor make a sound.
        if (pointer.IsMouseButNotLeft)
            return;
        SetActiveContraptionEntry(id);
        Tap();
    }

    private void OnEntryClick(AlmanacPageType page, int index)
    {
        // The index is used as it comes, so for an empty place null is passed on as the entry.
        if (page == AlmanacPageType.Artifacts)
            SetActiveArtifactEntry(artifactEntries[index]);
        else if (page == AlmanacPageType.Enemies)
            SetActiveEnemyEntry(enemyEntries[index]);
        Tap();
    }

    private void OnGroupEntryClick(AlmanacPageType page, int group, int index)
    {
        // An empty place leaves the shown entry as it is, though the tap is still heard.
        if (page == AlmanacPageType.Miscs && miscGroups[group].entries[index] is { } id)
            SetActiveMiscEntry(id);
        Tap();
    }

    private void FollowLink(string linkID)
    {
        Tap();
        // Checked before any page changes, so a link that leads nowhere leaves the player where he
        // is.
        if (!TryParseDescriptionLinkID(linkID, out var type, out var entry) || !ValidateDescriptionLink(type, entry))
            return;
        switch (type)
        {
            case HYPERLINK_TYPE_CONTRAPTIONS:
                // The View method selects the first entry, and the next line replaces it with the
                // linked one. In the other order the link would always end at the first. The cases
                // below work alike.
                ViewContraptions();
                SetActiveContraptionEntry(entry);
                break;
            case HYPERLINK_TYPE_ENEMIES:
                ViewEnemies();
                SetActiveEnemyEntry(entry);
                break;
            case HYPERLINK_TYPE_ARTIFACTS:
                ViewArtifacts();
                SetActiveArtifactEntry(entry);
                break;
            case HYPERLINK_TYPE_MISC:
                ViewMisc();
                SetActiveMiscEntry(entry);
                break;
        }
    }
}
