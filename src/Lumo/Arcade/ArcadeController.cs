/*
 * Lists minigames and puzzles on two pages and starts the one that is clicked. Display calls
 * UpdateItems, which puts the ids into cells by the index in their meta and gives the ui one item
 * for each cell. A click returns the index of a cell, and Play looks it up in the list of that
 * page, saves, loads the level scene and begins the level. Play also turns the ui off, and Display
 * turns it on again.
 */
using Lumo.View.Arcade;

namespace Lumo.Arcade;

/// <summary>Games and puzzles beside the adventure.</summary>
public sealed class ArcadeController : MainScenePage
{
    private const string LEVEL_NAME_NOT_UNLOCKED = "未解锁";
    private const string ENDLESS_MAX_STREAKS = "最高连胜：\n{0}";
    private const string LEVEL_WAITS = "还没打完";

    /// <summary>
    /// Position is the cell on the page, and null is a gap. The ui is filled from the same lists,
    /// so the index of a click fits them.
    /// </summary>
    private readonly List<NamespaceID?> minigameItems = [];
    private readonly List<NamespaceID?> puzzleItems = [];

    public ArcadeUI ui = null!;

    public override void Display()
    {
        base.Display();
        ui.DisplayPage(ArcadeUI.ArcadePage.Index);
        ui.SetAllInteractable(true);
        UpdateItems();
        if (!Main.MusicManager.IsPlaying(LogicMusicID.choosing))
            Main.MusicManager.Play(LogicMusicID.choosing);
    }

    /// <summary>
    /// Only changes the page. The items are those of the last UpdateItems.
    /// </summary>
    public void DisplayMinigames() => ui.DisplayPage(ArcadeUI.ArcadePage.Minigame);
    public void DisplayPuzzles() => ui.DisplayPage(ArcadeUI.ArcadePage.Puzzle);

    public void UpdateItems()
    {
        minigameItems.Clear();
        puzzleItems.Clear();
        // Leaves out items without a meta, without a defined stage, or still hidden. The array
        // keeps this from running once for each of the two lists.
        var ids = Main.ResourceManager.GetAllArcadeItems().Where(id => Main.ResourceManager.GetArcadeMeta(id) is { } meta
            && Main.Game.GetStageDefinition(meta.StageID) is not null && meta.HiddenUntil.IsNullOrMeetsConditions(Main.SaveManager)).ToArray();
        GetOrderedArcade(ids, minigameItems);
        GetOrderedPuzzles(ids, puzzleItems);
        ui.SetMinigameItems([.. minigameItems.Select(GetArcadeItemViewData)]);
        ui.SetPuzzleItems([.. puzzleItems.Select(GetArcadeItemViewData)]);
    }

    /// <summary>
    /// Appends, so a caller who wants a fresh list has to clear it first.
    /// </summary>
    public static void GetOrderedArcade(IEnumerable<NamespaceID> ids, List<NamespaceID?> appendList) =>
        appendList.AddRange(GetIDListByArcadeOrder(ids, ArcadeTypes.MINIGAME));
    public static void GetOrderedPuzzles(IEnumerable<NamespaceID> ids, List<NamespaceID?> appendList) =>
        appendList.AddRange(GetIDListByArcadeOrder(ids, ArcadeTypes.PUZZLE));

    /// <summary>Each in its cell. Of two for one cell the first is shown.</summary>
    public static NamespaceID?[] GetIDListByArcadeOrder(IEnumerable<NamespaceID> ids, string type)
    {
        // An item without meta or with a negative index has no cell and is dropped.
        var placed = ids.Select(id => (ID: id, Meta: Main.ResourceManager.GetArcadeMeta(id)))
            .Where(item => item.Meta?.Type == type && item.Meta.Index >= 0).ToArray();
        // Max throws on an empty sequence, hence the separate 0. Indices 0, 3 and 3 make four
        // cells: the first item, two gaps, and the earlier of the two that want cell 3.
        var cells = new NamespaceID?[placed.Length == 0 ? 0 : placed.Max(item => item.Meta!.Index) + 1];
        foreach (var (id, meta) in placed)
            cells[meta!.Index] ??= id;
        return cells;
    }

