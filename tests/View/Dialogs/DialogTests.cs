/*
 * Drives real dialogs, made from the game's templates, by calls and clicks, and checks what they
 * report. Each test has GameContent.Show build a view, ties the dialog's callbacks or events to
 * the list heard, and compares that list with the expected texts in order. Because the whole list
 * is compared, a missing, extra or repeated event fails as well as a wrong one. Step is called
 * where a test needs the view to catch up with new content before it looks or clicks.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs;
using Lumo.View.Dialogs.Options;
using Lumo.View.Widgets;

namespace Lumo.View.Tests.Dialogs;

/// <summary>
/// The collection shares one GameContent and keeps its tests from running side by side.
/// </summary>
[Collection(nameof(GameContent))]
public sealed class DialogTests(GameContent game)
{
    /// <summary>
    /// xUnit makes a new instance for each test, so this starts empty every time.
    /// </summary>
    private readonly List<string> heard = [];

    [Fact]
    public void Each_answer_has_its_number_and_only_the_last_question_hears_it()
    {
        var view = game.Show<CustomDialog>("ui/custom-dialog");
        view.It.SetDialog("old", "", ["a"], i => heard.Add($"old {i}"));
        // Asks again on the same view before the first question is answered. The one button of
        // "old" has to be gone, and its callback must stay silent.
        view.It.SetDialog("new", "", ["a", "b", "c"], i => heard.Add($"new {i}"));
        view.Step();
        var buttons = view.Root.GetAllInChildren<TextButton>().ToList();
        Assert.Equal(["a", "b", "c"], buttons.Select(b => b.Text.Text));
        view.Click(buttons[2].Object);
        // From here the click on "a" must do nothing; only "new 2" remains, the zero-based number
        // of "c".
        view.It.SetInteractable(false);
        view.Click(buttons[0].Object);
        Assert.Equal(["new 2"], heard);
    }

    [Fact]
    public void A_name_is_told_as_it_was_typed()
    {
        var view = game.Show<InputNameDialog>("ui/input-name-dialog");
        view.It.OnConfirm += name => heard.Add($"\"{name}\"");
        view.It.OnCancel += () => heard.Add("cancel");
        // Nothing has been typed yet, and the dialog still confirms, with an empty name and not
        // null.
        view.Click(view.It.confirmButton!.Object);
        view.It.inputField!.Text = " 小灯 ";
        view.Click(view.It.confirmButton.Object);
        view.Click(view.It.cancelButton!.Object);
        Assert.Equal(["\"\"", "\" 小灯 \"", "cancel"], heard);
    }

    [Fact]
    public void A_list_of_players_tells_who_was_chosen_by_the_player()
    {
        var view = game.Show<UserManageDialog>("ui/user-manage-dialog");
        view.It.OnUserSelect += index => heard.Add($"{index}");
        view.It.UpdateUsers([new("a", Color.Black), new("b", Color.Black), new("c", Color.Black)]);
        // A choice made by code is not reported: heard ends with "2" alone and no "0".
        view.It.SelectUser(0);
        view.Step();
        var names = view.It.userList!.userList!;
        view.Click(names.getElement(2)!);
        // A second click takes nobody away.
        view.Click(names.getElement(2)!);
        Assert.Equal(["2"], heard);
        Assert.Equal([false, false, true], names.getElements<UserManageItem>().Select(static name => name!.toggle!.IsOn));
    }

    [Fact]
    public void Options_are_shown_silently_and_groups_without_any_are_hidden()
    {
        var view = game.Show<OptionsDialog>("ui/options-dialog");
        var page = view.It.Main;
        page.OnSliderValueChanged += (type, value) => heard.Add($"{type} {value:0.0}");
        page.OnSliderEnd += (type, value) => heard.Add($"end {value:0.0}");
        page.OnToggleValueChanged += (type, value) => heard.Add($"{type} {value}");
        // The handlers are already attached, so the empty list proves that setting values from
        // code raises no event.
        page.SetSliderValue(OptionsDialogMainPage.SliderType.Music, 0.9f);
        page.SetToggleOn(OptionsDialogMainPage.ToggleType.SwapTrigger, true);
        Assert.Empty(heard);
        view.Click(page.musicSlider!.Slider.Object);
        view.Click(page.swapTriggerToggle!.Object);
        // The click moves the slider from 0.9 to 0.5 and reports both the change and its end. The
        // toggle was set to true, so its click reports False.
        Assert.Equal(["Music 0.5", "end 0.5", "SwapTrigger False"], heard);

        // The buttons' common parent, which has to disappear once the last of them is hidden and
        // return with the first one shown.
        var actions = page.diffcultyButton!.Object.Parent!;
        foreach (var type in Enum.GetValues<OptionsDialogMainPage.ButtonType>())
            page.SetButtonActive(type, false);
        Assert.False(actions.Active);
        page.SetButtonActive(OptionsDialogMainPage.ButtonType.Restart, true);
        Assert.True(actions.Active);
    }

    [Fact]
    public void A_row_of_options_shows_the_control_that_it_needs()
    {
        var view = game.Show<OptionsDialog>("ui/options-dialog");
        var page = view.It.MoreOptions;
        view.It.SetPage(OptionsDialog.Page.More);
        NamespaceID toggle = new("lumo", "toggle"), slider = new("lumo", "slider");
        page.OnToggleValueChanged += (row, value) => heard.Add($"{row.GetOptionID()} {value}");
        page.UpdateOptions(new([
            new("one", [new(Logic.Options.OptionWidgetType.Toggle, "on?", true, false, 0, 0, "", "", toggle, null)]),
            new("two", [new(Logic.Options.OptionWidgetType.Slider, "much?", 7f, true, 1, 5, "", "", slider, null)]),
        ]));
        view.Step();
        // The option holds 7 but its range is 1 to 5, so the slider stops at 5.
        Assert.Equal(5, page.GetWidgetsByID(slider)!.Slider.Slider.Value);
        // An unknown ID gives null and does not throw.
        Assert.Null(page.GetWidgetsByID(new("lumo", "nothing")));
        view.Click(page.GetWidgetsByID(toggle)!.Toggle.Object);
        Assert.Equal(["lumo:toggle False"], heard);
    }
}
