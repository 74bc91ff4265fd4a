using Lumo.Platform.Templates;

namespace Lumo.Levels;

// How far the level has come, and what may happen for that reason.
public sealed partial class LevelController
{
    private bool inputAndUIDisabled;

    [NotAuthored]
    public LevelPhase Phase { get; private set; }

    public void SetGameStarted(bool value) => Phase = value ? LevelPhase.Battle : LevelPhase.Preparation;
    public bool IsGameStarted() => Phase >= LevelPhase.Battle;
    public bool IsGameOver() => Phase == LevelPhase.Lost;

    /// <summary>Whether the battle goes on: it has started, and is neither paused nor lost.</summary>
    public bool IsGameRunning() => Phase is LevelPhase.Battle or LevelPhase.Won && !isPaused && !Main.DebugManager.IsConsoleActive();

    /// <summary>Whether the lawn and the tools take no orders. Dialogs and talks can always be answered.</summary>
    public bool IsInputDisabled() =>
        Phase is LevelPhase.Empty or LevelPhase.Won || IsOpeningExtraScene() || Main.Scene.HasPanel() || inputAndUIDisabled || Talks.IsInterrupting
        || Main.DebugManager.IsConsoleActive();

    public bool IsPauseDisabled() => Phase == LevelPhase.Empty || level.IsPauseDisabled();

    public void SetUIAndInputDisabled(bool disabled)
    {
        inputAndUIDisabled = disabled;
        ui!.SetUIDisabled(disabled);
    }
}
