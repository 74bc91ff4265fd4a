using Lumo.Logic.Options;
using Lumo.Mainmenu;
using Lumo.Options;
using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.Profiles;
using Lumo.Scenes;

namespace Lumo.Application.Tests;

/// <summary>Players come and go, all by mouse and keys.</summary>
[Collection(nameof(RunningGame))]
public sealed partial class ProfileTests : IDisposable
{
    private readonly FullDisk disk;
    private readonly LevelSession session;

    public ProfileTests(RunningGame game)
    {
        (disk, session) = (game.Disk, game.Session);
        session.Leave();
        session.Do(Scene.DisplayMainmenu);
        // The menu comes into view.
        session.Play(1);
    }

    private MainSceneController Scene => session.Main.Scene;
    private Saves.SaveManager Saves => session.Main.SaveManager;
    private MainmenuController Menu => Scene.mainmenu!;

    public void Dispose()
    {
        session.ClosePages();
        RemoveGuests();
    }

    [Fact]
    public void A_letter_that_was_not_read_is_still_there()
    {
        var unread = LogicUnlockID.GetUnreadNoteUnlock(VanillaNoteID.halloween);
        Saves.Unlock(LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue));
        Saves.Unlock(unread);

        session.Click(Menu.ui.adventureButton.Object);
        session.PlayUntil(() => Scene.CurrentPage == MainScenePageType.Note);
        session.Play(1);
        session.Click(Scene.note!.ui.button.Button.Object);

