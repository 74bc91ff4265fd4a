using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>Asks which player has to make room for a new one.</summary>
public sealed class DeleteUserDialog : Dialog
{
    public UserManageList? userList;
    public Button? deleteButton;

    public event Action<int>? OnUserSelect;
    public event Action? OnDeleteButtonClick;

    public void UpdateUsers(UserNameItemViewData[] names) => userList!.UpdateUsers(names);
    public void SelectUser(int index) => userList!.SelectUser(index);
    public void SetDeleteButtonInteractable(bool interactable) => deleteButton!.Interactable = interactable;

    protected override void OnCreate()
    {
        deleteButton!.OnClick += () => OnDeleteButtonClick?.Invoke();
        userList!.OnUserSelect += index => OnUserSelect?.Invoke(index);
        userList.SetCreateNewUserActive(false);
    }
}
