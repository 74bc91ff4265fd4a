namespace Lumo.Levels.Components;

/// <summary>Lets the rules begin, end and save the level that they run in.</summary>
public sealed class LogicComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), ILogicComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "logic");

    public void BeginLevel() => Controller.StartLevelIntroTransition();
    public void StopLevel() => Controller.StopLevel();
    public Task ReloadLevel() => Controller.ReloadLevel();
    public bool IsGamePaused() => Controller.IsGamePaused();
    public bool IsGameStarted() => Controller.IsGameStarted();
    public bool IsGameOver() => Controller.IsGameOver();
    public bool IsGameRunning() => Controller.IsGameRunning();

    /// <summary>Throws when that fails, and holds the level until its player knows.</summary>
    public void SaveStateData()
    {
        try
        {
            Main.LevelManager.SaveLevel();
        }
        catch (Exception exception)
        {
            Controller.Dialogs.ShowSavingFailedDialog(exception.Message);
            throw;
        }
    }
}
