/*
 * Plays whole days as a newcomer would, from entering a level to leaving it. Live alternates
 * between GetReady, which deals with one screen after another until a fight is on, and Win, which
 * forces the fight to its end. Both work by looking at the present state again on each turn, so
 * neither needs to know what the other left behind. Ordinary moves are clicks on the screen, while
 * direct changes to the level are made inside MainThread.Enter(). Controller, Level and Screen can
 * only be read while IsInLevel holds.
 */
using Lumo.Engine.Buffs;
using Lumo.Metas;
using Lumo.Playthrough;
using Lumo.Vanilla.GameContent.Effects;
using Lumo.Vanilla.GameContent.Stages;
using Lumo.Vanilla.Levels;
using Lumo.Vanilla.Pickups;
using Lumo.Vanilla.Properties;
using Lumo.View.Levels;

namespace Lumo.Journey.Tests;

// On the lawn.
internal sealed partial class Newcomer
{
    /// <summary>
    /// These limits are compared with game.Time, so they are seconds of the game and not of the
    /// clock on the wall. A step adds 1.001/30 of a second, which makes 200 seconds about 5994
    /// steps.
    /// </summary>
    private const float LESSON = 600;
    private const float BATTLE = 200;
    private const float MOMENT = 0.3f;

    /// <summary>
    /// Paths of the stages that Live has entered. Strangers divides the stages by it.
    /// </summary>
    private readonly HashSet<string> days = [];

    /// <summary>
    /// Looked up anew at each use, because a retry or a return brings another controller. Don't
    /// keep the result across a click that may change the level.
    /// </summary>
    private static LevelController Controller => Main.LevelManager.GetLevelController()!;
    private static LevelEngine Level => Controller.GetEngine();
    private static LevelUIPreset Screen => ((LevelUI)Controller.GetUI()).GetUIPreset();

    /// <summary>
    /// A controller without an engine is not enough, since Level reads the engine.
    /// </summary>
    public static bool IsInLevel() => Main.LevelManager.GetLevelController() is { } level && level.HasEngine();
    public static bool IsIn(NamespaceID stage) => IsInLevel() && Level.StageID == stage;

    /// <summary>Goes along with all that a day brings, until it is over.</summary>
    /// <param name="listens">Whether he hears those who talk to him.</param>
    public void Live(bool listens)
    {
        WaitUntil("a day", IsInLevel);
        Note($"enters {Level.StageID}");
        days.Add(Level.StageID.Path);
        // The day ends only through GetReady, when it finds the level gone. After a fight or on
        // the way out, control comes back here first.
        while (GetReady(listens))
        {
            if (Level.IsEndless())
                Leave();
            else
                Win();
        }
    }

    /// <summary>Enemies that he knows about, though only days ahead of him bring them.</summary>
    public IEnumerable<NamespaceID> Strangers
    {
        get
        {
            // Splits the stages into visited and not. If A, B and C are unlocked, a visited stage
            // brings A and the others bring A and B, only B remains: A has been met, and C comes
            // in no stage.
            var stages = Main.ResourceManager.GetModStageMetas(Main.BuiltinNamespace).ToLookup(stage => days.Contains(stage.ID));
            return Main.SaveManager.GetUnlockedEnemies().Intersect(GetEnemies(stages[false])).Except(GetEnemies(stages[true]));
        }
    }

