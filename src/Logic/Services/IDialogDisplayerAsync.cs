namespace Lumo.Logic.Services;

/// <summary>Shows a dialog and awaits the index of the chosen option.</summary>
public interface IDialogDisplayerAsync
{
    Task<int> ShowDialogAsync(string title, string desc, string[] options);
}
