using Lumo.Platform.Scenes;

namespace Lumo.Debugs;

/// <summary>Opens the doors behind which one looks for mistakes, for those who may.</summary>
public sealed partial class DebugManager : Component, IGlobalDebug
{
    private const string HINT_EXPORTED = "日志已导出至{0}。";
    private const string ERROR_NOT_EXPORTED = "导出日志失败。";
    private const string LOG_FILES = "log_files";
    private const string ZIP = "zip";

    private static MainManager Main => MainManager.Instance;

    public bool CanUseDebugFeatures() => CanUseDebugFeatures(Main.SaveManager.GetCurrentUserName());
    public static bool CanUseDebugFeatures(string? userName) => Global.Saves.IsDebugUserName(userName);

    /// <summary>While it is, levels stand still.</summary>
    public bool IsConsoleActive() => Main.HasScene && Main.Scene.IsConsoleActive();

    public void Print(string message) => Main.Scene.Print(message);
    public string[] GetCommandHistory() => Main.Scene.GetCommandHistory();
    public void ClearConsole() => Main.Scene.ClearConsole();
    public void ExportLogFiles() => Main.CoroutineManager.ToCoroutine(ExportLogFilesAsync());

    private void PrintLine(string message) => Print(message + "\n");

    private static async Task ExportLogFilesAsync()
    {
        var isWritten = false;
        string? place = null;
        try
        {
            place = await FileHelper.SaveExternalFile(LOG_FILES, [ZIP], path => isWritten = LumoLogger.Instance?.ExportLogFilePack(path) ?? false);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.LogException(exception);
            isWritten = false;
        }
        var languages = Main.LanguageManager;
        if (!isWritten)
            await Main.Scene.ShowDialogMessageAsync(languages.GetText(MainSceneController.ERROR), languages.GetText(ERROR_NOT_EXPORTED));
        else if (!string.IsNullOrEmpty(place))
            await Main.Scene.ShowDialogMessageAsync(languages.GetText(MainSceneController.NOTICE), languages.GetText(HINT_EXPORTED, place));
    }
}