    public static ArcadeItemViewData GetArcadeItemViewData(NamespaceID? id)
    {
        // Gaps end up here too and become Empty, so that every cell keeps its item.
        if (Main.ResourceManager.GetArcadeMeta(id) is not { StageID: { } stageID } meta || Main.Game.GetStageDefinition(stageID) is not { } stage)
            return ArcadeItemViewData.Empty;
        // Locked is not hidden: such an item keeps its icon, but its name is replaced and its hint
        // is empty.
        var unlocked = stage.GetUnlockConditions().IsNullOrMeetsConditions(Main.SaveManager);
        var name = unlocked
            ? Main.LanguageManager.GetTextParticular(stage.GetLevelName() ?? string.Empty, LogicStrings.CONTEXT_LEVEL_NAME)
            : Translate(LEVEL_NAME_NOT_UNLOCKED);
        // An endless puzzle shows its best streak even if a level is saved. Others show that a
        // level waits, or nothing.
        var hint = unlocked && stage.GetStageType() == StageTypes.TYPE_PUZZLE_ENDLESS
            ? Translate(ENDLESS_MAX_STREAKS, Main.SaveManager.GetStat(LogicStats.CATEGORY_MAX_ENDLESS_FLAGS, stageID))
            : unlocked && Main.LevelManager.HasLevelState(stageID) ? Translate(LEVEL_WAITS) : string.Empty;
        return new ArcadeItemViewData(false, Main.GetFinalSprite(meta.Icon), hint, name, GetClearSprite(stageID), unlocked);
    }

    protected override void OnCreate()
    {
        ui.OnIndexReturnClick += Return;
        ui.OnPageReturnClick += _ => ui.DisplayPage(ArcadeUI.ArcadePage.Index);
        ui.OnIndexButtonClick += button =>
        {
            ui.DisplayPage(button == IndexArcadePage.ButtonType.Puzzle ? ArcadeUI.ArcadePage.Puzzle : ArcadeUI.ArcadePage.Minigame);
            Main.SoundManager.Play2D(LogicSoundID.tap);
        };
        // The event cannot wait for a task, so Play is handed to Unawaited.
        ui.OnItemClick += (page, index) => Unawaited.Do(() => Play(page, index));
    }

    private static string Translate(string text, params object?[] args) => Main.LanguageManager.GetText(text, args);

    private static Sprite? GetClearSprite(NamespaceID stageID)
    {
        // Null means not cleared, and then no mark is shown.
        if (!Main.SaveManager.IsLevelCleared(stageID))
            return null;
        // If the stored difficulty is not defined, a cleared level still gets the mark of the
        // normal one.
        var difficulty = Main.Game.GetDifficultyDefinition(Main.SaveManager.GetLevelDifficulty(stageID))
            ?? Main.Game.GetDifficultyDefinition(VanillaDifficulties.normal);
        return Main.GetFinalSprite(difficulty?.GetArcadeIcon());
    }

    // Once a game begins nothing else can, until the page is shown again.
    private async Task Play(ArcadeUI.ArcadePage page, int index)
    {
        var isPuzzle = page == ArcadeUI.ArcadePage.Puzzle;
        Main.SoundManager.Play2D(LogicSoundID.tap);
        // Returns before anything is turned off, so a click that leads to no level leaves the page
        // usable.
        if (Main.ResourceManager.GetArcadeMeta((isPuzzle ? puzzleItems : minigameItems)[index]) is not { } meta
            || !NamespaceID.IsValid(meta.AreaID) || !NamespaceID.IsValid(meta.StageID))
            return;
        // Has to come before the await, as a second click during loading could otherwise start
        // another level.
        ui.SetAllInteractable(false);
        Main.SaveManager.SaveToFile();
        // The level can only be set up once its scene is there, so this is awaited before
        // InitLevel.
        await Main.LevelManager.GotoLevelSceneAsync();
        // The exit target follows the page, so that a puzzle leads back to the puzzles and a
        // minigame to the minigames.
        Main.LevelManager.InitLevel(meta.AreaID, meta.StageID, 0, isPuzzle ? LevelExitTarget.Puzzle : LevelExitTarget.Minigame);
        Hide();
    }
}
