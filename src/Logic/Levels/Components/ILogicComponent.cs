namespace Lumo.Logic.Levels.Components;

/// <summary>The course of the level outside the battle itself.</summary>
public interface ILogicComponent : ILevelComponent
{
    void BeginLevel();
    void StopLevel();
    void SaveStateData();
    Task ReloadLevel();
    bool IsGamePaused();
    bool IsGameStarted();
    bool IsGameOver();
    bool IsGameRunning();
}
