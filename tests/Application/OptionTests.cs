using Lumo.Logic.Options;
using Lumo.Mainmenu;
using Lumo.Options;
using Lumo.Options.Dialogs;
using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs.Options;

namespace Lumo.Application.Tests;

/// <summary>What the player chooses in the options counts at once.</summary>
[Collection(nameof(RunningGame))]
public sealed class OptionTests : IDisposable
{
    private static readonly Dictionary<string, (Func<OptionsDialog, Component> Find, Func<object?> Read)> choices = new()
    {
        ["how loud the music is"] = (static dialog => dialog.Main.musicSlider!.Slider, static () => AudioMixer.Main.GetLevel("MusicVolume")),
        ["how loud all else is"] = (static dialog => dialog.Main.soundSlider!.Slider, static () => AudioMixer.Main.Sounds.Level),
        ["how fast battles hurry"] = (static dialog => dialog.Main.fastForwardSlider!.Slider, static () => Global.Options.GetFastForwardMultiplier()),
        ["how hard they are"] = (static dialog => dialog.Main.diffcultyButton!.Button, static () => Global.Options.GetDifficulty()),
        ["whether bombs wait"] = (static dialog => dialog.Main.swapTriggerToggle!.Toggle, static () => Global.Options.IsTriggerSwapped()),
        ["whether the game does"] = (static dialog => dialog.Main.pauseOnFocusLostToggle!.Toggle, static () => Global.Options.GetPauseOnFocusLost()),
        ["whether names are read"] = (
            static dialog => Find(dialog, LogicOptionWidgetNames.showSponsorNames).Toggle.Toggle, static () => Global.Options.ShowSponsorNames()),
        ["how much flies about"] = (
            static dialog => Find(dialog, LogicOptionWidgetNames.particleAmount).Slider.Slider, static () => Global.Options.GetParticleAmount()),
    };

    private readonly LevelSession session;

    public OptionTests(RunningGame game)
    {
        session = game.Session;
        session.Leave();
        session.ClearMap(VanillaMapID.halloween);
        session.Do(session.Main.Scene.DisplayMainmenu);
        // The menu comes into view.
        session.Play(1);
        session.Click(Menu.ui.optionsButton.Object);
    }

    public static TheoryData<string> Choices => [.. choices.Keys];

    // No fields: whoever lists the tests needs the names above before there is a game.
    private static NamespaceID[] Amounts =>
        [LogicOptionItemID.musicVolume, LogicOptionItemID.soundVolume, LogicOptionItemID.fastForwardMultiplier, LogicOptionItemID.particleAmount];
    private static NamespaceID[] Switches =>
        [LogicOptionItemID.swapTrigger, LogicOptionItemID.pauseOnFocusLost, LogicOptionItemID.showSponsorNames, LogicOptionItemID.bloodAndGore];

    private MainmenuController Menu => session.Main.Scene.mainmenu!;
    private OptionsManager Options => session.Main.OptionsManager;

    public void Dispose()
    {
        session.Do(() =>
        {
            Menu.ui.OptionsDialog.MoreOptions.Object.GetInChildren<ScrollView>(true)!.Offset = Vector2.Zero;
            foreach (var id in Amounts)
                Options.SetOptionFloat(id, Options.GetDefaultOptionValueFloat(id));
            foreach (var id in Switches)
                Options.SetOptionBool(id, Options.GetDefaultOptionValueBool(id));
            Options.SetDifficulty(LogicOptionExt.GetDefaultDifficulty());
        });
        session.ClosePages();
    }

    [Theory, MemberData(nameof(Choices))]
    public void Players_choose(string what)
    {
        var (find, read) = choices[what];
        var dialog = Menu.ui.OptionsDialog;
        var control = find(dialog);
        if (!control.Object.IsActive)
        {
            session.Click(dialog.Main.moreOptionsButton!.Object);
            var list = control.Object.GetInParents<ScrollView>()!;
            session.Play(0.1f);
            list.Offset = list.Range;
        }
        session.Play(0.1f);
        var before = read();

        session.Click(control.Object);

        Assert.NotEqual(before, read());
    }

    [Fact]
    public void Second_page_can_be_left_wherever_the_first_was_dragged()
    {
        var dialog = Menu.ui.OptionsDialog;
        dialog.dialogTransform!.Position = new(0, -150);
        session.Click(dialog.Main.moreOptionsButton!.Object);
        session.Play(0.1f);

        session.Press(KeyCode.Escape);

        Assert.True(dialog.Main.Object.IsActive);
    }

    [Fact]
    public void What_waits_for_the_options_to_close_counts_when_the_game_ends()
    {
        session.Do(() =>
        {
            var options = session.Main.Tree.AddRoot(session.Main.Program.Content!.Templates.Create("ui/options-dialog"));
            var dialog = options.Get<OptionsDialog>()!;
            options.Add(new OptionsDialogController { ui = dialog }).Open(new OptionContextMainmenu());
            Find(dialog, LogicOptionWidgetNames.bloodAndGore).Toggle.Toggle.IsOn = false;
            Assert.True(Options.HasBloodAndGore());
            options.DestroyNow();
        });
        Assert.False(Options.HasBloodAndGore());
    }

    private static OptionWidgets Find(OptionsDialog dialog, string name) => dialog.MoreOptions.GetWidgetsByID(LogicOptionWidgetID.Get(name))!;
}
