using Lumo.View.Scenes;

namespace Lumo.Scenes;

// The console of those who look for mistakes. Others never see it.
public sealed partial class MainSceneController
{
    public DebugConsoleController debugConsole = null!;

    public void DisplayConsole() => debugConsole.Show();
    public void HideConsole() => debugConsole.Hide();
    public bool IsConsoleActive() => debugConsole.IsActive();
    public string[] GetCommandHistory() => debugConsole.GetCommandHistory();
    public void ClearConsole() => debugConsole.ClearConsole();
    public void Print(string text) => debugConsole.Print(text);

    public bool CanUseDebugConsole(string? userName) => CanPageUseDebugConsole() && DebugManager.CanUseDebugFeatures(userName);
    public bool CanPageUseDebugConsole() => Main.LevelManager.GetLevel() is not null || currentPage > MainScenePageType.Titlescreen;

    private void OnDebugIconClick(DebugConsoleIcon icon) => DisplayConsole();

    private void UpdateDebugConsole()
    {
        var canOpen = CanUseDebugConsole(Main.SaveManager.GetCurrentUserName()) && !IsConsoleActive();
        if (canOpen && Main.InputManager.Devices.GetKeyDown(Main.OptionsManager.GetKeyBinding(HotKeys.console)))
            DisplayConsole();
        ui.debugConsoleIcon?.Object.Active = canOpen && !IsConsoleActive();
    }
}
