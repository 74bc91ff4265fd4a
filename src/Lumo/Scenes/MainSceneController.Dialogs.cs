namespace Lumo.Scenes;

// One question at a time.
public sealed partial class MainSceneController
{
    private const string CONFIRM = "确认";
    private const string YES = "是";
    private const string NO = "否";

    /// <summary>Tells which option was chosen, once the dialog has closed.</summary>
    public void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect = null) => throw Missing("dialog");

    /// <summary>The dialog stays until the work that the choice began is done.</summary>
    public void ShowDialogTask(string title, string desc, string[] options, Func<int, Task>? onSelect = null) => throw Missing("dialog");

    public void ShowDialogMessage(string title, string desc, Action? onSelect = null) => ShowDialog(title, desc, [Translate(CONFIRM)], _ => onSelect?.Invoke());

    public Task ShowDialogMessageAsync(string title, string desc)
    {
        var closed = new TaskCompletionSource();
        ShowDialogMessage(title, desc, closed.SetResult);
        return closed.Task;
    }

    public void ShowDialogSelect(string title, string desc, Action<bool>? onSelect = null) =>
        ShowDialog(title, desc, [Translate(YES), Translate(NO)], index => onSelect?.Invoke(index == 0));

    public void ShowDialogSelectTask(string title, string desc, Func<bool, Task>? onSelect = null) =>
        ShowDialogTask(title, desc, [Translate(YES), Translate(NO)], onSelect is null ? null : index => onSelect(index == 0));

    public Task<bool> ShowDialogSelectAsync(string title, string desc)
    {
        var chosen = new TaskCompletionSource<bool>();
        ShowDialogSelect(title, desc, chosen.SetResult);
        return chosen.Task;
    }

    public bool HasDialog() => false;

    private static string Translate(string text) => Global.Localization.GetText(text);
}
