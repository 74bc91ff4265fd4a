using Lumo.View.Dialogs;

namespace Lumo.Mainmenu;

// Who plays. The dialog lists the current player first.
public sealed partial class MainmenuController
{
    private const string ERROR_MESSAGE_UNABLE_TO_DELETE_USER = "无法删除用户：{0}";
    private const string ERROR_MESSAGE_UNABLE_TO_SWITCH_TO_USER = "无法切换至用户：{0}";
    private const string ERROR_MESSAGE_NO_SPARE_USERS_TO_SWITCH = "没有其他有效的用户可供切换。";
    private const string SWITCH_WITHOUT_SAVING = "不保存并切换";

    private int[]? managingUserIndexes;
    private int selectedUserArrayIndex = -1;

    private bool IsUserFull => managingUserIndexes?.Length >= SaveManager.MAX_USER_COUNT;

    private int GetSelectedUserIndex() => managingUserIndexes is not null && selectedUserArrayIndex >= 0 ? managingUserIndexes[selectedUserArrayIndex] : -1;

    private void ListenToUserManageDialog()
    {
        ui.OnUserManageDialogButtonClick += OnUserManageDialogButtonClick;
        ui.OnUserManageDialogUserSelect += index =>
        {
            selectedUserArrayIndex = index;
            UpdateUserManageButtons();
        };
        ui.OnUserManageDialogCreateNewUserButtonClick += () => Unawaited.Do(CreateNewUser);
    }

    private void ShowUserManageDialog()
    {
        ui.SetUserManageDialogVisible(true);
        RefreshUserManageDialog();
    }

    private void HideUserManageDialog()
    {
        (managingUserIndexes, selectedUserArrayIndex) = (null, -1);
        ui.SetUserManageDialogVisible(false);
    }

    /// <param name="selected">The slot to be selected, if it is not the current player's.</param>
    private void RefreshUserManageDialog(int selected = -1)
    {
        var saves = Main.SaveManager;
        var current = saves.GetCurrentUserIndex();
        managingUserIndexes = [current, .. Enumerable.Range(0, saves.GetAllUsers().Length).Where(index => index != current && saves.UserExists(index))];
        selectedUserArrayIndex = Math.Max(0, Array.IndexOf(managingUserIndexes, selected));
        ui.UpdateUserManageDialog([.. managingUserIndexes.Select(index => GetViewData(saves.GetUserName(index) ?? string.Empty))], selectedUserArrayIndex);
        UpdateUserManageButtons();

        static UserNameItemViewData GetViewData(string name) =>
            new(name, name.Length > 0 && Main.Game.IsSpecialUserName(name) ? Color.Red : Color.Black);
    }

    private void UpdateUserManageButtons()
    {
        var isSelected = selectedUserArrayIndex >= 0;
        ui.SetUserManageCreateNewUserActive(!IsUserFull);
        ui.SetUserManageButtonInteractable(UserManageDialog.ButtonType.Rename, isSelected);
        ui.SetUserManageButtonInteractable(UserManageDialog.ButtonType.Delete, isSelected && managingUserIndexes?.Length > 1);
        ui.SetUserManageButtonInteractable(UserManageDialog.ButtonType.Switch, isSelected && GetSelectedUserIndex() != Main.SaveManager.GetCurrentUserIndex());
        ui.SetUserManageButtonInteractable(UserManageDialog.ButtonType.Import, !IsUserFull);
        ui.SetUserManageButtonInteractable(UserManageDialog.ButtonType.Export, isSelected);
    }

    private void OnUserManageDialogButtonClick(UserManageDialog.ButtonType type)
    {
        switch (type)
        {
            case UserManageDialog.ButtonType.Rename:
                Unawaited.Do(() => AskToRename(GetSelectedUserIndex()));
                break;
            case UserManageDialog.ButtonType.Delete:
                AskToDelete(GetSelectedUserIndex());
                break;
            case UserManageDialog.ButtonType.Switch:
                SaveAndSwitchUser(GetSelectedUserIndex());
                break;
            case UserManageDialog.ButtonType.Back:
                HideUserManageDialog();
                break;
            case UserManageDialog.ButtonType.Import:
                Unawaited.Do(Import);
                break;
            case UserManageDialog.ButtonType.Export:
                Unawaited.Do(() => Export(GetSelectedUserIndex()));
                break;
        }
    }

