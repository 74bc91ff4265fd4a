using Lumo.Foundation.Timing;
using Lumo.Platform.Input;
using Lumo.Platform.Widgets;
using Lumo.Vanilla.GameContent.Stages;
using Lumo.Vanilla.Levels;
using Lumo.View.Levels;

namespace Lumo.Application.Tests;

/// <summary>Levels that were left half-way, and files that fail their players.</summary>
[Collection(nameof(RunningGame))]
public class LevelFileTests(RunningGame game)
{
    private static readonly NamespaceID endless = VanillaStageID.Get("halloween_endless");

    private readonly LevelSession session = game.Session;

    private LevelController Controller => session.Controller;
    private LevelManager Levels => session.Main.LevelManager;
    private string StatePath => Levels.GetLevelStatePath(VanillaStageID.prologue);

    [Fact]
    public void A_battle_waits_for_whoever_closes_the_window()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(() => session.Level.SetEnergy(777));
        session.Do(() => Assert.True(session.Main.Program.Loop!.Quitting!()));

        session.Enter(VanillaStageID.prologue);
        session.Step();
        Assert.Equal(777, session.Level.Energy);
        session.Leave();
        File.Delete(StatePath);
    }

    /// <summary>A fight with the Wither, left in the middle. Players have such files: only a higher data version may make them worthless.</summary>
    [Fact]
    public void What_an_earlier_game_has_saved_goes_on()
    {
        var stage = new NamespaceID("lumo", VanillaStageNames.castle11);
        var path = Levels.GetLevelStatePath(stage);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Copy(Path.Combine(AppContext.BaseDirectory, "Kept", "castle_11.lvl"), path, true);
        using var reader = new StreamReader(session.Main.FileManager.OpenFileRead(path));
        reader.ReadLine();
        var kept = SerializeHelper.FromBson<SerializableLevelController>(reader.ReadLine()!);

        session.Enter(stage);
        var again = Controller.SaveGame();

        Assert.Equal(kept.entities!.Select(static view => view!.id), again.entities!.Select(static view => view!.id));
        Assert.Equal(kept.parts!.Length, again.parts!.Length);
        Assert.Equal(GetOwnFields(kept), GetOwnFields(again));
        session.Leave();
        File.Delete(path);
    }

    // All that the screen remembers besides its models.
    private static string GetOwnFields(SerializableLevelController saved)
    {
        (saved.level, saved.parts, saved.entities, saved.grids, saved.model, saved.uiPreset) = (null, null, null, null, null, null);
        return SerializeHelper.ToBson(saved);
    }

    [Fact]
    public void A_battle_outlives_a_game_that_is_ended_while_nobody_looks()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(() => session.Level.SetEnergy(777));
        session.Main.Program.Loop!.Input.ChangeFocus(false);
        session.Step();
        // Whatever comes after that is never saved.
        session.Do(() => session.Level.SetEnergy(0));

        session.Enter(VanillaStageID.prologue);
        session.Main.Program.Loop.Input.ChangeFocus(true);
        session.Step();
        Assert.Equal(777, session.Level.Energy);
        session.Leave();
        File.Delete(StatePath);
    }

    [Theory]
    [InlineData("rubbish", true, false), InlineData("rubbish", false, true)]
    [InlineData("outdated", false, false), InlineData("outdated", true, true)]
    [InlineData("foreign", true, false), InlineData("incomplete", false, false)]
    [InlineData("conveyorSlotCount", true, false), InlineData("level/starshardSlotCount", false, false), InlineData("level/totalFlags", true, false)]
    public void A_level_that_cannot_go_on_begins_anew_or_is_left(string fault, bool restarts, bool byKey)
    {
        // Who leaves goes to the map, which asks nothing.
        session.Main.SaveManager.Unlock(LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue));
        session.EnterBattle(VanillaStageID.prologue);
        Levels.SaveLevel();
        using (var reader = new StreamReader(session.Main.FileManager.OpenFileRead(StatePath)))
        {
            var saved = reader.ReadToEnd();
            File.WriteAllText(StatePath, fault switch
            {
                "outdated" => saved.Replace("\"dataVersion\" : 4", "\"dataVersion\" : 3"),
                "foreign" => saved.Replace("\"spaceName\" : \"lumo\"", "\"spaceName\" : \"elsewhere\""),
                "incomplete" => saved.Split('\n')[0] + "\n{ }\n",
                // Nobody would live to see that many drawn.
                "conveyorSlotCount" or "level/starshardSlotCount" => saved.Replace($"{fault}\" : ", $"{fault}\" : 99999"),
                "level/totalFlags" => saved.Replace("\"lumo:level/starshardSlotCount", $"\"lumo:{fault}\" : 99999, \"lumo:level/starshardSlotCount"),
                _ => fault,
            });
        }
        session.Enter(VanillaStageID.prologue);
        session.Step();
        var broken = Controller;
        var dialog = broken.ui!.levelErrorLoadingDialog!;
        Assert.True(dialog.IsActiveAndEnabled);

        if (byKey)
            session.Press(restarts ? KeyCode.Return : KeyCode.Escape);
        else
            session.Click((restarts ? dialog.restartButton : dialog.exitButton)!.Object);

        if (restarts)
        {
            session.PlayUntil(() => session.HasController && Controller != broken && Controller.IsGameStarted());
            Assert.False(File.Exists(StatePath));
        }
        else
        {
            session.PlayUntilOutside();
            Assert.True(File.Exists(StatePath));
            File.Delete(StatePath);
        }
    }

    [Fact]
    public void A_level_that_another_program_holds_can_be_tried_again()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(() => session.Level.SetEnergy(777));
        Levels.SaveLevel();
        using (new FileStream(StatePath, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            session.Enter(VanillaStageID.prologue);
        session.Step();
        Assert.False(Controller.HasEngine());

        session.Press(KeyCode.Return);
        session.PlayUntil(() => session.HasController && Controller.HasEngine());

        Assert.Equal(777, session.Level.Energy);
        session.Leave();
        File.Delete(StatePath);
    }

    [Fact]
    public void A_victory_counts_though_the_level_cannot_be_deleted()
    {
        var saves = session.Main.SaveManager;
        var won = LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue);
        saves.Relock(won);
        session.EnterBattle(VanillaStageID.prologue);
        Levels.SaveLevel();

        game.Disk.IsFull = true;
        session.Do(session.Level.Clear);
        session.PlayUntilOutside();
        game.Disk.IsFull = false;

        Assert.True(saves.IsUnlocked(won));
        File.Delete(StatePath);
    }

    [Fact]
    public void Who_cannot_save_may_stay_or_leave_without()
    {
        session.Main.SaveManager.Unlock(LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue));
        session.EnterBattle(VanillaStageID.prologue);
        session.Press(KeyCode.Escape);
        game.Disk.IsFull = true;

        Leave("否");
        Assert.True(session.HasController);
        Leave("是");
        session.PlayUntilOutside();

        game.Disk.IsFull = false;
        Assert.False(File.Exists(StatePath));
    }

    [Fact]
    public void A_battle_goes_on_once_its_player_has_read_that_his_options_are_not_saved()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Press(KeyCode.Escape);
        game.Disk.StepsToFailure = 1;
        session.Click(Controller.Object.GetInChildren<View.Dialogs.Options.OptionsDialog>()!.Main.backButton!.Object);

        Answer("确认");
        session.Play(0.1f);

        Assert.False(Controller.IsGamePaused());
        session.Leave();
    }

    [Theory]
    [InlineData(nameof(Disk.Create)), InlineData(nameof(Disk.Flush)), InlineData(nameof(Disk.Move))]
    public void A_round_ends_when_it_is_saved(string fault)
    {
        EndRound();
        game.Disk.Fault = fault;

        session.PlayUntil(session.Main.Scene.HasDialog);
        session.Play(2);
        Assert.True(Controller.IsGameStarted());
        Answer("再试一次");
        session.PlayUntil(() => Controller.Phase == LevelPhase.Preparation);
        Leave();

        AssertRoundIsKept();
    }

    [Fact]
    public void Whoever_goes_on_without_a_saved_round_can_still_save_it_when_he_leaves()
    {
        EndRound();
        game.Disk.IsFull = true;
        session.PlayUntil(session.Main.Scene.HasDialog);
        Answer("再试一次");
        // A full disk gives more to tell.
        session.Main.Scene.Tell("…");
        Answer("不保存并继续");
        Answer("确认");
        session.PlayUntil(() => Controller.Phase == LevelPhase.Preparation);

        Leave("否");
        Assert.True(session.HasController);
        game.Disk.IsFull = false;
        Leave();

        AssertRoundIsKept();
    }

    [Fact]
    public void Whoever_closes_the_window_instead_of_an_answer_and_stays_is_asked_again()
    {
        EndRound();
        game.Disk.IsFull = true;
        session.PlayUntil(session.Main.Scene.HasDialog);
        // Impatient people do it twice.
        for (var i = 0; i < 2; i++)
            session.Do(() => Assert.False(session.Main.Program.Loop!.Quitting!()));
        game.Disk.IsFull = false;
        Answer("留下");
        Answer("再试一次");
        session.PlayUntil(() => Controller.Phase == LevelPhase.Preparation);
        session.Leave();
        Levels.RemoveLevelState(endless);
    }

    [Theory]
    [InlineData(null), InlineData(nameof(Disk.Create)), InlineData(nameof(Disk.Flush)), InlineData(nameof(Disk.Move))]
    public void A_battle_outlives_a_game_that_is_killed_after_a_huge_wave(string? fault)
    {
        session.EnterBattle(VanillaStageID.prologue);
        game.Disk.Fault = fault;
        if (fault is not null)
        {
            EndHugeWave();
            Assert.False(Levels.HasLevelState(VanillaStageID.prologue));
            session.PlayUntil(session.Main.Scene.HasDialog);
            // Nobody fights on behind what he has to read.
            Assert.True(Controller.IsGamePaused());
            Answer("确认");
            session.Press(KeyCode.Space);
        }
        session.Do(() => session.Level.SetEnergy(777));
        EndHugeWave();
        Assert.True(Levels.HasLevelState(VanillaStageID.prologue));
        // Whatever comes after that is never saved.
        session.Do(() => session.Level.SetEnergy(0));

        session.Enter(VanillaStageID.prologue);
        session.Step();
        Assert.Equal(777, session.Level.Energy);
        session.Leave();
        File.Delete(StatePath);
    }

    [Fact]
    public void A_boss_comes_in_without_a_pause_and_then_waits_for_whoever_reads()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(() => session.Level.SetPauseDisabled(true));
        session.Press(KeyCode.Space);
        session.Main.Scene.Tell("…");
        session.Play(0.2f);
        Assert.False(Controller.IsGamePaused());

        session.Do(() => session.Level.SetPauseDisabled(false));
        session.Play(0.1f);
        Assert.True(Controller.IsGamePaused());

        Answer("确认");
        session.Leave();
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void Nothing_is_left_of_a_night_that_ends_while_it_is_written(bool isWon)
    {
        session.EnterBattle(VanillaStageID.prologue);
        EndHugeWave();

        session.Do(() =>
        {
            if (isWon)
                session.Level.Clear();
            else
                session.Level.GameOver(GameOverTypes.INSTANT, null, null);
        });

        Assert.False(Levels.HasLevelState(VanillaStageID.prologue));
        session.Leave();
    }

    /// <summary>It is written while the battle goes on.</summary>
    [Fact]
    public void What_was_taken_of_a_battle_changes_no_more()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(() => session.Level.Spawn(VanillaEnemyID.zombie, session.Level.GetEntityGridPosition(5, 2), null));
        session.Play(1);
        var taken = Controller.SaveGame();
        var text = SerializeHelper.ToBson(taken);

        session.Play(3);

        Assert.Equal(text, SerializeHelper.ToBson(taken));
        session.Leave();
    }

    private void EndHugeWave()
    {
        session.Do(() =>
        {
            session.Level.CurrentWave = session.Level.GetWavesPerFlag();
            session.Level.WaveState = WaveStageBehaviour.STATE_STARTED;
            WaveStageBehaviour.SetWaveTimer(session.Level, new FrameTimer(1));
        });
        var flag = session.Level.CurrentFlag;
        session.PlayUntil(() => session.Level.CurrentFlag > flag);
    }

    private void EndRound()
    {
        session.ClearMap(VanillaMapID.halloween);
        session.Enter(endless);
        session.PlayUntil(() => Controller.ChooseBlueprintsInteractable);
        session.Do(Controller.StartGame);
        session.Level.CurrentFlag = 2;
        session.Level.WaveState = VanillaLevelStates.STATE_AFTER_FINAL_WAVE;
        EndlessStageBehaviour.GetOrCreateRoundTimer(session.Level).ResetTime(10);
    }

    private void AssertRoundIsKept()
    {
        session.PlayUntilOutside();
        session.Enter(endless);
        Assert.Equal(2, session.Level.CurrentFlag);
        session.Leave();
        Levels.RemoveLevelState(endless);
    }

    private void Leave(string? withoutSaving = null)
    {
        if (!Controller.Dialogs.IsOptionsDialogOpen())
            session.Do(Controller.Dialogs.ShowOptionsDialog);
        session.Step();
        session.Click(Controller.Object.GetInChildren<View.Dialogs.Options.OptionsDialog>(true)!.Main.leaveLevelButton!.Object);
        Answer("是");
        if (withoutSaving is not null)
            Answer(withoutSaving);
    }

    private void Answer(string text)
    {
        session.PlayUntil(session.Main.Scene.HasDialog);
        // A question in the midst of a battle takes no answer before it can be read.
        session.Play(0.7f);
        session.Click(session.Main.Scene.ui.dialog.Object.GetAllInChildren<Label>().First(label => label.Text == text).Object.GetInParents<Button>()!.Object);
    }
}
