using System.Collections.Concurrent;
using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Lumo.View.DebugConsole;

namespace Lumo.DebugConsole;

/// <summary>Takes orders from those who look for mistakes.</summary>
public sealed partial class DebugConsoleController : GameComponent
{
    // Nobody takes them while the console is closed. The log has them all.
    private const int MOST_FAILURES = 50;

    private readonly List<string> commandHistory = [];
    private readonly ConcurrentQueue<string> failures = [];
    private int historyIndex = -1;
    private bool historyNavigated;
    private string? lastInput;
    private int lastCaret = -1;

    public bool keepHistoryBetweenSessions = true;
    public int maxHistorySize = 100;
    public DebugConsoleUI ui = null!;

    public void Show()
    {
        if (keepHistoryBetweenSessions)
        {
            commandHistory.Clear();
            Main.DebugManager.LoadCommandHistory(commandHistory);
        }
        Object.Active = true;
        ui.ActivateInputField();
    }

    public void Hide()
    {
        Object.Active = false;
        historyIndex = -1;
        ui.SetCommand(string.Empty);
    }

    public bool IsActive() => Object.Active;
    public string[] GetCommandHistory() => [.. commandHistory];
    public void ClearConsole() => ui.ClearConsole();
    public void Print(string text) => ui.Print(text);

    public void SetDefaultCommandPlaceholder()
    {
        if (ui.GetCommand().Length > 0)
            return;
        ui.SetCommand(CommandUtility.COMMAND_CHARACTER.ToString());
        ui.MoveToCommandEnd(false);
    }

    protected override void OnCreate()
    {
        ui.OnCloseClick += Hide;
        ui.OnArrowButtonClick += up => StepHistory(up ? 1 : -1);
        ui.OnSubmit += Submit;
        ui.OnInputFieldValueChanged += _ => UpdateSuggestions();
        ui.OnAutoCompleteItemClick += index =>
        {
            SetSuggestionIndex(currentSuggestionViewStart + index);
            Complete();
            ui.ActivateInputField();
        };
        ui.OnAutoCompleteArrowButtonClick += up => PageSuggestions(up ? -maxSuggestionCount : maxSuggestionCount);
        Log.Written += OnLogWritten;
    }

    protected override void OnDestroy() => Log.Written -= OnLogWritten;

    protected override void OnFrame(float deltaTime)
    {
        // Others write to the log from their own threads.
        while (failures.TryDequeue(out var failure))
            ui.Print(failure);
        TakeKeys();
        if (ui.GetCommand() != lastInput || ui.GetStringPosition() != lastCaret)
        {
            (lastInput, lastCaret) = (ui.GetCommand(), ui.GetStringPosition());
            UpdateSuggestions();
        }
        historyNavigated = false;
    }

    private void OnLogWritten(LogType type, string message, Exception? exception)
    {
        if (type is not (LogType.Error or LogType.Exception))
            return;
        failures.Enqueue($"<color=red>{message}</color>\n");
        if (failures.Count > MOST_FAILURES)
            failures.TryDequeue(out _);
    }

    private void TakeKeys()
    {
        var input = Main.InputManager;
        if (input.GetKeyDownOrHold(KeyCode.UpArrow))
            Press(-1);
        else if (input.GetKeyDownOrHold(KeyCode.DownArrow))
            Press(1);
        else if (input.Devices.GetKeyDown(KeyCode.Tab))
            Complete();
        else if (input.Devices.TakeKeyDown(KeyCode.Escape))
            Hide();
    }

    private void Press(int direction)
    {
        if (isAutoCompleteActive)
            MoveSuggestion(direction);
        else
            StepHistory(-direction);
    }

    private void StepHistory(int direction)
    {
        if (commandHistory.Count == 0)
            return;
        historyIndex = Math.Clamp(historyIndex + direction, -1, commandHistory.Count - 1);
        historyNavigated = true;
        ui.SetCommand(historyIndex < 0 ? string.Empty : commandHistory[historyIndex]);
        ui.MoveToCommandEnd(false);
    }

    private void Submit(string text)
    {
        if (text.Length > 0)
        {
            Remember(text);
            historyIndex = -1;
            Main.DebugManager.ExecuteCommand(text, 1);
        }
        ui.SetCommand(string.Empty);
        ui.MoveToCommandEnd(false);
        HideSuggestions();
        ui.ActivateInputField();
    }

    private void Remember(string line)
    {
        commandHistory.Remove(line);
        commandHistory.Insert(0, line);
        if (commandHistory.Count > maxHistorySize)
            commandHistory.RemoveRange(maxHistorySize, commandHistory.Count - maxHistorySize);
        if (keepHistoryBetweenSessions)
            Main.DebugManager.SaveCommandHistory(commandHistory);
    }
}
