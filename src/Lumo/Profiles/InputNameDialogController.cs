using Lumo.Platform.Scenes;
using Lumo.View.Dialogs;

namespace Lumo.Profiles;

/// <summary>Asks the player for a name, and does not let go of one that will not do.</summary>
public sealed class InputNameDialogController : GameComponent
{
    public InputNameDialog ui = null!;

    private InputNameType inputNameType;
    private int renamingUserIndex = -1;
    private TaskCompletionSource<string>? tcs;

    /// <summary>The name, or an empty text when the player thought better of it.</summary>
    public Task<string> Show(InputNameType type)
    {
        ui.Object.Active = true;
        ui.ResetPosition();
        ui.ClearContent();
        ui.SetCanCancel(type != InputNameType.Initialize);
        ui.SetHint(string.Empty);
        ui.SetErrorMessage(string.Empty);
        ui.ActivateInputField();
        inputNameType = type;
        return (tcs ??= new()).Task;
    }

    public Task<string> ShowRename(int userIndex)
    {
        var name = Show(InputNameType.Rename);
        renamingUserIndex = userIndex;
        ui.SetHint(Main.SaveManager.GetUserName(userIndex) ?? string.Empty);
        return name;
    }

    /// <summary>Asks for another name than one that is taken.</summary>
    public Task<string> ShowTaken(string taken)
    {
        var name = Show(InputNameType.Rename);
        ui.SetHint(taken);
        ui.SetErrorMessage(Main.LanguageManager.GetText(LogicStrings.ERROR_MESSAGE_NAME_DUPLICATE));
        return name;
    }

    public void Hide() => Close(string.Empty);

    /// <summary>What is wrong with a name; nothing when it will do.</summary>
    public string? ValidateUserName(string? name)
    {
        if (string.IsNullOrWhiteSpace(name))
            return LogicStrings.ERROR_MESSAGE_NAME_EMPTY;
        if (Main.SaveManager.HasDuplicateUserName(name, renamingUserIndex))
            return LogicStrings.ERROR_MESSAGE_NAME_DUPLICATE;
        return inputNameType == InputNameType.Rename && !Main.SaveManager.CanRenameUserTo(name) ? LogicStrings.ERROR_MESSAGE_CANNOT_USE_THIS_NAME : null;
    }

    protected override void OnCreate()
    {
        ui.OnConfirm += OnConfirm;
        ui.OnCancel += OnCancel;
    }

    private void OnConfirm(string name)
    {
        if (ValidateUserName(name) is { } problem)
            Refuse(problem);
        else
            Close(name);
    }

    private void OnCancel()
    {
        if (inputNameType == InputNameType.Initialize)
            Refuse(LogicStrings.ERROR_MESSAGE_CANNOT_CANCEL_NAME_INPUT);
        else
            Hide();
    }

    // The player can write another one at once.
    private void Refuse(string problem)
    {
        ui.SetErrorMessage(Main.LanguageManager.GetText(problem));
        ui.ActivateInputField();
    }

    private void Close(string name)
    {
        ui.Object.Active = false;
        (inputNameType, renamingUserIndex) = (InputNameType.None, -1);
        var asked = tcs;
        tcs = null;
        asked?.SetResult(name);
    }
}
