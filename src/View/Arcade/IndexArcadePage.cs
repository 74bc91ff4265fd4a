/*
 * Lets the player pick between the minigame and puzzle categories or go back, and reports the
 * choice as a ButtonType.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Arcade;

/// <summary>Games or puzzles?</summary>
public sealed class IndexArcadePage : Component
{
    public ArcadeCategoryItem minigameItem = null!;
    public ArcadeCategoryItem puzzleItem = null!;
    public Button returnButton = null!;

    public event Action? OnReturnClick;
    public event Action<ButtonType>? OnButtonClick;

    /// <summary>
    /// Not to be cast to ArcadeUI.ArcadePage: Minigame is 0 here but 1 there, where 0 is Index.
    /// </summary>
    public enum ButtonType
    {
        Minigame = 0,
        Puzzle = 1,
    }

    public void SetActive(bool active) => Object.Active = active;

    protected override void OnCreate()
    {
        minigameItem.OnClick += _ => OnButtonClick?.Invoke(ButtonType.Minigame);
        puzzleItem.OnClick += _ => OnButtonClick?.Invoke(ButtonType.Puzzle);
        returnButton.OnClick += () => OnReturnClick?.Invoke();
    }
}
