using System.Runtime.CompilerServices;
using Lumo.Engine.Buffs;
using Lumo.Logic.Input;
using Lumo.Logic.Options;
using Lumo.Logic.Saves;
using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.Sponsors;
using Lumo.Vanilla.GameContent.Buffs.Levels;
using Lumo.Vanilla.GameContent.Contraptions.Chapter2;
using Lumo.Vanilla.GameContent.Pickups;
using Lumo.Vanilla.Pickups;
using Lumo.Vanilla.Properties;
using Lumo.View.Blueprints;
using Lumo.View.Levels;

namespace Lumo.Application.Tests;

/// <summary>Levels as players meet them: everything goes through the mouse, the keys and the screen.</summary>
[Collection(nameof(RunningGame))]
public class LevelTests(RunningGame game)
{
    private readonly LevelSession session = game.Session;

    private LevelController Controller => session.Controller;

    [Fact]
    public void A_card_and_a_cell_make_a_contraption()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var energy = session.Level.Energy;

        session.Plant(SlotOf(VanillaContraptionID.furnace), column: 1, lane: 2);

        var furnace = Assert.Single(session.Level.FindEntities(VanillaContraptionID.furnace));
        Assert.Equal((1, 2), (furnace.GetColumn(), furnace.GetLane()));
        Assert.NotNull(Controller.GetEntityController(furnace)?.Model);
        Assert.Equal(energy - furnace.GetCost(), session.Level.Energy);
    }

    [Fact]
    public void Thirty_frames_a_second_are_enough_though_they_are_never_even()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var start = session.Level.GetLevelTime();
        for (var i = 0; i < 150; i++)
        {
            session.Step(0.030f);
            session.Step(0.037f);
        }
        Assert.InRange(session.Level.GetLevelTime() - start, 299, 302);
    }

    [Fact]
    public void A_held_card_is_crossed_out_where_it_cannot_stand()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Plant(SlotOf(VanillaContraptionID.furnace), column: 1, lane: 2);
        session.Level.SetEnergy(500);
        session.ClickCard(SlotOf(VanillaContraptionID.dispenser));
        Assert.True(IsCrossedOut(1, 2));
        Assert.False(IsCrossedOut(3, 2));

        bool IsCrossedOut(int column, int lane)
        {
            session.Main.InputManager.Devices.MoveMouse(session.OnScreen(session.Level.GetEntityGridPosition(column, lane)));
            session.Play(0.1f);
            return Controller.ui!.heldItem!.refusedObj!.Active;
        }
    }

    [Fact]
    public void A_balloon_is_seen_through_the_cards_that_it_floats_behind()
    {
        session.EnterBattle(VanillaStageID.prologue, VanillaAreaID.ship);
        var cards = ((LevelUIBlueprints)Controller.GetUI().Blueprints).Object.Get<WidgetGroup>()!;
        var balloon = session.Level.Spawn(VanillaEnemyID.lockedChestBalloon, session.Level.GetEntityGridPosition(2, 0), null)!;
        session.Play(3);
        Assert.Equal(0.5f, cards.Opacity);

        balloon.Remove();
        session.Play(1);
        Assert.Equal(1, cards.Opacity);
    }

    [Fact]
    public void A_hand_takes_a_tool_puts_it_down_and_uses_it()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Plant(SlotOf(VanillaContraptionID.furnace), column: 1, lane: 2);
        var furnace = Assert.Single(session.Level.FindEntities(VanillaContraptionID.furnace));

        session.Press(KeyCode.Q);
        Assert.True(session.Level.IsHoldingPickaxe());
        session.Click(session.OnScreen(furnace.GetCenter()), MouseButtons.RIGHT);
        Assert.False(session.Level.IsHoldingItem());
        Assert.True(furnace.ExistsAndAlive());

        session.Press(KeyCode.Q);
        session.Press(KeyCode.Q);
        Assert.False(session.Level.IsHoldingItem());

        session.Press(KeyCode.Q);
        session.Click(session.OnScreen(furnace.GetCenter()));
        Assert.False(session.Level.IsHoldingItem());
        Assert.False(furnace.ExistsAndAlive());
    }

    [Fact]
    public void Whoever_stands_on_a_long_leg_is_touched_where_he_looks_out()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var pistenser = session.Level.Spawn(VanillaContraptionID.pistenser, session.Level.GetEntityGridPosition(3, 2), null)!;
        session.Level.Spawn(VanillaEnemyID.ghast, session.Level.GetEntityGridPosition(7, 2), null);
        session.Play(3);
        var height = Pistenser.GetExtend(pistenser);
        Assert.InRange(height, 80, 160);

        session.Press(KeyCode.Q);
        session.Click(session.OnScreen(pistenser.Position + Vector3.Up * (height + 40)));
        Assert.False(pistenser.ExistsAndAlive());
    }

    [Theory]
    [InlineData(0, true, false), InlineData(1, false, true)]
    public void Between_two_rounds_a_level_can_begin_anew_but_not_grow_easier(int flag, bool hasDifficulty, bool hasRestart)
    {
        session.Enter(VanillaStageID.prologue);
        Assert.False(Controller.IsGameStarted());
        session.Level.CurrentFlag = flag;
        session.Do(Controller.Dialogs.ShowOptionsDialog);

        var page = Controller.Object.GetInChildren<View.Dialogs.Options.OptionsDialog>(true)!.Main;
        Assert.Equal((hasDifficulty, hasRestart), (page.diffcultyButton!.Object.Active, page.restartButton!.Object.Active));
    }

    [Fact]
    public void A_click_collects_energy()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var energy = session.Level.Energy;
        var redstone = session.Level.Spawn(VanillaPickupID.redstone, session.Level.GetEntityGridPosition(4, 2), null)!;
        session.Play(1);

        session.Click(session.OnScreen(redstone.GetCenter()));
        session.Play(2);

        Assert.Equal(energy + 25, session.Level.Energy);
    }

    [Fact]
    public void A_finger_that_collects_energy_plants_nothing_beneath_it()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var place = session.Level.GetEntityGridPosition(4, 2);
        var redstone = session.Level.Spawn(VanillaPickupID.redstone, place, null)!;
        session.ClickCard(SlotOf(VanillaContraptionID.furnace));
        session.Play(1);

        session.Tap(session.OnScreen(redstone.GetCenter()));
        Assert.True(redstone.IsCollected());
        Assert.True(session.Level.IsHoldingItem());
        Assert.False(session.Level.EntityExists(VanillaContraptionID.furnace));

        session.Play(1);
        session.Tap(session.OnScreen(place));
        Assert.True(session.Level.EntityExists(VanillaContraptionID.furnace));
    }

    [Fact]
    public void What_is_held_follows_the_finger_that_drags_it_and_not_one_that_rests()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.ClickCard(SlotOf(VanillaContraptionID.furnace));
        var input = session.Main.InputManager.Devices;
        input.PressTouch(0, Vector2.Zero);
        session.Step();
        var place = session.OnScreen(session.Level.GetEntityGridPosition(4, 2));
        var aboveLawn = place with { Y = 560 };
        input.PressTouch(1, aboveLawn);
        foreach (var pixel in new[] { aboveLawn, place })
        {
            input.MoveTouch(1, pixel);
            session.Step();
            session.Step();
            var held = Controller.ui!.GetHeldItemModel()!.Object.Position;
            Assert.InRange(Vector2.Distance(held.XY, Controller.GetCamera()!.ScreenToWorldPoint(pixel).XY), 0, 1);
        }

        input.ReleaseTouch(1, place);
        input.ReleaseTouch(0, Vector2.Zero);
        session.Step();
    }

    [Fact]
    public void A_finger_that_the_system_takes_away_plants_nothing()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.ClickCard(SlotOf(VanillaContraptionID.furnace));
        var place = session.OnScreen(session.Level.GetEntityGridPosition(4, 2));

        session.Main.InputManager.Devices.PressTouch(0, place);
        session.Step();
        session.Main.InputManager.Devices.ReleaseTouch(0, place, isCanceled: true);
        session.Step();

        Assert.True(session.Level.IsHoldingItem());
        Assert.False(session.Level.EntityExists(VanillaContraptionID.furnace));
    }

    [Fact]
    public void Space_pauses_the_battle_and_lets_it_go_on()
    {
        session.EnterBattle(VanillaStageID.prologue);

        var music = session.Main.MusicManager;
        Assert.Equal((session.Level.GetMusicID(), false), (music.GetCurrentMusicID(), music.IsPaused));

        session.Press(KeyCode.Space);
        var time = session.Level.GetLevelTime();
        session.Play(1);
        Assert.Equal((true, true, time), (Controller.IsGamePaused(), music.IsPaused, session.Level.GetLevelTime()));

        session.Press(KeyCode.Space);
        session.Play(1);
        Assert.Equal((false, false, true), (Controller.IsGamePaused(), music.IsPaused, session.Level.GetLevelTime() > time + 25));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_battle_waits_for_whoever_looks_elsewhere_if_he_wants_that(bool wants)
    {
        var before = Global.Options.GetPauseOnFocusLost();
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(() => Global.Options.SetPauseOnFocusLost(wants));

        session.Main.InputManager.Devices.ChangeFocus(false);
        session.Step();
        session.Main.InputManager.Devices.ChangeFocus(true);
        session.Step();

        Assert.Equal(wants, Controller.IsGamePaused());
        session.Do(() => Global.Options.SetPauseOnFocusLost(before));
        session.Main.LevelManager.RemoveLevelState(VanillaStageID.prologue);
    }

    [Fact]
    public void The_scenery_takes_part()
    {
        session.EnterBattle(VanillaStageID.prologue, VanillaAreaID.ship);
        var scenery = Controller.Scenery.GetAreaModel()!.Object;

        Controller.Scenery.GetAreaModelInterface().SetModelProperty("Broken", true);
        session.Play(0.1f);
        Assert.Equal((false, true), (scenery.Find("whole")!.IsActive, scenery.Find("rest")!.IsActive));

        session.EnterBattle(VanillaStageID.prologue, VanillaAreaID.dream);
        scenery = Controller.Scenery.GetAreaModel()!.Object;
        session.Level.SetAreaModelPreset("nightmare");
        Assert.Equal((false, true), (scenery.Find("day")!.IsActive, scenery.Find("night")!.IsActive));
    }

    [Fact]
    public void A_lost_level_can_be_tried_again()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Plant(SlotOf(VanillaContraptionID.furnace), column: 1, lane: 2);
        var lost = Controller;

        var killer = session.Level.Spawn(VanillaEnemyID.zombie, session.Level.GetEntityGridPosition(0, 2), null)!;
        session.Press(KeyCode.Q);
        Assert.NotNull(lost.ui!.GetHeldItemModel());
        session.Level.GameOver(GameOverTypes.ENEMY, killer, null);
        session.Step();
        Assert.Null(lost.ui.GetHeldItemModel());
        session.PlayUntil(() => lost.ui!.gameOverDialogObj!.Active);
        Assert.Equal(0, lost.GetEntityController(killer)!.GetTint().A);
        Assert.Contains(session.Main.ResourceManager.GetEntityDeathMessage(VanillaEnemyID.zombie), lost.ui.gameOverDialog!.messageText!.Text);
        session.Click(lost.ui!.gameOverDialog!.retryButton!.Object);
        session.PlayUntil(() => session.HasController && Controller != lost && Controller.IsGameStarted());

        Assert.Empty(session.Level.FindEntities(VanillaContraptionID.furnace));
    }

    [Theory]
    [InlineData("lost", false), InlineData("interrupted", true), InlineData("interrupted", false), InlineData("paused", true)]
    public void Whoever_does_not_go_on_leaves_or_begins_anew(string state, bool beginsAnew)
    {
        // Who leaves goes to the map, which asks nothing.
        session.Main.SaveManager.Unlock(LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue));
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(() => session.Level.SetEnergy(777));
        Button button;
        if (state == "lost")
        {
            session.Do(() => session.Level.GameOver(GameOverTypes.INSTANT, null, null));
            button = Controller.ui!.gameOverDialog!.backButton!;
        }
        else if (state == "interrupted")
        {
            session.Main.LevelManager.SaveLevel();
            session.Enter(VanillaStageID.prologue);
            var dialog = Controller.ui!.levelLoadedDialog!;
            button = (beginsAnew ? dialog.restartButton : dialog.exitButton)!;
        }
        else
        {
            session.Press(KeyCode.Escape);
            button = Controller.ui!.OptionsDialog.Main.restartButton!.Button;
        }
        session.Step();
        var before = Controller;

        session.Click(button.Object);

        if (beginsAnew)
        {
            session.PlayUntil(session.Main.Scene.HasDialog);
            session.Play(0.7f);
            session.Press(KeyCode.Return);
            session.PlayUntil(() => session.HasController && Controller != before && Controller.IsGameStarted());
            Assert.NotEqual(777, session.Level.Energy);
        }
        else
        {
            session.PlayUntilOutside();
            Assert.Equal(state == "interrupted", session.Main.LevelManager.HasLevelState(VanillaStageID.prologue));
        }
        session.Main.LevelManager.RemoveLevelState(VanillaStageID.prologue);
    }

    [Theory]
    [InlineData(GameOverTypes.ENEMY)]
    [InlineData(GameOverTypes.NO_ENEMY)]
    public void Nobody_is_said_to_be_in_the_house_who_is_not(int type)
    {
        session.EnterBattle(VanillaStageID.prologue);

        session.Level.GameOver(type, null, null);
        session.PlayUntil(() => Controller.ui!.gameOverDialogObj!.Active);

        Assert.Equal((type == GameOverTypes.ENEMY, type == GameOverTypes.NO_ENEMY),
            (Controller.ui!.enemyInsideObj!.IsActive, Controller.ui.nobodyInsideObj!.IsActive));
    }

    [Fact]
    public void A_level_that_was_left_goes_on_where_it_was()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Plant(SlotOf(VanillaContraptionID.furnace), column: 1, lane: 2);
        session.Play(1);
        // The world stands on its head.
        session.Level.SetCameraRotation(180);
        var before = SerializeHelper.ToBson(session.Level.ToSerializable());
        session.Main.LevelManager.SaveLevel();

        session.Enter(VanillaStageID.prologue);

        Assert.Equal(before, SerializeHelper.ToBson(session.Level.ToSerializable()));
        Assert.Equal(180, Controller.CameraRig.levelCamera!.GetRotation(), 0.1f);
        Assert.True(Controller.IsGamePaused());
        session.Step();
        session.Click(Controller.ui!.levelLoadedDialog!.resumeButton!.Object);
        session.Play(1);
        Assert.True(Controller.IsGameRunning());
        Assert.NotNull(Controller.GetEntityController(Assert.Single(session.Level.FindEntities(VanillaContraptionID.furnace)))?.Model);
        session.Main.LevelManager.RemoveLevelState(VanillaStageID.prologue);
    }

    [Fact]
    public void Whoever_comes_back_to_a_scene_of_the_story_still_only_watches()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(() => session.Level.SetUIAndInputDisabled(true));
        session.Main.LevelManager.SaveLevel();

        session.Enter(VanillaStageID.prologue);

        Assert.True(Controller.IsInputDisabled());
        session.Main.LevelManager.RemoveLevelState(VanillaStageID.prologue);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void A_lesson_that_is_over_is_kept_no_longer_but_a_round_is(int flag, bool isKept)
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Level.CurrentFlag = flag;
        session.Main.LevelManager.SaveLevel();

        session.Do(session.Level.StopLevel);

        Assert.Equal(isKept, session.Main.LevelManager.HasLevelState(VanillaStageID.prologue));
        session.Main.LevelManager.RemoveLevelState(VanillaStageID.prologue);
    }

    [Fact]
    public void Names_of_sponsors_change_no_battle()
    {
        session.Main.SponsorManager.SetCurrentSponsorInfos(new()
        {
            sponsors = [new() { name = "Ann", plans = [new() { rankType = SponsorPlans.Furnace.TYPE, rank = SponsorPlans.Furnace.FURNACE }] }],
        });
        session.EnterBattle(VanillaStageID.prologue);
        session.Main.LevelManager.SaveLevel();

        Assert.Equal(PlantFurnace(false), PlantFurnace(true));
        session.Main.LevelManager.RemoveLevelState(VanillaStageID.prologue);

        // What the level's chance has come to.
        string PlantFurnace(bool showsNames)
        {
            session.Do(() => session.Main.OptionsManager.SetOptionBool(LogicOptionItemID.showSponsorNames, showsNames));
            session.Enter(VanillaStageID.prologue);
            session.Step();
            session.Click(Controller.ui!.levelLoadedDialog!.resumeButton!.Object);
            session.Play(0.5f);
            session.Plant(SlotOf(VanillaContraptionID.furnace), column: 1, lane: 2);
            Assert.Single(session.Level.FindEntities(VanillaContraptionID.furnace));
            Assert.Equal(showsNames, session.Level.FindEntities(VanillaEffectID.floatingText).Length > 0);
            return SerializeHelper.ToBson(session.Level.ToSerializable().entityRandom!);
        }
    }

    [Fact]
    public void Chosen_blueprints_come_into_the_battle_in_their_order()
    {
        session.ClearMap(VanillaMapID.halloween);
        session.Enter(new NamespaceID("lumo", "halloween_1"), VanillaAreaID.halloween);
        List<NamespaceID?> offered = [];
        session.Main.AlmanacManager.GetOrderedContraptionsByAlmanac(session.Main.SaveManager.GetUnlockedContraptions(), offered);
        int[] cards = [.. Enumerable.Range(0, offered.Count).Where(i => offered[i] is not null).Take(7)];
        var choosing = Controller.ui!.BlueprintChoose;
        session.PlayUntil(() => choosing.blueprintChoosePanel!.GetItem(cards[0]) is not null);
        // The panel glides into the screen.
        session.Play(3);

        // Quick players click on what lies under cards that still fly.
        foreach (var card in cards.Reverse())
            session.Click(choosing.blueprintChoosePanel!.GetItem(card)!.Object);
        session.Play(1);
        // There was no place for the seventh, and the first goes back.
        session.Click(choosing.GetChosenBlueprintAt(0)!.Object);
        session.Click(choosing.blueprintChoosePanel!.GetItem(cards[0])!.Object);
        session.Play(1);
        session.Click(choosing.blueprintChoosePanel!.startButton!.Object);
        session.PlayUntil(Controller.IsGameStarted);

        Assert.Equal(cards.Take(6).Reverse().Select(card => offered[card]),
            session.Level.GetAllSeedPacks().OfType<SeedPack>().Select(pack => pack.GetDefinitionID()));
    }

    [Theory, InlineData(false, false), InlineData(true, false), InlineData(false, true)]
    public void A_double_click_that_ends_a_pause_neither_plants_nor_strikes(bool byFinger, bool withFist)
    {
        Action<SceneObject> click = byFinger ? session.Tap : session.Click;
        if (withFist)
        {
            EnterWithFist(VanillaAreaID.day);
        }
        else
        {
            session.EnterBattle(VanillaStageID.prologue);
            session.ClickCard(SlotOf(VanillaContraptionID.furnace));
        }
        session.Press(KeyCode.Space);
        var resume = Controller.ui!.pauseDialog!.resumeButton!.Object;
        click(resume);
        click(resume);
        Assert.False(Controller.IsGamePaused());
        Assert.True(session.Level.IsHoldingItem());

        session.Play(0.5f);
        click(resume);
        Assert.False(session.Level.IsHoldingItem());
    }

    [Fact]
    public void A_double_click_answers_one_warning_only()
    {
        session.ClearMap(VanillaMapID.halloween);
        session.Enter(new NamespaceID("lumo", "halloween_1"), VanillaAreaID.halloween);
        session.PlayUntil(() => Controller.ChooseBlueprintsInteractable);
        session.Play(3);
        var dialog = session.Main.Scene.ui.dialog;
        session.Click(Controller.ui!.BlueprintChoose.blueprintChoosePanel!.startButton!.Object);
        session.Play(1);
        var first = dialog.desc!.Text;

        session.Click(FindAnswer("是"));
        session.Click(FindAnswer("是"));
        Assert.True(session.Main.Scene.HasDialog());
        Assert.NotEqual(first, dialog.desc.Text);

        session.Play(1);
        session.Click(FindAnswer("否"));
        Assert.False(session.Main.Scene.HasDialog());
        session.Leave();

        SceneObject FindAnswer(string text) => dialog.Object.GetAllInChildren<Label>().First(label => label.Text == text).Object.GetInParents<Button>()!.Object;
    }

    [Fact]
    public void Whoever_looks_at_the_keys_is_still_paused_afterwards()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Press(KeyCode.Escape);
        session.Do(session.Main.Scene.ShowKeybinding);
        session.Step();

        session.Press(KeyCode.Space);
        Assert.True(Controller.IsGamePaused());

        session.Press(KeyCode.Escape);
        Assert.False(session.Main.Scene.keybinding.Object.IsActive);
        Assert.True(Controller.IsGamePaused());
        session.Press(KeyCode.Space);
        Assert.False(Controller.IsGamePaused());
    }

    [Fact]
    public void A_click_takes_a_blueprint_from_the_lawn()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var blueprint = DropBlueprint();

        session.Click(session.OnScreen(blueprint.GetCenter()));
        Assert.True(session.Level.IsHoldingEntity(blueprint));
        session.ClickCell(3, 1);

        var dispenser = Assert.Single(session.Level.FindEntities(VanillaContraptionID.dispenser));
        Assert.Equal((3, 1), (dispenser.GetColumn(), dispenser.GetLane()));
        Assert.False(blueprint.Exists());
    }

    [Fact]
    public void A_tap_only_takes_a_blueprint_that_was_put_away_in_the_middle_of_a_drag()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var blueprint = DropBlueprint();
        var place = session.OnScreen(blueprint.GetCenter());
        var input = session.Main.InputManager.Devices;
        input.PressTouch(0, place);
        session.Step();
        input.MoveTouch(0, place + new Vector2(-200, 0));
        session.Step();
        input.ReleaseTouch(0, place, isCanceled: true);
        session.Step();
        session.Press(KeyCode.Q);
        Assert.False(session.Level.IsHoldingItem());

        session.Tap(place);

        Assert.True(session.Level.IsHoldingEntity(blueprint));
        Assert.False(session.Level.EntityExists(VanillaContraptionID.dispenser));
    }

    [Fact]
    public void A_finger_plants_beside_a_blueprint_on_the_lawn()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var blueprint = DropBlueprint();
        session.ClickCard(SlotOf(VanillaContraptionID.furnace));
        session.Tap(session.OnScreen(session.Level.GetEntityGridPosition(blueprint.GetColumn() - 1, blueprint.GetLane())));
        Assert.True(session.Level.EntityExists(VanillaContraptionID.furnace));
    }

    [Theory]
    [InlineData("blueprint_lock"), InlineData("slenderman_mind_swap")]
    public void Cards_show_what_was_done_to_them(string buff)
    {
        session.EnterBattle(VanillaStageID.prologue);
        var pack = session.Level.GetSeedPackAt(0)!;
        pack.AddBuff(new NamespaceID("lumo", buff));

        var mark = Assert.Single(pack.GetModelInsertions());
        Assert.NotNull(Controller.BlueprintController.GetClassicBlueprintController(0)!.GetModel()!.GetChildModel(mark.key));
    }

    [Fact]
    public void A_click_anywhere_leads_back_from_the_lawn()
    {
        session.ClearMap(VanillaMapID.halloween);
        session.Enter(new NamespaceID("lumo", "halloween_1"), VanillaAreaID.halloween);
        session.Level.CurrentFlag = 1;
        session.PlayUntil(() => Controller.ChooseBlueprintsInteractable);
        session.Play(3);
        var choosing = Controller.ui!.BlueprintChoose;

        session.Click(choosing.blueprintChoosePanel!.viewLawnButton!.Object);
        session.PlayUntil(() => choosing.viewLawnReturnBlocker!.Active);
        session.Click(new Vector2(900, 300));

        session.PlayUntil(() => Controller.ChooseBlueprintsInteractable);
    }

    [Fact]
    public void Stories_can_be_answered_after_a_victory()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Do(session.Level.Clear);
        session.Do(() => Controller.Talks.StartTalk(new NamespaceID("lumo", "seventh_slot"), 0, 0, null));
        var talk = Controller.Talks.talkController!;
        session.PlayUntil(() => talk.ui.skipButton.Object.IsActive);

        session.Click(talk.ui.skipButton.Object);

        Assert.False(talk.IsTalking);
        session.PlayUntilOutside();
    }

    [Fact]
    public void Who_is_asked_for_money_sees_what_he_has()
    {
        var scene = session.Main.Scene;
        var stage = new NamespaceID("lumo", VanillaStageNames.halloween6);
        session.Do(() =>
        {
            // Told only to whoever is there for the first time, and lacks what is sold.
            session.Main.SaveManager.Relock(LogicUnlockID.GetLevelClearUnlock(stage));
            session.Main.SaveManager.Relock(VanillaUnlockID.blueprintSlot1);
            Global.Saves.SetMoney(1000);
            Global.Options.SetSkipAllTalks(false);
        });
        try
        {
            session.Enter(stage);
            session.PlayUntil(() =>
            {
                session.Click(new Vector2(640, 200));
                return scene.HasDialog();
            });

            var panel = ((LevelUI)Controller.GetUI()).GetUIPreset().moneyPanel!;
            var place = panel.Object.Get<Box>()!;
            Assert.Equal("1,000", panel.moneyText!.Text);
            Assert.Equal(1, place.Opacity);
            var camera = place.Canvas!.EventCamera!;
            Assert.True(camera.View.Pixels.Contains(camera.WorldToScreenPoint(new(place.SceneArea.Center, 0))));
            session.Play(0.7f);
            session.Click(scene.ui.dialog.Object.GetAllInChildren<Label>().First(static label => label.Text == "否").Object.GetInParents<Button>()!.Object);
        }
        finally
        {
            session.Do(() => Global.Options.SetSkipAllTalks(true));
            session.Leave();
        }
    }

    [Fact]
    public void A_talk_in_the_middle_of_a_battle_leaves_the_hand_empty()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var hasEnded = false;
        session.ClickCard(0);
        Assert.True(session.Level.IsHoldingItem());

        session.Do(() => session.Level.StartTalk(VanillaTalkID.palace11Boss, 0, 0, () => hasEnded = true));
        session.Press(KeyCode.Alpha1);
        Assert.False(session.Level.IsHoldingItem());

        var skip = Controller.Talks.talkController!.ui.skipButton.Object;
        session.PlayUntil(() => skip.IsActive);
        session.Click(skip);
        session.PlayUntil(() => hasEnded);
        session.Press(KeyCode.Alpha1);
        Assert.True(session.Level.IsHoldingItem());
    }

    [Fact]
    public void A_click_meant_for_the_lawn_answers_no_question()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var answers = new List<int>();
        session.Do(() => session.Level.ShowDialog("勒索弹窗", "钱，还是命？", ["支付"], answers.Add));
        session.Step();
        var answer = session.Main.Scene.ui.dialog.Object.GetAllInChildren<Button>().First(static button => button.Object.IsActive).Object;

        session.Click(answer);
        Assert.Empty(answers);

        session.Play(1);
        session.Click(answer);
        Assert.Equal([0], answers);
    }

    [Fact]
    public void Whoever_tries_again_hears_the_whole_story()
    {
        session.Main.SaveManager.Relock(LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue));
        session.Do(() => Global.Options.SetSkipAllTalks(false));
        try
        {
            session.Enter(VanillaStageID.prologue);
            var first = Controller;
            session.Do(() => first.RestartLevel());
            session.PlayUntil(() => session.HasController && Controller != first && Controller.Talks.talkController!.ui.skipButton.Object.IsActive);

            var sentences = session.Main.ResourceManager.GetTalkSection(new NamespaceID("lumo", "tutorial"), 0)!.sentences;
            Assert.Contains(sentences[0].text, Controller.Talks.talkController!.ui.speechBubble.text.Text);
        }
        finally
        {
            session.Do(() => Global.Options.SetSkipAllTalks(true));
            session.Leave();
        }
    }

    [Fact]
    public void Whoever_has_won_hears_the_story_no_more()
    {
        session.Main.SaveManager.Unlock(LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue));
        session.Do(() => Global.Options.SetSkipAllTalks(false));
        try
        {
            session.Enter(VanillaStageID.prologue);
            session.PlayUntil(() => Controller.IsGameStarted() || Controller.Talks.talkController!.IsTalking);
            Assert.False(Controller.Talks.talkController!.IsTalking);
        }
        finally
        {
            session.Do(() => Global.Options.SetSkipAllTalks(true));
            session.Leave();
        }
    }

    [Theory]
    [InlineData(false, "entity.blueprint_pickup")]
    [InlineData(true, "entity.money_chest")]
    public void Whoever_picks_up_the_reward_has_won(bool hasWonBefore, string figure)
    {
        var saves = session.Main.SaveManager;
        var won = LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue);
        var unread = LogicUnlockID.GetUnreadNoteUnlock(VanillaNoteID.prologue);
        saves.Relock(unread);
        if (hasWonBefore)
            saves.Unlock(won);
        else
            saves.Relock(won);
        session.EnterBattle(VanillaStageID.prologue);
        var difficulty = session.Level.Difficulty;
        saves.RemoveLevelDifficultyRecord(VanillaStageID.prologue, difficulty);
        Entity reward = null!;
        session.Do(() => reward = ClearPickup.Produce(session.Level, session.Level.GetEntityGridPosition(4, 2), null)!);
        session.Play(1);
        Assert.Equal(figure, Controller.GetEntityController(reward)!.Model!.GetID()!.Path);

        session.Click(session.OnScreen(reward.GetCenter()));

        Assert.True(session.Level.IsCleared);
        // The carts are worth money too, and all of it is on the disk before they turn into it.
        var money = saves.GetMoney();
        session.Do(() => saves.LoadUserData(saves.GetCurrentUserIndex()));
        Assert.Equal(money, saves.GetMoney());
        session.PlayUntilOutside();
        Assert.Equal(money, saves.GetMoney());
        Assert.True(saves.IsUnlocked(won));
        Assert.Equal(!hasWonBefore, saves.IsUnlocked(unread));
        Assert.Equal(difficulty, saves.GetLevelDifficulty(VanillaStageID.prologue));
        saves.Relock(unread);
    }

    [Theory]
    [InlineData("day")]
    [InlineData("halloween")]
    [InlineData("dream")]
    [InlineData("castle")]
    [InlineData("mausoleum")]
    [InlineData("ship")]
    [InlineData("palace")]
    public void Every_cell_is_touched_where_things_stand_on_it(string area)
    {
        session.Enter(VanillaStageID.prologue, VanillaAreaID.Get(area));
        session.Step();
        foreach (var cell in Controller.Grids.gridLayout!.GetGrids().Where(cell => session.Level.GetGrid(cell.Column, cell.Lane) is not null))
        {
            var place = Controller.LawnToTrans(session.Level.GetEntityGridPosition(cell.Column, cell.Lane)).XY;
            var touched = Controller.Grids.gridLayout.GetGrids()
                .Where(other => other.Object.Get<SceneCollider>()!.Touches(place)).Select(other => (other.Column, other.Lane));
            Assert.Equal([(cell.Column, cell.Lane)], touched);
        }
    }

    [Fact]
    public void A_waiting_cart_leaves_the_edge_of_the_first_column_to_cards()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.ClickCard(SlotOf(VanillaContraptionID.furnace));
        session.Click(session.OnScreen(session.Level.GetEntityGridPosition(0, 2) with { X = session.Level.GetGridLeftX() + 2 }));
        Assert.True(session.Level.EntityExists(VanillaContraptionID.furnace));
    }

    // Where lanes are low, a cell reaches into the lane above it, and the last one over the edge of the lawn.
    [Theory, InlineData(3, 0.39f), InlineData(5, -0.39f)]
    public void A_punch_hits_the_lane_of_the_cell_where_it_begins(int lane, float height)
    {
        EnterWithFist(VanillaAreaID.dream);
        var cell = Controller.Grids.gridLayout!.GetGrid(lane, 4)!.Object;
        var edge = Controller.GetCamera()!.WorldToScreenPoint(cell.Position + new Vector3(0, height, 0));
        session.Main.InputManager.Devices.MoveMouse(edge);
        session.Step();
        session.Main.InputManager.Devices.PressButton(0);
        session.Step();
        session.Main.InputManager.Devices.MoveMouse(edge + new Vector2(200, 0));
        session.Step();
        session.Main.InputManager.Devices.ReleaseButton(0);
        session.Step();
        Assert.Equal(lane, Assert.Single(session.Level.FindEntities(VanillaEffectID.combatPunch)).GetLane());
    }

    [Fact]
    public void Nothing_holds_on_to_a_level_that_was_left()
    {
        var left = PlayAndLeave();
        session.Play(0.1f);
        GC.Collect();
        Assert.False(left.IsAlive);
    }

    // Nothing here may stay on the stack.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference PlayAndLeave()
    {
        session.EnterBattle(VanillaStageID.prologue);
        session.Play(1);
        var level = new WeakReference(session.Level);
        session.Leave();
        return level;
    }

    private void EnterWithFist(NamespaceID area)
    {
        session.ClearMap(VanillaMapID.halloween);
        session.EnterBattle(VanillaStageID.prologue, area);
        session.Do(() =>
        {
            session.Level.SetStarshardCount(1);
            session.Level.AddBuff<SorcerersScrollStarshardBuff>();
            session.Level.SetHeldItem(VanillaHeldTypes.combat, 0);
        });
    }

    private Entity DropBlueprint()
    {
        var param = new SpawnParams();
        param.SetProperty(VanillaPickupProps.CONTENT_ID, VanillaContraptionID.dispenser);
        var blueprint = session.Level.Spawn(VanillaPickupID.blueprintPickup, session.Level.GetEntityGridPosition(5, 2), null, param)!;
        session.Play(0.5f);
        return blueprint;
    }

    private int SlotOf(NamespaceID blueprint) => Array.FindIndex(session.Level.GetAllSeedPacks(), pack => pack?.GetDefinitionID() == blueprint);
}
