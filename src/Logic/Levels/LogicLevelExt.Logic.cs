/*
 * Forwards the level's start, stop, save and reload, and the questions about its state, to the
 * logic component. Without it the commands do nothing and all four state questions answer false,
 * so a false IsGameRunning alone doesn't prove that the game is paused or over.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static ILogicComponent? GetLogicComponent(this LevelEngine level) => level.GetComponent<ILogicComponent>();

    public static void BeginLevel(this LevelEngine level) => level.GetLogicComponent()?.BeginLevel();
    public static void StopLevel(this LevelEngine level) => level.GetLogicComponent()?.StopLevel();
    public static void SaveStateData(this LevelEngine level) => level.GetLogicComponent()?.SaveStateData();
    /// <summary>
    /// The completed task stands in for a missing component, so callers can await the result
    /// without a null check.
    /// </summary>
    public static Task ReloadLevel(this LevelEngine level) => level.GetLogicComponent()?.ReloadLevel() ?? Task.CompletedTask;
    public static bool IsGamePaused(this LevelEngine level) => level.GetLogicComponent()?.IsGamePaused() ?? false;
    public static bool IsGameStarted(this LevelEngine level) => level.GetLogicComponent()?.IsGameStarted() ?? false;
    public static bool IsGameOver(this LevelEngine level) => level.GetLogicComponent()?.IsGameOver() ?? false;
    public static bool IsGameRunning(this LevelEngine level) => level.GetLogicComponent()?.IsGameRunning() ?? false;
}
