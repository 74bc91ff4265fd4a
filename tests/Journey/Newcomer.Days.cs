using Lumo.Metas;
using Lumo.Vanilla.GameContent.Stages;
using Lumo.Vanilla.Levels;
using Lumo.View.Levels;

namespace Lumo.Journey.Tests;

// From a stone on the map to the reward, or to an early end.
internal sealed partial class Newcomer
{
    private readonly HashSet<string> days = [];
    private readonly HashSet<(NamespaceID Stage, int State, bool Speaks)> scenes = [];

    /// <summary>Enemies that he knows about, though only days ahead of him bring them.</summary>
    public IEnumerable<NamespaceID> Strangers
    {
        get
        {
            var stages = Main.ResourceManager.GetModStageMetas(Main.BuiltinNamespace).ToLookup(stage => days.Contains(stage.ID));
            return Main.SaveManager.GetUnlockedEnemies().Intersect(GetEnemies(stages[false])).Except(GetEnemies(stages[true]));
        }
    }

    private static LevelController Controller => Main.LevelManager.GetLevelController()!;
    private static LevelEngine Level => Controller.GetEngine();
    private static LevelUIPreset Screen => ((LevelUI)Controller.GetUI()).GetUIPreset();

    public static bool IsInLevel() => Main.LevelManager.GetLevelController() is { } level && level.HasEngine();
    public static bool IsIn(NamespaceID stage) => IsInLevel() && Level.StageID == stage;
    private static bool WasHereBefore => Controller.ui!.levelLoadedDialog!.Object.IsActive;
    private static bool IsFighting => Controller.IsGameStarted() && !Level.IsCleared && !Controller.Talks.talkController!.IsTalking;
    private bool HasSomethingToDo() => Scene.HasDialog() || CanSkipTalk() || Controller.BlueprintChoosePart.IsInteractable() || IsFighting;

    /// <summary>Goes along with all that a day brings, until it is over.</summary>
    /// <param name="listens">Whether he hears those who talk to him, and takes what they offer.</param>
    public void Live(bool listens)
    {
        WaitUntil("a day", IsInLevel);
        Note($"enters {Level.StageID}");
        days.Add(Level.StageID.Path);
        while (GetReady(listens))
        {
            if (Level.IsEndless())
                Leave();
            else
                Win();
        }
    }

    /// <summary>Up to the next fight. False when there is none any more.</summary>
    public bool GetReady(bool listens)
    {
        while (true)
        {
            WaitUntil("something to do", () => !IsInLevel() || HasSomethingToDo());
            if (!IsInLevel())
                return false;
            if (IsNewScene())
                CloseWindow();
            else if (Scene.HasDialog())
                Answer(Hears && !listens ? "No" : "Yes");
            else if (WasHereBefore)
                Return();
            else if (CanSkipTalk())
                Hear(listens);
            else if (Controller.BlueprintChoosePart.IsInteractable())
                Choose();
            else if (Level.StageDefinition is TutorialStageBase)
                Learn();
            else
                return true;
        }
    }

    /// <summary>Leaves in the middle of a battle, and comes back for it.</summary>
    public void TakeBreak(int day)
    {
        var (slot, place) = (Level.GetSeedPackIndex(VanillaContraptionID.furnace), Level.GetEntityGridPosition(1, 2));
        Click($"card {slot}", () => Screen.Blueprints.GetClassicBlueprintAt(slot)?.Object);
        ClickAt(OnScreen(place));
        WaitUntil("a furnace", () => Level.EntityExists(VanillaContraptionID.furnace));
        Wait(MOMENT);
        Leave();
        EnterDay(day);
        Return();
        if (!Level.EntityExists(VanillaContraptionID.furnace))
            throw GetStuck("finds nothing as he left it");
    }

    /// <summary>Lets somebody into the house, and tries the day again.</summary>
    public void Lose()
    {
        Note("loses");
        var lost = Controller;
        using (game.Loop.Tree.MainThread.Enter())
            Level.Spawn(VanillaEnemyID.zombie, Level.GetEntityGridPosition(0, 2) with { X = 0 }, null);
        Click("what is left to do", () => lost.ui!.gameOverDialog!.retryButton!.Object);
        WaitUntil("another try", () => IsInLevel() && Controller != lost);
    }

    private void Return()
    {
        Click(Controller.ui!.levelLoadedDialog!.resumeButton!);
        WaitUntil("the battle", Controller.IsGameRunning);
    }

    // A boss comes, speaks or falls.
    private bool IsNewScene() => IsInLevel() && Controller.Phase == LevelPhase.Battle && Level.IsFirstAdventure()
        && Level.WaveState is VanillaLevelStates.STATE_AFTER_FINAL_WAVE or VanillaLevelStates.STATE_AFTER_BOSS
        && !scenes.Contains((Level.StageID, Level.WaveState, Hears));

    /// <summary>In the middle of everything, and comes back for the rest.</summary>
    private void CloseWindow()
    {
        Note("closes the window");
        scenes.Add((Level.StageID, Level.WaveState, Hears));
        var day = Level.GetDayNumber();
        using (game.Loop.Tree.MainThread.Enter())
        {
            if (!game.Loop.Quitting!())
                throw GetStuck("cannot leave");
            _ = Controller.ExitLevel();
        }
        WaitUntil("the end", () => !IsInLevel());
        EnterDay(day);
    }

    private void Leave()
    {
        Click(Screen.menuButton!);
        Click(Controller.ui!.OptionsDialog.Main.leaveLevelButton!.Button);
        Answer("Yes");
        WaitUntil("the way out", () => !IsInLevel());
    }

    /// <summary>Takes what is offered first, as much as there is room for.</summary>
    private void Choose()
    {
        Note("chooses cards");
        var view = Controller.ui!.BlueprintChoose;
        var panel = view.blueprintChoosePanel!;
        for (var i = 0; view.GetChosenBlueprintCount() < Level.GetSeedSlotCount() && panel.GetItem(i) is not null; i++)
        {
            var card = i;
            Click($"card {card}", () => panel.GetItem(card)?.Object);
        }
        Click(panel.startButton!);
        WaitUntil("an answer to the choice", () => Scene.HasDialog() || !Controller.BlueprintChoosePart.IsInteractable());
    }

    private static IEnumerable<NamespaceID> GetEnemies(IEnumerable<StageMeta> stages) =>
        stages.SelectMany(static stage => stage.Spawns ?? []).Select(static spawn => Main.ResourceManager.GetSpawnMeta(spawn)?.Entity).OfType<NamespaceID>();
}
