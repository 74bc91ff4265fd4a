/*
 * Splits the choosable cards into pages and shows one page at a time. Outside, a card is known by
 * its number in the whole array; inside, by page and place, and the methods here convert between
 * the two. UpdateItems fills the pages and returns to the first, and the buttons move on from
 * there through SetCurrentPage.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Blueprints;

/// <summary>Pages that one leafs through.</summary>
public sealed class BlueprintDisplayerStandalone : BlueprintDisplayer
{
    public SceneObject? pageRoot;
    public Label? pageText;
    public ElementList? pageList;
    public Button? previousPageButton;
    public Button? nextPageButton;
    /// <summary>
    /// Must be above 0, as it is divided by. After a change, call UpdateItems before GetItem, or
    /// numbers lead to the wrong cards.
    /// </summary>
    public int maxCountPerPage = 40;

    private int currentPage;
    private int maxPages;

    public override void UpdateItems(ChoosingBlueprintViewData[] viewDatas)
    {
        // Rounds up: 81 cards at 40 a page give 120 / 40 = 3 pages, the last with one card, while
        // 80 cards give 2.
        maxPages = (viewDatas.Length + maxCountPerPage - 1) / maxCountPerPage;
        pageList!.updateList(
            maxPages,
            (i, item) => item.Get<BlueprintDisplayerStandalonePage>()!.UpdateItems(
                viewDatas[(i * maxCountPerPage)..Math.Min(viewDatas.Length, (i + 1) * maxCountPerPage)]),
            Listen, Ignore);
        // Comes after the list is filled, because it reads maxPages and goes through the pages
        // that exist.
        SetCurrentPage(0);
        pageRoot!.Active = maxPages > 1;
    }

    public override Blueprint? GetItem(int index) =>
        index < 0 ? null : pageList!.getElement<BlueprintDisplayerStandalonePage>(index / maxCountPerPage)?.GetItem(index % maxCountPerPage);

    /// <summary>
    /// The caller keeps the index between 0 and maxPages - 1. The buttons do so because each is
    /// switched off at its end.
    /// </summary>
    public void SetCurrentPage(int index)
    {
        currentPage = index;
        pageText!.Text = $"{index + 1}/{maxPages}";
        for (var i = 0; i < pageList!.Count; i++)
            pageList.getElement(i)!.Active = i == index;
        SetPageButtonInteractable(false, index > 0);
        SetPageButtonInteractable(true, index < maxPages - 1);
    }

    public void SetPageButtonInteractable(bool isNextPage, bool interactable) =>
        (isNextPage ? nextPageButton : previousPageButton)!.Interactable = interactable;

    protected override void OnCreate()
    {
        previousPageButton!.OnClick += () => SetCurrentPage(currentPage - 1);
        nextPageButton!.OnClick += () => SetCurrentPage(currentPage + 1);
    }

    private void Listen(SceneObject item)
    {
        var page = item.Get<BlueprintDisplayerStandalonePage>()!;
        page.OnBlueprintPointerInteraction += TellInteraction;
        page.OnBlueprintSelect += TellSelect;
    }

    private void Ignore(SceneObject item)
    {
        var page = item.Get<BlueprintDisplayerStandalonePage>()!;
        page.OnBlueprintPointerInteraction -= TellInteraction;
        page.OnBlueprintSelect -= TellSelect;
    }

    /// <summary>
    /// The reverse of GetItem: at 40 a page, place 5 on page 2, both counted from 0, becomes 5 + 2
    /// * 40 = 85.
    /// </summary>
    private void TellInteraction(BlueprintDisplayerStandalonePage page, int index, PointerEvent pointer, PointerInteraction interaction) =>
        CallBlueprintPointerInteraction(index + pageList!.indexOf(page) * maxCountPerPage, pointer, interaction);

    private void TellSelect(BlueprintDisplayerStandalonePage page, int index, PointerEvent pointer) =>
        CallBlueprintSelect(index + pageList!.indexOf(page) * maxCountPerPage, pointer);
}
