/*
 * Runs the dialog in which the player picks a profile to delete, and hands back the freed slot
 * through a task. Show lists the occupied slots; the delete button asks for confirmation, deletes
 * the user, saves the user list and completes the task through Close. Hide completes it with -1
 * instead.
 */
using Lumo.Platform.Scenes;
using Lumo.View.Dialogs;

namespace Lumo.Profiles;

/// <summary>Lets the player make room for a new profile.</summary>
public sealed class DeleteUserDialogController : GameComponent
{
    public DeleteUserDialog ui = null!;

    private int selectedUserArrayIndex = -1;
    /// <summary>
    /// Maps a position in the shown list to a slot. With users in slots 0 and 2 it is [0, 2], so
    /// choosing position 1 deletes slot 2.
    /// </summary>
    private int[] managingUserIndexes = [];
    private TaskCompletionSource<int>? tcs;

    /// <summary>The slot that is free now, or -1.</summary>
    public Task<int> Show(UserDataItem?[] users)
    {
        ui.Object.Active = true;
        ui.ResetPosition();
        // A call while the dialog is already waiting shares the pending task and leaves the list
        // as it is.
        if (tcs is not null)
            return tcs.Task;
        managingUserIndexes = [.. Enumerable.Range(0, users.Length).Where(index => users[index] is not null)];
        ui.UpdateUsers([.. managingUserIndexes.Select(index => new UserNameItemViewData(users[index]!.Username ?? string.Empty, Color.Black))]);
        ui.SelectUser(0);
        OnUserSelect(0);
        return (tcs = new()).Task;
    }

    public void Hide() => Close(-1);

    protected override void OnCreate()
    {
        ui.OnUserSelect += OnUserSelect;
        ui.OnDeleteButtonClick += () => Unawaited.Do(Delete);
    }

    private void OnUserSelect(int index)
    {
        selectedUserArrayIndex = index;
        ui.SetDeleteButtonInteractable(index >= 0);
    }

    private async Task Delete()
    {
        var slot = managingUserIndexes[selectedUserArrayIndex];
        var title = Main.LanguageManager.GetText(LogicStrings.WARNING);
        var desc = Main.LanguageManager.GetText(LogicStrings.WARNING_DELETE_USER, Main.SaveManager.GetUserName(slot));
        // Declining leaves the dialog open and the task pending, and so does the error below, so
        // the player can choose again.
        if (!await Main.Scene.ShowDialogSelectAsync(title, desc))
            return;
        try
        {
            Main.SaveManager.DeleteUser(slot);
            Main.SaveManager.TrySaveUserList();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.LogException(exception);
            Main.Scene.ShowDialogMessage(Main.LanguageManager.GetText(LogicStrings.ERROR), exception.Message);
            return;
        }
        Close(slot);
    }

    private void Close(int slot)
    {
        ui.Object.Active = false;
        selectedUserArrayIndex = -1;
        // The field is cleared before SetResult, because code awaiting the task can run inside
        // that call and may call Show again, which must then start a new task.
        var asked = tcs;
        tcs = null;
        asked?.SetResult(slot);
    }
}
