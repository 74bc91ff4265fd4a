using System.Collections;
using Lumo.Platform.Routines;
using Lumo.View.Mainmenu;

namespace Lumo.Mainmenu;

// What the things in the room do.
public sealed partial class MainmenuController
{
    private void FillActions()
    {
        mainmenuActionDict[MainmenuButtonType.Adventure] = () => Run(StartAdventure());
        mainmenuActionDict[MainmenuButtonType.Options] = OpenOptions;
        mainmenuActionDict[MainmenuButtonType.Help] = ReadHelp;
        mainmenuActionDict[MainmenuButtonType.UserManage] = ShowUserManageDialog;
        mainmenuActionDict[MainmenuButtonType.Quit] = AskToQuit;
        mainmenuActionDict[MainmenuButtonType.Almanac] = () => Main.Scene.DisplayAlmanac(Main.Scene.DisplayMainmenu);
        mainmenuActionDict[MainmenuButtonType.Store] = () => Main.Scene.DisplayStore(Main.Scene.DisplayMainmenu, false);
        mainmenuActionDict[MainmenuButtonType.MoreMenu] = () => StartAnimatorTransition(basementBlend);
        mainmenuActionDict[MainmenuButtonType.BackToMenu] = () => StartAnimatorTransition(mainmenuBlend);
        mainmenuActionDict[MainmenuButtonType.Archive] = () => Main.Scene.DisplayArchive(Main.Scene.DisplayMainmenuToBasement);
        mainmenuActionDict[MainmenuButtonType.Addons] = () => Main.Scene.DisplayAddons(Main.Scene.DisplayMainmenuToBasement);
        mainmenuActionDict[MainmenuButtonType.Stats] = () =>
        {
            ReloadStats();
            StartAnimatorTransition(statsBlend);
        };
        mainmenuActionDict[MainmenuButtonType.Achievement] = () =>
        {
            ReloadAchievements();
            StartAnimatorTransition(achievementsBlend);
        };
        mainmenuActionDict[MainmenuButtonType.MusicRoom] = () => Main.Scene.DisplayMusicRoom(Main.Scene.DisplayMainmenu);
        mainmenuActionDict[MainmenuButtonType.Arcade] = () => Main.Scene.DisplayArcade(Main.Scene.DisplayMainmenu);
    }

    private IEnumerator StartAdventure()
    {
        if (!Main.IsFastMode())
        {
            SetDark(true);
            Main.MusicManager.Stop();
            Main.SoundManager.Play2D(LogicSoundID.loseMusic);
            SetButtonsInteractable(false);
            yield return new WaitSeconds(LEAVING_TIME);
        }
        // Whoever left before he had read it.
        if (FindUnreadLetter() is { } letter)
            Main.Scene.DisplayNote(letter, Translate(LogicStrings.CONTINUE));
        else if (Main.SaveManager.IsLevelCleared(VanillaStageID.prologue))
            Main.Scene.GotoMapOrMainmenu();
        else
            yield return Main.CoroutineManager.ToCoroutine(GotoPrologue());
    }

    private static NamespaceID? FindUnreadLetter() => Main.Game.GetAllNoteDefinitions().Select(static note => note.GetID())
        .FirstOrDefault(static id => Main.SaveManager.IsUnlocked(LogicUnlockID.GetUnreadNoteUnlock(id)));

    private async Task GotoPrologue()
    {
        await Main.LevelManager.GotoLevelSceneAsync();
        Main.LevelManager.InitLevel(VanillaAreaID.day, VanillaStageID.prologue);
        Hide();
    }

    private void OpenOptions()
    {
        ui.SetOptionsDialogVisible(true);
        optionsDialogController.Open(new OptionContextMainmenu());
    }

    private static void ReadHelp()
    {
        Main.SoundManager.Play2D(LogicSoundID.paper);
        Main.MusicManager.Stop();
        Main.Scene.DisplayNote(VanillaNoteID.help, Translate(LogicStrings.BACK));
    }

    private static void AskToQuit() => Main.Scene.ShowDialogSelect(Translate(LogicStrings.QUIT), Translate(QUIT_DESC), isSure =>
    {
        if (isSure)
            Main.Program.Quit();
    });
}
