namespace Lumo.Logic.Services;

/// <summary>The debug console.</summary>
public interface IGlobalDebug
{
    bool CanUseDebugFeatures();
    void Print(string message);
    string[] GetCommandHistory();
    void ExecuteCommand(string command, int times);
    void ClearConsole();
    NamespaceID[] GetAllCommandsID();
    string GetCommandNameByID(NamespaceID id);
    NamespaceID? GetCommandIDByName(string name);
    void ExportLogFiles();
}
