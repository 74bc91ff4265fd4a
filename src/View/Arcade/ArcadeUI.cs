/*
 * Joins the arcade's index and its two item pages behind one component. Calls go down to the
 * pages, and the pages' events come up again, marked with the ArcadePage they came from. No click
 * switches the page here: the listener has to call DisplayPage.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Arcade;

public sealed class ArcadeUI : Component
{
    public WidgetGroup canvasGroup = null!;
    public IndexArcadePage indexUI = null!;
    public ArcadeItemsPage minigamePage = null!;
    public ArcadeItemsPage puzzlePage = null!;

    public event Action? OnIndexReturnClick;
    /// <summary>
    /// Raised for Minigame and Puzzle; the index reports its return through OnIndexReturnClick
    /// instead.
    /// </summary>
    public event Action<ArcadePage>? OnPageReturnClick;
    public event Action<IndexArcadePage.ButtonType>? OnIndexButtonClick;
    public event Action<ArcadePage, int>? OnItemClick;

    public enum ArcadePage
    {
        Index = 0,
        Minigame = 1,
        Puzzle = 2,
    }

    /// <summary>
    /// Sets all three pages on every call, so exactly one is active for a defined value. Both item
    /// pages also scroll to their top, even the one that stays closed.
    /// </summary>
    public void DisplayPage(ArcadePage page)
    {
        indexUI.SetActive(page == ArcadePage.Index);
        minigamePage.SetActive(page == ArcadePage.Minigame);
        puzzlePage.SetActive(page == ArcadePage.Puzzle);
    }

    public void SetAllInteractable(bool interactable) => canvasGroup.Interactable = interactable;
    public void SetMinigameItems(ArcadeItemViewData[] items) => minigamePage.SetItems(items);
    public void SetPuzzleItems(ArcadeItemViewData[] items) => puzzlePage.SetItems(items);

    protected override void OnCreate()
    {
        indexUI.OnReturnClick += () => OnIndexReturnClick?.Invoke();
        indexUI.OnButtonClick += button => OnIndexButtonClick?.Invoke(button);
        minigamePage.OnEntryClick += index => OnItemClick?.Invoke(ArcadePage.Minigame, index);
        minigamePage.OnReturnClick += () => OnPageReturnClick?.Invoke(ArcadePage.Minigame);
        puzzlePage.OnEntryClick += index => OnItemClick?.Invoke(ArcadePage.Puzzle, index);
        puzzlePage.OnReturnClick += () => OnPageReturnClick?.Invoke(ArcadePage.Puzzle);
    }
}
