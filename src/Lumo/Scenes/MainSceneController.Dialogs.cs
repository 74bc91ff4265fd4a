using Lumo.Platform.Widgets;

namespace Lumo.Scenes;

// One question at a time.
public sealed partial class MainSceneController
{
    private const float TIME_TO_READ = 0.6f;
    private const float DOUBLE_CLICK = 0.35f;

    private readonly Queue<string> notices = [];

    /// <summary>Tells which option was chosen, once the dialog has closed.</summary>
    public void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect = null)
    {
        ui.ShowDialog(title, desc, options, onSelect);
        // Stories ask for yes and no, too, or only tell something.
        ui.dialog.AnswersKeys = options.Length == 1 || options.SequenceEqual([Translate(LogicStrings.YES), Translate(LogicStrings.NO)]);
        ui.HoldAnswers(TIME_TO_READ);
        ui.AskAgain = () => ShowDialog(title, desc, options, onSelect);
    }

    /// <summary>The dialog stays until the work that the choice began is done.</summary>
    public void ShowDialogTask(string title, string desc, string[] options, Func<int, Task>? onSelect = null) =>
        ui.ShowDialogTask(title, desc, options, onSelect);

    public void ShowDialogMessage(string title, string desc, Action? onSelect = null) =>
        ShowQuestion(title, desc, [Translate(LogicStrings.CONFIRM)], null, _ => onSelect?.Invoke());

    public Task ShowDialogMessageAsync(string title, string desc)
    {
        var closed = new TaskCompletionSource();
        ShowDialogMessage(title, desc, closed.SetResult);
        return closed.Task;
    }

    public void ShowDialogSelect(string title, string desc, Action<bool>? onSelect = null) =>
        ShowQuestion(title, desc, [Translate(LogicStrings.YES), Translate(LogicStrings.NO)], null, index => onSelect?.Invoke(index == 0));

    public void ShowDialogSelectTask(string title, string desc, Func<bool, Task>? onSelect = null) =>
        ShowQuestion(title, desc, [Translate(LogicStrings.YES), Translate(LogicStrings.NO)], onSelect is null ? null : index => onSelect(index == 0), null);

    public Task<bool> ShowDialogSelectAsync(string title, string desc)
    {
        var chosen = new TaskCompletionSource<bool>();
        ShowDialogSelect(title, desc, chosen.SetResult);
        return chosen.Task;
    }

    /// <summary>An empty name when the player thought better of it.</summary>
    public Task<string> ShowInputNameDialogAsync(InputNameType type) => inputNameDialog.Show(type);
    public Task<string> ShowInputNameDialogRenameAsync(int userIndex) => inputNameDialog.ShowRename(userIndex);
    public Task<string> ShowInputNameDialogTakenAsync(string name) => inputNameDialog.ShowTaken(name);

    /// <summary>The slot that was emptied, or -1.</summary>
    public Task<int> ShowDeleteUserDialogAsync(UserDataItem?[] users) => deleteUserDialog.Show(users);

    /// <summary>Tells the player what he has to know as soon as he is asked nothing else.</summary>
    public void Tell(string notice) => notices.Enqueue(notice);

    public bool HasDialog() => ui.HasDialog();

    // One that can be answered by keys, too.
    private void ShowQuestion(string title, string desc, string[] options, Func<int, Task>? onSelect, Action<int>? postSelect)
    {
        ui.ShowDialogTask(title, desc, options, onSelect, postSelect);
        ui.dialog.AnswersKeys = true;
        ui.IgnoreSecondClick(DOUBLE_CLICK);
        ui.AskAgain = () => ShowQuestion(title, desc, options, onSelect, postSelect);
    }

    // It is read when its dialog was closed; a question may take its place before. Whoever writes would go on writing below it.
    private void ShowNotices()
    {
        if (notices.TryPeek(out var notice) && !HasDialog() && Tree.Share<TextFocus>().Field is null)
            ShowDialogMessage(Translate(LogicStrings.WARNING), notice, () => notices.Dequeue());
    }

    private static string Translate(string text) => Main.LanguageManager.GetText(text);
}
