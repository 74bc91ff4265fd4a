namespace Lumo.Logic.Services;

/// <summary>Shows a dialog with a button an option and tells which one was chosen.</summary>
public interface IDialogDisplayer
{
    void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect = null);
}
