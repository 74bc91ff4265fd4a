/*
 * Gives callers one place to fill and switch the almanac's pages, passing their view data on to
 * the page that shows it. A page is reached through its own field when the target is fixed, and
 * through the almanacPages dictionary when the caller names an AlmanacPageType. The two
 * contraption pages are written together, so they hold the same entries and the same active entry.
 * The zoom page is shown and hidden by its own calls, apart from DisplayPage.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;

namespace Lumo.View.Almanac;

/// <summary>All pages of the almanac, of which one is open.</summary>
public sealed partial class AlmanacUI : Component
{
    /// <summary>
    /// DisplayPage and GetBook see only what is registered here; a page held in a field alone is
    /// neither switched nor found by type.
    /// </summary>
    private readonly Dictionary<AlmanacPageType, AlmanacPage> almanacPages = [];

    public IndexAlmanacPage indexUI = null!;
    public ContraptionAlmanacPage standaloneContraptions = null!;
    public ContraptionAlmanacPage mobileContraptions = null!;
    public MiscAlmanacPage enemies = null!;
    public MiscAlmanacPage artifacts = null!;
    public MiscAlmanacPage miscs = null!;
    public AlmanacZoomPage zoomPage = null!;

    /// <summary>
    /// Walks all registered pages, so opening one closes the others. A type that has no entry
    /// closes them all and raises no error.
    /// </summary>
    public void DisplayPage(AlmanacPageType type)
    {
        foreach (var (key, page) in almanacPages)
            page.SetActive(key == type);
    }

    public void SetIndexArtifactVisible(bool visible) => indexUI.SetArtifactVisible(visible);
    /// <summary>
    /// Null when the type does not lead to a book page, so callers must check before using the
    /// icon.
    /// </summary>
    public AlmanacTagIcon? GetTagIcon(AlmanacPageType type, int index) => GetBook(type)?.GetTagIcon(index);
    public AlmanacTagIcon? GetDescriptionIcon(AlmanacPageType type, int index) => GetBook(type)?.GetDescriptionIcon(index);

    public void SetContraptionEntries(ChoosingBlueprintViewData[] cards, bool commandBlockVisible, ChoosingBlueprintViewData commandBlockCard)
    {
        standaloneContraptions.SetEntries(cards, commandBlockVisible, commandBlockCard);
        mobileContraptions.SetEntries(cards, commandBlockVisible, commandBlockCard);
    }

    public void SetEnemyEntries(AlmanacEntryViewData[] entries) => enemies.SetEntries(entries);
    public void SetArtifactEntries(AlmanacEntryViewData[] entries) => artifacts.SetEntries(entries);
    public void SetMiscGroups(AlmanacEntryGroupViewData[] groups) => miscs.SetGroups(groups);

    public void SetActiveContraptionEntry(IModelBuilder model, string name, string description, string cost, string recharge)
    {
        standaloneContraptions.SetActiveEntry(model, name, description, cost, recharge);
        mobileContraptions.SetActiveEntry(model, name, description, cost, recharge);
    }

    public void SetActiveEnemyEntry(IModelBuilder model, string name, string description, bool flies) =>
        enemies.SetActiveEntry(model, name, description, flies);
    /// <summary>
    /// Artifacts are drawn at the sprite's own size (sized is true) and offer no zoom button (zoom
    /// is false).
    /// </summary>
    public void SetActiveArtifactEntry(Sprite? sprite, Color tint, string name, string description) =>
        artifacts.SetActiveEntry(sprite, tint, name, description, true, false);
    /// <summary>
    /// White is passed as the tint because these entries bring no colour of their own.
    /// </summary>
    public void SetActiveMiscEntry(Sprite? sprite, string name, string description, bool sized, bool zoom) =>
        miscs.SetActiveEntry(sprite, Color.White, name, description, sized, zoom);
    public void SetActiveMiscEntry(IModelBuilder model, string name, string description) => miscs.SetActiveEntry(model, name, description);

    public void UpdateTagIcons(AlmanacPageType type, AlmanacTagIconViewData[] viewDatas) => GetBook(type)?.UpdateTagIcons(viewDatas);

    public void UpdateContraptionDescriptionIcons(AlmanacDescriptionTagViewData[] viewDatas)
    {
        standaloneContraptions.UpdateDescriptionIcons(viewDatas);
        mobileContraptions.UpdateDescriptionIcons(viewDatas);
    }

    public void UpdateEnemyDescriptionIcons(AlmanacDescriptionTagViewData[] viewDatas) => enemies.UpdateDescriptionIcons(viewDatas);
    public void UpdateArtifactDescriptionIcons(AlmanacDescriptionTagViewData[] viewDatas) => artifacts.UpdateDescriptionIcons(viewDatas);
    public void UpdateMiscDescriptionIcons(AlmanacDescriptionTagViewData[] viewDatas) => miscs.UpdateDescriptionIcons(viewDatas);

    /// <summary>
    /// Leaves the page underneath as it is: AlmanacZoomPage is not an AlmanacPage and so cannot be
    /// among the pages that DisplayPage switches.
    /// </summary>
    public void StartZoom() => zoomPage.Display();
    public void StopZoom() => zoomPage.Hide();
    public void SetZoomSprite(Sprite? sprite) => zoomPage.SetSprite(sprite);
    public void SetZoomHintText(string text) => zoomPage.SetHintText(text);
    public void SetZoomPageButtonsActive(bool active) => zoomPage.SetPageButtonsActive(active);

    /// <summary>
    /// The cast gives null both for a type that is not registered and for a page without entries,
    /// such as IndexAlmanacPage, which derives from AlmanacPage directly. Callers use ?. so that
    /// such types are passed over.
    /// </summary>
    private BookAlmanacPage? GetBook(AlmanacPageType type) => almanacPages.GetValueOrDefault(type) as BookAlmanacPage;
}
