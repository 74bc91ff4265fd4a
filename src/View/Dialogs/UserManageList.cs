using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>The names of all players, one of them chosen.</summary>
public sealed class UserManageList : Component
{
    public ElementList? userList;
    public Button? createNewUserButton;

    public event Action<int>? OnUserSelect;
    public event Action? OnCreateNewUserButtonClick;

    public void UpdateUsers(UserNameItemViewData[] names) => userList!.updateList(
        names.Length,
        (i, item) =>
        {
            var row = item.Get<UserManageItem>()!;
            row.SetName(names[i].name);
            row.SetColor(names[i].color);
        },
        item => item.Get<UserManageItem>()!.OnValueChanged += SelectItem,
        item => item.Get<UserManageItem>()!.OnValueChanged -= SelectItem);

    /// <summary>Chooses a name, and no other, without telling anybody.</summary>
    public void SelectUser(int index)
    {
        for (var i = 0; i < userList!.Count; i++)
            userList.getElement<UserManageItem>(i)!.SetIsOn(i == index);
    }

    public void SetCreateNewUserActive(bool active) => createNewUserButton!.Object.Active = active;

    protected override void OnCreate() => createNewUserButton!.OnClick += () => OnCreateNewUserButtonClick?.Invoke();

    private void SelectItem(UserManageItem item, bool isOn)
    {
        if (isOn)
            OnUserSelect?.Invoke(userList!.indexOf(item));
    }
}
