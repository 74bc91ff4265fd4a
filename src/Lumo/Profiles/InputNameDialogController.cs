using Lumo.Platform.Scenes;
using Lumo.View.Dialogs;

namespace Lumo.Profiles;

/// <summary>Asks the player for a name, and does not let go of one that will not do.</summary>
public sealed class InputNameDialogController : Component
{
    private const string NAME_IS_EMPTY = "用户名不能为空";
    private const string NAME_IS_TAKEN = "已经存在该用户名";
    private const string NAME_IS_RESERVED = "无法重命名为该用户名";
    private const string NAME_IS_NEEDED = "第一次游戏必须输入用户名";

    public InputNameDialog ui = null!;

    private InputNameType inputNameType;
    private int renamingUserIndex = -1;
    private TaskCompletionSource<string>? tcs;

    private static MainManager Main => MainManager.Instance;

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
        ui.SetErrorMessage(Main.LanguageManager.GetText(NAME_IS_TAKEN));
        return name;
    }

    public void Hide() => Close(string.Empty);

    /// <summary>What is wrong with a name; nothing when it will do.</summary>
    public string? ValidateUserName(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return NAME_IS_EMPTY;
        if (Main.SaveManager.HasDuplicateUserName(name, renamingUserIndex))
            return NAME_IS_TAKEN;
        return inputNameType == InputNameType.Rename && !Main.SaveManager.CanRenameUserTo(name) ? NAME_IS_RESERVED : null;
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
            Refuse(NAME_IS_NEEDED);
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