        session.PlayUntil(() => Scene.CurrentPage == MainScenePageType.Map);
        Assert.False(Saves.IsUnlocked(unread));
    }

    [Fact]
    public void A_new_player_has_a_name_of_his_own()
    {
        var first = Saves.GetCurrentUserName()!;
        session.Click(Menu.ui.userManageButton.Object);
        var dialog = Menu.ui.userManageDialog;
        Assert.True(dialog.Object.IsActive);

        session.Click(dialog.userList!.createNewUserButton!.Object);
        var names = Scene.inputNameDialog.ui;
        session.Click(names.inputField!.Object);
        session.Write(first);
        session.Click(names.confirmButton!.Object);
        Assert.Equal("已经存在该用户名", names.errorMessage!.Text);
        session.Write("Bo");
        session.Click(names.confirmButton.Object);
        Assert.False(names.Object.IsActive);
        Assert.Equal("Bo", Saves.GetUserName(1));
    }

    [Fact]
    public void Nobody_is_told_anything_while_he_writes_his_name()
    {
        session.Do(() => Scene.ShowInputNameDialogAsync(InputNameType.CreateNewUser));
        Scene.Tell("…");
        session.Play(0.2f);
        Assert.False(Scene.HasDialog());

        session.Press(KeyCode.Escape);
        session.PlayUntil(Scene.HasDialog);
        session.Play(0.5f);
        session.Press(KeyCode.Return);
        Assert.False(Scene.HasDialog());
    }

    [Fact]
    public void Who_is_deleted_makes_room_for_the_other()
    {
        var (first, unlock) = (Saves.GetCurrentUserIndex(), new NamespaceID("lumo", "test"));
        session.Do(() => Saves.Unlock(unlock));
        var other = -1;
        session.Do(() => other = Saves.CreateNewUser("Cy"));
        Choose("Cy");
        session.Click(Menu.ui.userManageDialog.switchButton!.Object);
        Assert.Equal((other, "Cy", false), (Saves.GetCurrentUserIndex(), Menu.ui.userNameText.Text, Saves.IsUnlocked(unlock)));
        // Nobody begins with all doors open.
        Assert.DoesNotContain(new[] { Menu.ui.almanacButton, Menu.ui.storeButton, Menu.ui.arcadeButton }, static door => door.Object.IsActive);

        Choose("Cy");
        session.Click(Menu.ui.userManageDialog.deleteButton!.Object);
        session.PlayUntil(Scene.ui.HasDialog);
        var (yes, no) = (FindAnswer("是"), FindAnswer("否"));
        // The second of two quick clicks is no answer.
        session.Click(yes);
        Assert.True(Scene.ui.HasDialog());
        session.Play(0.7f);
        // Nor does it ask again what was just answered.
        session.Click(no);
        session.Click(no);
        session.Play(0.7f);
        Assert.False(Scene.ui.HasDialog());
        session.Click(Menu.ui.userManageDialog.deleteButton.Object);
        session.Play(0.7f);
        session.Click(yes);
        session.PlayUntil(() => !Scene.ui.HasDialog());
        Assert.Equal((first, false, true), (Saves.GetCurrentUserIndex(), Saves.UserExists(other), Saves.IsUnlocked(unlock)));
    }

    [Fact]
    public void Whoever_does_something_great_reads_of_it_and_finds_it_in_the_cellar()
    {
        var (deed, hint) = (new NamespaceID("lumo", "achievement.bonebreaker"), Scene.achievementHint.ui!);
        Saves.Relock(deed);
        session.Do(() => Saves.Unlock(deed));
        session.Play(0.5f);
        Assert.Equal((true, "散架"), (hint.rootObj.IsActive, hint.nameText.Text));

        session.Click(Menu.ui.moreMenuButton.Object);
        session.Play(1.5f);
        session.Click(Menu.ui.achievementButton.Object);
        var earned = Menu.ui.achievements.entryList.getElements<View.Mainmenu.AchievementEntryUI>().Where(static entry => entry!.earnedObj.Active);
        Assert.Contains("散架", earned.Select(static entry => entry!.nameText.Text));
        Saves.Relock(deed);
    }

    [Fact]
    public void Who_leaves_hears_that_nothing_could_be_saved()
    {
        var loop = session.Main.Program.Loop!;
        var obstacle = Saves.GetUserModSaveDataTempPath(Saves.GetCurrentUserIndex(), "lumo") + ".writing";
        Directory.CreateDirectory(obstacle);
        session.Do(session.Main.Program.Quit);
        session.PlayUntil(Scene.ui.HasDialog);
        session.Play(0.7f);
        session.Click(Scene.ui.dialog.Object.GetAllInChildren<Label>().First(label => label.Text == "留下").Object.GetInParents<Button>()!.Object);
        Assert.False(loop.IsOver || Scene.ui.HasDialog());

        Directory.Delete(obstacle);
        session.Do(() => Assert.True(loop.Quitting!()));
    }

    [Fact]
    public void A_key_can_be_given_to_something_else()
    {
        session.Do(Scene.ShowKeybinding);
        session.Play(0.1f);
        var rows = Scene.keybinding.ui.items.getElements<View.Keybindings.KeybindingItem>().ToArray();
        session.Click(rows[0]!.button.Object);
        Assert.Equal("请按键", rows[0]!.keyText.Text);
        session.Press(KeyCode.W);
        Assert.Equal(KeyCode.W, session.Main.OptionsManager.GetKeyBinding(HotKeys.pickaxe));
        Assert.Equal((rows[0]!.conflict, rows[1]!.conflict), (rows[0]!.keyText.Color, rows[1]!.keyText.Color));
        session.Click(rows[0]!.button.Object);
        session.Press(KeyCode.Q);
        Assert.Equal(Color.White, rows[1]!.keyText.Color);

        // One that the game does not know, and a button at the side of the mouse.
        foreach (var press in new Action[] { () => session.Press(KeyCode.None), () => session.Click(session.Main.InputManager.MousePosition, 3) })
        {
            session.Click(rows[0]!.button.Object);
            press();
            Assert.Equal("Q", rows[0]!.keyText.Text);
        }
        session.Click(rows[0]!.button.Object);
        session.Press(KeyCode.Escape);
        Assert.Equal("无", rows[0]!.keyText.Text);
        session.Click(Scene.keybinding.ui.resetButton.Object);
        session.Play(0.7f);
        session.Press(KeyCode.Return);
        Assert.Equal("Q", rows[0]!.keyText.Text);
        session.Click(Scene.keybinding.ui.backButton.Object);
        Assert.False(Scene.keybinding.Object.IsActive);
    }

    [Fact]
    public void Another_language_is_there_when_the_options_close()
    {
        var languages = session.Main.LanguageManager;
        var before = languages.GetCurrentLanguage();
        try
        {
            ChooseLanguage("en-US");
            Assert.Equal("en-US", languages.GetCurrentLanguage());
            session.Click(Menu.ui.optionsButton.Object);
            Assert.Equal("Back", Menu.ui.OptionsDialog.Main.backButton!.Text.Text);
            session.Click(Menu.ui.OptionsDialog.Main.backButton!.Object);
        }
        finally
        {
            session.Do(() => Global.Options.SetOptionString(LogicOptionItemID.language, before));
        }
    }

    private SceneObject FindAnswer(string text) =>
        Scene.ui.dialog.Object.GetAllInChildren<Label>().First(label => label.Text == text).Object.GetInParents<Button>()!.Object;

    private void Choose(string player)
    {
        session.Click(Menu.ui.userManageButton.Object);
        session.Click(Menu.ui.userManageDialog.userList!.userList!.getElements().First(row => row.GetInChildren<Label>()!.Text == player));
    }

    private void ChooseLanguage(string code)
    {
        session.Click(Menu.ui.optionsButton.Object);
        var dialog = Menu.ui.OptionsDialog;
        session.Click(dialog.Main.moreOptionsButton!.Object);
        session.Play(0.2f);
        var list = dialog.MoreOptions.GetWidgetsByID(LogicOptionWidgetID.language)!.Dropdown.Dropdown;
        session.Click(list.Object);
        Assert.True(list.IsOpen);
        session.Click(list.List!.Object.GetAllInChildren<Label>().First(label => label.Text == session.Main.LanguageManager.GetLanguageName(code)).Object);
        session.Click(dialog.MoreOptions.moreBackButton!.Object);
        session.Click(dialog.Main.backButton!.Object);
        session.Play(0.2f);
    }
}
