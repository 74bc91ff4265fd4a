/*
 * Drives the level screen as a player would: cards in slots and on the belt, the start call,
 * artifacts, dialogs, the hint arrow and the choosing of blueprints. MakeLevel gives a test a
 * screen that has already settled, and AddCards fills its classic slots. Events are written into
 * heard as text, and the whole list is compared, so a missing, doubled or misplaced event fails.
 * Two clocks matter: UpdateFrame on the preset moves the level's own time, while Step on the view
 * runs the scene around it.
 */
using Lumo.Logic.Input;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Blueprints;
using Lumo.View.Choosing;
using Lumo.View.Levels;

namespace Lumo.View.Tests.Levels;

[Collection(nameof(GameContent))]
public sealed class LevelUITests(GameContent game)
{
    /// <summary>
    /// xUnit makes a new instance for each case, so this starts empty and cases don't hear each
    /// other.
    /// </summary>
    private readonly List<string> heard = [];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Cards_tell_what_pointers_do_to_them(bool isMobile)
    {
        var view = MakeLevel(isMobile);
        var preset = view.It.GetUIPreset();
        preset.OnBlueprintPointerInteraction += (index, _, interaction, isConveyor) => heard.Add($"{index} {interaction} {isConveyor}");
        var cards = AddCards(preset.Blueprints, 3);
        view.Step();
        view.Click(cards[1].Object);
        // One click is four interactions in this order. The number is the slot of the card, and
        // False says that it is no conveyor card.
        Assert.Equal(["1 Enter False", "1 Down False", "1 Up False", "1 Click False"], heard);
        // Only the slots that are left keep their cards.
        preset.Blueprints.SetClassicBlueprintSlotCount(1);
        Assert.Equal([false, true, true], cards.Select(c => c.IsDestroyed));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_card_is_seen_while_the_player_is_only_to_look(bool isMobile)
    {
        var view = MakeLevel(isMobile);
        var preset = view.It.GetUIPreset();
        var cards = AddCards(preset.Blueprints, 10);
        view.Step();
        // Without this check the last one would also pass for cards that had never been on the
        // screen.
        Assert.All(cards, card => Assert.True(IsOnScreen(card)));
        preset.SetUIVisibleState(LevelUIPreset.VisibleState.Nothing);
        preset.UpdateFrame(1);
        view.Step();
        Assert.All(cards, card => Assert.False(IsOnScreen(card)));

        // Looks at the card's own position, not its whole box, so a card whose position has left
        // the canvas counts as gone even if an edge still shows.
        static bool IsOnScreen(Blueprint card) => card.Object.Get<Box>()!.Canvas!.Box.SceneArea.Contains(card.Object.Position.XY);
    }

    [Fact]
    public void Cards_ride_between_the_belts_ends()
    {
        var view = MakeLevel(false);
        var bar = view.It.GetUIPreset().Blueprints;
        bar.SetConveyorMode(true);
        bar.SetConveyorBlueprintSlotCount(10);
        var card = bar.ConveyBlueprint();
        bar.InsertConveyorBlueprint(0, card);
        Vector3 first = Place(0), last = Place(9), between = Place(4.5f), beyond = Place(10);
        // Neighbouring slots are 76 apart in the bar's units, so slot 0 and slot 9 are 684 apart.
        // Place returns scene positions, which have to be divided by the scale of the root first.
        Assert.Equal(76 * 9, (last.X - first.X) / view.Root.Scale.X, 0.1f);
        Assert.Equal((first.X + last.X) / 2, between.X, 0.001f);
        // A position past the last slot isn't held back at the belt's end.
        Assert.True(beyond.X > last.X);
        Assert.Equal(card, bar.GetCurrentModeBlueprint(0));

        Vector3 Place(float position)
        {
            bar.SetConveyorBlueprintNormalizedPosition(0, position);
            return card.Object.Position;
        }
    }

    [Fact]
    public void A_card_glides_half_of_its_way_in_each_frame()
    {
        var view = MakeLevel(false);
        var bar = view.It.GetUIPreset().Blueprints;
        var card = AddCards(bar, 2)[1];
        bar.ForceAlignBlueprint(1);
        var home = card.Object.LocalPosition.X;
        // Home has to be read before this push, while the card still stands aligned in its slot.
        card.Object.LocalPosition += new Vector3(8, 0, 0);
        var left = new List<float>();
        for (var i = 0; i < 3; i++)
        {
            view.Step();
            left.Add(card.Object.LocalPosition.X - home);
        }
        // What is left of the way goes from 8 to 4, 2 and 1. Rounding to two places hides the
        // error of float arithmetic.
        Assert.Equal([4, 2, 1], left.Select(x => MathF.Round(x, 2)));
    }

    [Fact]
    public void The_level_begins_when_everything_has_been_called_out()
    {
        var view = MakeLevel(false);
        var preset = view.It.GetUIPreset();
        view.It.OnStartGameCalled += () => heard.Add("start");
        preset.ShowReadySetBuild();
        preset.UpdateFrame(1);
        // The screen stands still while the level does.
        view.Step(600);
        Assert.Empty(heard);
        // Five more seconds of level time, in 100 steps of 0.05, are enough to finish the call.
        // The list with a single entry also shows that the start isn't called again afterwards.
        for (var i = 0; i < 100; i++)
            preset.UpdateFrame(0.05f);
        Assert.Equal(["start"], heard);
    }

    [Fact]
    public void The_screen_goes_on_where_it_was_left()
    {
        var view = MakeLevel(false);
        var preset = view.It.GetUIPreset();
        preset.SetUIVisibleState(LevelUIPreset.VisibleState.Nothing);
        preset.SetArtifactCount(2);
        preset.SetArtifactGlowing(1, true);
        // A tenth of a second leaves the panels on their way out, so the state is saved in the
        // middle of a movement.
        preset.UpdateFrame(0.1f);
        var state = preset.ToSerializable();
        Assert.Equal(2, state.artifactAnimators!.Length);

        var other = MakeLevel(false).It.GetUIPreset();
        // A different count from the saved one, so loading has to cope with a screen that was set
        // up otherwise.
        other.SetArtifactCount(1);
        other.LoadFromSerializable(state);
        preset.UpdateFrame(0.1f);
        other.UpdateFrame(0.1f);
        Assert.Equal(preset.Object.Find("upper-left/top")!.LocalPosition.Y, other.Object.Find("upper-left/top")!.LocalPosition.Y, 0.001f);
        // Two panels resting at 0 would be equal as well, so the movement itself has to be shown.
        Assert.NotEqual(0, other.Object.Find("upper-left/top")!.LocalPosition.Y);
    }

    [Fact]
    public void Dialogs_tell_which_button_was_pressed_and_the_way_out_is_called_by_its_animation()
    {
        var view = MakeLevel(false);
        view.It.OnGameOverRetryButtonClicked += () => heard.Add("retry");
        view.It.OnLevelLoadedDialogButtonClicked += type => heard.Add($"{type}");
        view.It.OnExitLevelToNoteCalled += () => heard.Add("note");
        view.It.SetGameOverDialogActive(true);
        view.Step();
        view.Click(view.It.gameOverDialog!.retryButton!.Object);
        // The button stays where it is but must no longer answer, which is why the list at the end
        // holds a single retry.
        view.It.SetGameOverDialogInteractable(false);
        view.Click(view.It.gameOverDialog.retryButton.Object);
        view.It.SetGameOverDialogActive(false);
        view.It.SetLevelLoadedDialogVisible(true);
        view.Step();
        view.Click(view.It.levelLoadedDialog!.restartButton!.Object);
        view.It.SetExitingToNote();
        // Here the scene's clock is the one that counts: the exit is called while these steps run,
        // without any UpdateFrame.
        view.Step(200);
        Assert.Equal(["retry", "Restart", "note"], heard);
    }

    [Fact]
    public void An_arrow_follows_its_target_and_leaves_with_it()
    {
        var view = MakeLevel(false);
        var preset = view.It.GetUIPreset();
        var target = new SceneObject("target", view.Root) { Position = new(1, 2, 0) };
        preset.SetHintArrowPointToEntity(target, 50);
        // The arrow stands straight over the target, 0.66 above its Y of 2, and is turned by 180
        // degrees.
        Assert.Equal((1, 2.66f, 180),
            (preset.hintArrow!.Object.Position.X, MathF.Round(preset.hintArrow.Object.Position.Y, 3), preset.hintArrow.Object.LocalAngles.Z));
        target.Destroy();
        view.Step();
        Assert.Equal(-1000, preset.hintArrow.Object.Position.X, 0.1f);
        // This level was made without cards, so there is none at 3 to point to and the arrow is
        // switched off.
        preset.SetHintArrowPointToBlueprint(3);
        Assert.False(preset.hintArrow.Object.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Cards_to_choose_from_are_counted_through(bool isMobile)
    {
        var view = MakeLevel(isMobile);
        var preset = view.It.GetUIPreset();
        var choose = preset.BlueprintChoose;
        choose.OnBlueprintItemSelect += (index, _, isCommandBlock) => heard.Add($"{index} {isCommandBlock}");
        preset.SetUIVisibleState(LevelUIPreset.VisibleState.ChoosingBlueprints);
        choose.SetBlueprintChooseDisplaying(true);
        // 45 items have the indexes 0 to 44, so 42 lies near the end and 45 is the first that
        // doesn't exist.
        choose.UpdateBlueprintChooseItems([.. Enumerable.Repeat(new ChoosingBlueprintViewData(new BlueprintViewData { cost = "50" }, false, false, 0), 45)]);
        for (var i = 0; i < 60; i++)
            preset.UpdateFrame(0.05f);
        view.Step();
        // Item 42 has to be brought into view before it can be clicked: by turning a page in the
        // standalone displayer, by scrolling in the mobile one.
        if (preset.BlueprintChoose.blueprintChoosePanel!.displayer is BlueprintDisplayerStandalone pages)
            view.Click(pages.nextPageButton!.Object);
        else if (preset.BlueprintChoose.blueprintChoosePanel.displayer is BlueprintDisplayerMobile list)
        {
            // Whoever scrolls chooses nothing.
            var box = list.GetItem(8)!.Object.Get<Box>()!;
            // The drag starts on the middle of an item, the place where a mere press would choose
            // it.
            var finger = box.Canvas!.EventCamera!.WorldToScreenPoint(new(box.SceneArea.Center, 0));
            view.Drag(0, finger, finger + new Vector2(0, 100));
            Assert.True(list.scrollRect!.Offset.Y > 50);
            // Asks for far more than the list is long and relies on the scroll area to stop at its
            // end.
            list.scrollRect.Offset = new(0, float.MaxValue);
        }
        view.Step();
        view.Click(choose.GetBlueprintChooseItem(42)!.Object);
        Assert.Equal(["42 False"], heard);
        Assert.Null(choose.GetBlueprintChooseItem(45));
    }

    /// <summary>
    /// Returns the screen after the change to InLevel has had one second of level time, 20 steps of
    /// 0.05. The mode is set before the preset is fetched, and tests fetch theirs afterwards, so
    /// they work with the preset of the wanted mode.
    /// </summary>
    private View<LevelUI> MakeLevel(bool isMobile)
    {
        var view = game.Show<LevelUI>("ui/level-ui");
        view.It.SetMobile(isMobile);
        view.It.GetUIPreset().SetUIVisibleState(LevelUIPreset.VisibleState.InLevel);
        for (var i = 0; i < 20; i++)
            view.It.GetUIPreset().UpdateFrame(0.05f);
        view.Step();
        return view;
    }

    /// <summary>
    /// Fills the classic slots from 0 on and returns the cards in slot order, so cards[1] sits in
    /// slot 1. The slots have to exist before anything is inserted, and aligning puts a card into
    /// place at once instead of letting it glide there.
    /// </summary>
    private static Blueprint[] AddCards(LevelUIBlueprints bar, int count)
    {
        bar.SetClassicBlueprintSlotCount(count);
        var cards = new Blueprint[count];
        for (var i = 0; i < count; i++)
        {
            bar.InsertClassicBlueprint(i, cards[i] = bar.CreateClassicBlueprint());
            bar.ForceAlignBlueprint(i);
        }
        return cards;
    }
}
