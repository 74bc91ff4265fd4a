using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>Where players choose, rename, delete, export and import their profiles.</summary>
public sealed class UserManageDialog : Dialog
{
    public UserManageList? userList;
    public Button? renameButton;
    public Button? deleteButton;
    public Button? switchButton;
    public Button? backButton;
    public Button? importButton;
    public Button? exportButton;

    private readonly Dictionary<ButtonType, Button> buttons = [];

    public event Action<int>? OnUserSelect;
    public event Action? OnCreateNewUserButtonClick;
    public event Action<ButtonType>? OnButtonClick;

    public enum ButtonType
    {
        Rename = 0,
        Delete = 1,
        Switch = 2,
        Back = 3,
        Import = 4,
        Export = 5,
    }

    public void UpdateUsers(UserNameItemViewData[] names) => userList!.UpdateUsers(names);
    public void SelectUser(int index) => userList!.SelectUser(index);
    public void SetCreateNewUserActive(bool active) => userList!.SetCreateNewUserActive(active);
    public void SetButtonInteractable(ButtonType type, bool interactable) => buttons.GetValueOrDefault(type)?.Interactable = interactable;

    protected override void OnCreate()
    {
        Add(ButtonType.Rename, renameButton);
        Add(ButtonType.Delete, deleteButton);
        Add(ButtonType.Switch, switchButton);
        Add(ButtonType.Back, backButton);
        Add(ButtonType.Import, importButton);
        Add(ButtonType.Export, exportButton);
        userList!.OnUserSelect += index => OnUserSelect?.Invoke(index);
        userList.OnCreateNewUserButtonClick += () => OnCreateNewUserButtonClick?.Invoke();
    }

    private void Add(ButtonType type, Button? button)
    {
        if (button is null)
            return;
        buttons[type] = button;
        button.OnClick += () => OnButtonClick?.Invoke(type);
    }
}
