namespace Lumo.Host.Components;

/// <summary>The course of the level. It runs from its start until the game is over, unless the test pauses it.</summary>
public class TestLogic : TestComponent, ILogicComponent
{
    public TestLogic(LevelEngine level) : base(level, "logic") => level.OnGameOver += (_, _, _) => IsOver = true;

    public bool IsPaused { get; set; }
    public bool IsOver { get; private set; }

    /// <summary>What the rules asked for, by the names of the operations.</summary>
    public List<string> Requests { get; } = [];

    public void BeginLevel() => Requests.Add(nameof(BeginLevel));
    public void StopLevel() => Requests.Add(nameof(StopLevel));
    public void SaveStateData() => Requests.Add(nameof(SaveStateData));

    public Task ReloadLevel()
    {
        Requests.Add(nameof(ReloadLevel));
        return Task.CompletedTask;
    }

    public bool IsGamePaused() => IsPaused;
    public bool IsGameStarted() => true;
    public bool IsGameOver() => IsOver;
    public bool IsGameRunning() => !IsPaused && !IsOver;
}
