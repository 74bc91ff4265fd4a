using Lumo.Platform.Scenes;

namespace Lumo.Scenes;

/// <summary>Leads the player from the first scene to the title screen.</summary>
public sealed partial class GameEntrance : GameComponent
{
    private const string ERROR_FAILED_TO_INITIALIZE = "游戏加载失败：\n{0}";
    private const string ERROR_DIRECTORY_NOT_FOUND = "文件目录丢失";
    private const string ERROR_FILE_NOT_FOUND = "文件丢失";
    private const string ERROR_SHARING_VIOLATION = "文件被占用";
    private const string ERROR_FAILED_TO_LOAD_FILE = "文件读取失败";
    private const string ERROR_INCORRECT_FILE_FORMAT = "文件格式错误";

    /// <summary>Seen while the player can do nothing but wait.</summary>
    public SceneObject loadingText = null!;

    /// <summary>What a player is told of a failure.</summary>
    public static string GetErrorMessage(Exception exception) => exception switch
    {
        DirectoryNotFoundException => TranslateError(ERROR_DIRECTORY_NOT_FOUND),
        FileNotFoundException => TranslateError(ERROR_FILE_NOT_FOUND),
        IOException when IsSharingViolation(exception) => TranslateError(ERROR_SHARING_VIOLATION),
        IOException => TranslateError(ERROR_FAILED_TO_LOAD_FILE),
        FormatException => TranslateError(ERROR_INCORRECT_FILE_FORMAT),
        _ => exception.Message,
    };

    public async Task<bool> Initialize()
    {
        loadingText.Active = true;
        try
        {
            await Main.Initialize();
            return true;
        }
        catch (Exception exception)
        {
            ShowErrorDialog(exception);
            return false;
        }
        finally
        {
            loadingText.Active = false;
        }
    }

    public async Task StartGame()
    {
        loadingText.Active = true;
        try
        {
            Main.InitLoad();
            if (Main.IsFastMode())
            {
                await (Main.GetInitTask() ?? Task.CompletedTask);
                Main.Scene.DisplayPage(MainScenePageType.Mainmenu);
            }
            else
                Main.Scene.DisplayPage(MainScenePageType.Splash);
            Main.MusicManager.Play(LogicMusicID.mainmenu);
        }
        catch (Exception exception)
        {
            ShowErrorDialog(exception);
        }
        finally
        {
            loadingText.Active = false;
        }
    }

    public void ShowErrorDialog(Exception exception)
    {
        Log.LogException(exception);
        var desc = Main.LanguageManager.GetTextParticular(ERROR_FAILED_TO_INITIALIZE, LogicStrings.CONTEXT_ERROR, GetErrorMessage(exception));
        Main.Scene.ShowDialog(Translate(LogicStrings.ERROR), desc, [Translate(LogicStrings.QUIT)], _ => Quit());
    }

    public void Quit() => Main.Program.Quit();

    protected override void OnStart() => _ = Enter();

    private async Task Enter()
    {
        try
        {
            // It is there from the beginning, so that nobody waits for its end.
            Main.Scene.DisplayPage(MainScenePageType.Splash);
            if (!await Initialize())
                return;
            await CheckSaveDataStatus();
            await StartGame();
        }
        catch (Exception exception)
        {
            ShowErrorDialog(exception);
        }
    }

    private static bool IsSharingViolation(Exception exception) =>
        exception.Message.Contains("Sharing Violation", StringComparison.OrdinalIgnoreCase) || Disk.IsInUse(exception);

    private static string Translate(string text) => Main.LanguageManager.GetText(text);
    private static string TranslateError(string text) => Main.LanguageManager.GetTextParticular(text, LogicStrings.CONTEXT_ERROR);
}