    private async Task CreateNewUser()
    {
        var name = await Main.Scene.ShowInputNameDialogAsync(InputNameType.CreateNewUser);
        if (name.Length == 0)
            return;
        var slot = -1;
        ChangeUsers(() => slot = Main.SaveManager.CreateNewUser(name));
        RefreshUserManageDialog(slot);
    }

    private async Task AskToRename(int slot)
    {
        if (!Main.SaveManager.CanRenameUser(Main.SaveManager.GetUserName(slot)))
        {
            Main.Scene.ShowDialogMessage(Translate(LogicStrings.HINT), Translate(LogicStrings.ERROR_MESSAGE_CANNOT_RENAME_THIS_USER));
            return;
        }
        if (await Main.Scene.ShowInputNameDialogRenameAsync(slot) is { Length: > 0 } name)
            RenameUser(slot, name);
    }

    private void RenameUser(int slot, string name)
    {
        ChangeUsers(() => Main.SaveManager.SetUserName(slot, name));
        if (managingUserIndexes is not null)
            RefreshUserManageDialog(slot);
        if (slot == Main.SaveManager.GetCurrentUserIndex())
            SetUserName(name);
    }

    // Whoever waits for the change goes on without it.
    private static void ChangeUsers(Action change)
    {
        try
        {
            change();
            Main.SaveManager.SaveUserList();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.LogException(exception);
            ShowError(MainManager.SAVING_FAILED, exception.Message);
        }
    }

    private void AskToDelete(int slot) => Main.Scene.ShowDialogSelect(
        Translate(LogicStrings.WARNING), Translate(LogicStrings.WARNING_DELETE_USER, Main.SaveManager.GetUserName(slot)), isSure =>
        {
            if (isSure)
                DeleteUser(slot);
        });

    private void SaveAndSwitchUser(int slot)
    {
        if (Main.SaveManager.TrySaveToFile() is { } problem)
            Main.AskToLoseProgress(problem, SWITCH_WITHOUT_SAVING, () => SwitchUser(slot));
        else
            SwitchUser(slot);
    }

    private void SwitchUser(int slot)
    {
        try
        {
            Main.SaveManager.SetCurrentUserIndex(slot);
            HideUserManageDialog();
            Reload();
            Main.SaveManager.TrySaveUserList();
        }
        catch (Exception exception)
        {
            Log.LogError($"Unable to switch to user{slot}'s save data : {exception}");
            ShowError(ERROR_MESSAGE_UNABLE_TO_SWITCH_TO_USER, exception.Message);
        }
    }

    private void DeleteUser(int slot)
    {
        try
        {
            if (slot == Main.SaveManager.GetCurrentUserIndex())
            {
                SwitchToOtherUserBeforeDelete(slot);
                HideUserManageDialog();
                Reload();
                Main.SaveManager.DeleteUser(slot);
            }
            else
            {
                Main.SaveManager.DeleteUser(slot);
                RefreshUserManageDialog();
            }
            Main.SaveManager.TrySaveUserList();
        }
        catch (Exception exception)
        {
            Log.LogError($"Unable to delete user{slot}'s save data : {exception}");
            ShowError(ERROR_MESSAGE_UNABLE_TO_DELETE_USER, exception.Message);
        }
    }

    private void SwitchToOtherUserBeforeDelete(int slot)
    {
        Main.SaveManager.SaveToFile();
        foreach (var other in managingUserIndexes!.Where(index => index != slot))
        {
            try
            {
                Main.SaveManager.SetCurrentUserIndex(other);
                return;
            }
            catch (Exception exception)
            {
                Log.LogError($"Unable to switch to user{other}'s save data while deleting user{slot} : {exception}");
            }
        }
        throw new InvalidOperationException(Translate(ERROR_MESSAGE_NO_SPARE_USERS_TO_SWITCH));
    }

    private static void ShowError(string text, params object?[] args) => Main.Scene.ShowDialogMessage(Translate(LogicStrings.ERROR), Translate(text, args));
}