    /// <summary>Up to the next fight. False when there is none any more.</summary>
    public bool GetReady(bool listens)
    {
        while (true)
        {
            // IsInLevel is asked first, because HasSomethingToDo reads the controller, which is
            // gone once the level is left.
            WaitUntil("something to do", () => !IsInLevel() || HasSomethingToDo());
            if (!IsInLevel())
                return false;
            // One thing is done a turn, and the first that applies wins: a dialog goes before
            // whatever lies behind it. When no branch takes the turn, a fight is what ended the
            // wait.
            if (Scene.HasDialog())
                Answer("Yes");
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
        // Needs a furnace among the chosen cards, so call it when GetReady has returned true. The
        // place is column 1 in lane 2, and the day given must be the one being played, as it is
        // entered again below.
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
        // Column 0 matters little, as X is overwritten with 0: only the lane's other coordinates
        // are kept.
        using (game.Loop.Tree.MainThread.Enter())
            Level.Spawn(VanillaEnemyID.zombie, Level.GetEntityGridPosition(0, 2) with { X = 0 }, null);
        Click("what is left to do", () => lost.ui!.gameOverDialog!.retryButton!.Object);
        // The lost level may still be there for a while, so IsInLevel alone could be true too
        // early. Only another controller proves the new try.
        WaitUntil("another try", () => IsInLevel() && Controller != lost);
    }

    private static bool WasHereBefore => Controller.ui!.levelLoadedDialog!.Object.IsActive;

    private void Return()
    {
        Click(Controller.ui!.levelLoadedDialog!.resumeButton!);
        WaitUntil("the battle", Controller.IsGameRunning);
    }

    private void Leave()
    {
        Click(Screen.menuButton!);
        Click(Controller.ui!.OptionsDialog.Main.leaveLevelButton!.Button);
        Answer("Yes");
        WaitUntil("the way out", () => !IsInLevel());
    }

    /// <summary>
    /// A stage without spawns gives nothing, and a spawn without a known entity is dropped by
    /// OfType. Enemies may repeat, which does not matter to the set operations in Strangers.
    /// </summary>
    private static IEnumerable<NamespaceID> GetEnemies(IEnumerable<StageMeta> stages) =>
        stages.SelectMany(static stage => stage.Spawns ?? []).Select(static spawn => Main.ResourceManager.GetSpawnMeta(spawn)?.Entity).OfType<NamespaceID>();

    /// <summary>
    /// Talk interrupts a fight: Win then stops, and GetReady gets its turn to hear it.
    /// </summary>
    private static bool IsFighting => Controller.IsGameStarted() && !Level.IsCleared && !Controller.Talks.talkController!.IsTalking;
    private bool HasSomethingToDo() => Scene.HasDialog() || CanSkipTalk() || Controller.BlueprintChoosePart.IsInteractable() || IsFighting;

    /// <summary>Takes what is offered first, as much as there is room for.</summary>
    private void Choose()
    {
        Note("chooses cards");
        var view = Controller.ui!.BlueprintChoose;
        var panel = view.blueprintChoosePanel!;
        // Ends when the slots are full or the offer runs out: with 6 slots and 4 cards, GetItem(4)
        // is null and stops it. The chosen are counted anew each time, so a card that was not
        // accepted takes up no slot.
        for (var i = 0; view.GetChosenBlueprintCount() < Level.GetSeedSlotCount() && panel.GetItem(i) is not null; i++)
        {
            // The lambda needs a copy of its own, as all turns of a for loop share one i.
            var card = i;
            Click($"card {card}", () => panel.GetItem(card)?.Object);
        }
        Click(panel.startButton!);
        // The start may be answered with a question instead of a battle. GetReady deals with it on
        // its next turn.
        WaitUntil("an answer to the choice", () => Scene.HasDialog() || !Controller.BlueprintChoosePart.IsInteractable());
    }

    /// <summary>Does what a lesson asks for, until it becomes a day like others.</summary>
    private void Learn()
    {
        var lesson = Level.StageID;
        Note($"learns in {lesson}");
        var pupil = new Pupil(Level);
        var end = game.Time + LESSON;
        // The lesson is over when the stage's ID changes or the level is gone, and the ID was kept
        // above to notice it.
        while (IsIn(lesson))
        {
            if (game.Time > end)
                throw GetStuck("does not understand the lesson");
            if (FindPickup() is { } pickup)
                ClickOnLawn(pickup);
            else if (pupil.Choose() is { } move)
                Do(move);
            Wait(MOMENT);
        }
    }

    /// <summary>With a mighty hand: all waves come at once, and fall. Whatever else there is to see goes its own way.</summary>
    private void Win()
    {
        Note($"fights in {Level.StageID}");
        var end = game.Time + BATTLE;
        // Also ends on a cleared level, a talk or a dialog, none of which Strike should run into.
        // GetReady takes over from there.
        while (IsInLevel() && IsFighting && !Scene.HasDialog())
        {
            if (game.Time > end)
                throw GetStuck("cannot win");
            if (FindPickup() is { } pickup)
            {
                if (pickup.IsEntityOf(VanillaPickupID.clearPickup))
                    Note("takes the reward");
                ClickOnLawn(pickup);
                // The click may have ended the level, so the conditions are checked again before
                // Strike reads it.
                continue;
            }
            using (game.Loop.Tree.MainThread.Enter())
                Strike();
            game.Step();
        }
    }

    private static void Strike()
    {
        // These stages are won through their observers, so waves and enemies are left alone.
        if (Level.GetStageBehaviour<IZombieBehaviour>() is not null)
        {
            foreach (var observer in Level.FindEntities(VanillaEffectID.izObserver))
                IZObserver.SetPass(observer, true);
            return;
        }
        // Both states belong to the one pattern, so the timer is needed for either. At wave 3 of
        // 20 with 450 on the timer, this gives wave 19 and 1. Max and Min keep a later wave or a
        // shorter time as they are.
        if (WaveStageBehaviour.GetWaveTimer(Level) is { } timer && Level.WaveState is VanillaLevelStates.STATE_NOT_STARTED or VanillaLevelStates.STATE_STARTED)
        {
            Level.CurrentWave = Math.Max(Level.CurrentWave, Level.GetTotalWaveCount() - 1);
            timer.Frame = Math.Min(timer.Frame, 1);
        }
        // Whoever comes then has a part to play first.
        if (Level.WaveState == VanillaLevelStates.STATE_AFTER_FINAL_WAVE)
            return;
        foreach (var enemy in Level.FindEntities(static entity => entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS && !entity.IsDead && entity.IsHostileEntity()))
            enemy.Die(new DamageEffectList(VanillaDamageEffects.NO_REVIVAL), (Entity?)null);
    }

    private void Do(Move move)
    {
        switch (move.Kind)
        {
            // The order counts: the trigger, if the move wants it, then the card, then the place
            // on the lawn.
            case MoveKind.Plant:
                if (move.IsTriggered)
                    Click(Screen.triggerSlot!);
                Click($"card {move.Slot}", () => Screen.Blueprints.GetClassicBlueprintAt(move.Slot)?.Object);
                ClickAt(OnScreen(Level.GetEntityGridPosition(move.Column, move.Lane)));
                break;
            case MoveKind.Evoke:
                Use(Screen.starshardPanel!.Icon, move);
                break;
            case MoveKind.Trigger:
                Use(Screen.triggerSlot!, move);
                break;
            case MoveKind.Dig:
                Use(Screen.pickaxeSlot!, move);
                break;
            default:
                throw new NotSupportedException($"Nobody has taught the newcomer to {move.Kind}.");
        }
    }

    private void Use(Component tool, Move move)
    {
        Click(tool);
        // Looked up only after the click on the tool, since the entity may be gone by then. In
        // that case the lawn is not clicked.
        if (Level.FindEntityByID(move.Entity) is { } entity)
            ClickOnLawn(entity);
    }

    /// <summary>
    /// Null when nothing lies there that can be taken. What is already collected has to be left
    /// out, or Win and Learn would click it again instead of going on.
    /// </summary>
    private static Entity? FindPickup() => Level.FindFirstEntity(static entity =>
        entity.Type == EntityTypes.PICKUP && !entity.IsCollected() && !entity.NoCollect() && entity.CanCollect() && !IsTrap(entity));

    // Nobody opens that chest a second time.
    private static bool IsTrap(Entity pickup) => pickup.IsEntityOf(VanillaPickupID.lockedChestPickup) && pickup.GetVariant() > 0;

    private void ClickOnLawn(Entity entity) => ClickAt(OnScreen(entity.GetCenter()));
    /// <summary>
    /// Two steps: from the level's coordinates to those of the scene, and from there through the
    /// camera to the screen.
    /// </summary>
    private static Vector2 OnScreen(Vector3 place) => Controller.GetCamera()!.WorldToScreenPoint(Controller.LawnToTrans(place));
}
