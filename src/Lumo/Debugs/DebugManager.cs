using Lumo.Platform.Scenes;

namespace Lumo.Debugs;

/// <summary>Opens the doors behind which one looks for mistakes, for those who may.</summary>
public sealed partial class DebugManager : GameComponent, IGlobalDebug
{
    private const string HINT_EXPORTED = "日志已导出至{0}。";
    private const string ERROR_NOT_EXPORTED = "导出日志失败。";
    private const string LOG_FILES = "log_files";

    public bool CanUseDebugFeatures() => CanUseDebugFeatures(Main.SaveManager.GetCurrentUserName());
    public static bool CanUseDebugFeatures(string? userName) => Main.SaveManager.IsDebugUserName(userName);

    /// <summary>While it is, levels stand still.</summary>
    public bool IsConsoleActive() => Main.HasScene && Main.Scene.IsConsoleActive();

    public void Print(string message) => Main.Scene.Print(message);
    public string[] GetCommandHistory() => Main.Scene.GetCommandHistory();
    public void ClearConsole() => Main.Scene.ClearConsole();
    public void ExportLogFiles() => Unawaited.Do(() => Main.Scene.ExportFile(
        LOG_FILES, static path => LumoLogger.Instance?.ExportLogFilePack(path) ?? false, HINT_EXPORTED, ERROR_NOT_EXPORTED));

    private void PrintLine(string message) => Print(message + "\n");
}
