using Lumo.Platform.Scenes;

namespace Lumo.Debugs;

/// <summary>Opens the doors behind which one looks for mistakes, for those who may.</summary>
public sealed class DebugManager : Component, IGlobalDebug
{
    public bool CanUseDebugFeatures() => CanUseDebugFeatures(MainManager.Instance.SaveManager.GetCurrentUserName());
    public static bool CanUseDebugFeatures(string? userName) => Global.Saves.IsDebugUserName(userName);

    /// <summary>While it is, levels stand still. There is no console that could be open yet.</summary>
    public bool IsConsoleActive() => false;

    public void Print(string message) => throw Missing();
    public string[] GetCommandHistory() => throw Missing();
    public void ExecuteCommand(string command, int times) => throw Missing();
    public void ClearConsole() => throw Missing();
    public NamespaceID[] GetAllCommandsID() => throw Missing();
    public string GetCommandNameByID(NamespaceID id) => throw Missing();
    public NamespaceID? GetCommandIDByName(string name) => throw Missing();
    public void ExportLogFiles() => throw Missing();

    private static NotSupportedException Missing() => new("There is no debug console yet.");
}
