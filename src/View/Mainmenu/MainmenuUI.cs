using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs;
using Lumo.View.Dialogs.Options;

namespace Lumo.View.Mainmenu;

/// <summary>The room that the game begins in.</summary>
public sealed partial class MainmenuUI : Component
{
    public SceneObject rayblocker = null!;
    public StatsUI stats = null!;
    public AchievementsUI achievements = null!;
    public SceneObject backgroundLight = null!;
    public SceneObject backgroundDark = null!;
    public Label userNameText = null!;
    public Label userNameGoldText = null!;
    public Label versionText = null!;
    public Image windowViewSpriteRenderer = null!;
    public OptionsDialog optionsDialog = null!;
    public UserManageDialog userManageDialog = null!;

    public event Action<UserManageDialog.ButtonType>? OnUserManageDialogButtonClick;
    public event Action<int>? OnUserManageDialogUserSelect;
    public event Action? OnUserManageDialogCreateNewUserButtonClick;
    public event Action? OnStatsReturnButtonClick;
    public event Action? OnAchievementsReturnButtonClick;

    public OptionsDialog OptionsDialog => optionsDialog;

    public void SetVersion(string version) => versionText.Text = version;
    public void SetUserName(string name) => userNameText.Text = userNameGoldText.Text = name;
    public void SetUserNameColor(Color color) => userNameText.Color = color;

    /// <summary>For those who help the game most.</summary>
    public void SetUserNameGold(bool gold) => (userNameGoldText.Object.Active, userNameText.Object.Active) = (gold, !gold);

    public void SetOptionsDialogVisible(bool visible) => Show(optionsDialog, visible);
    public void SetUserManageDialogVisible(bool visible) => Show(userManageDialog, visible);

    public void UpdateUserManageDialog(UserNameItemViewData[] users, int selected)
    {
        userManageDialog.UpdateUsers(users);
        userManageDialog.ResetPosition();
        userManageDialog.SelectUser(selected);
    }

    public void SetUserManageButtonInteractable(UserManageDialog.ButtonType type, bool interactable) =>
        userManageDialog.SetButtonInteractable(type, interactable);
    public void SetUserManageCreateNewUserActive(bool active) => userManageDialog.SetCreateNewUserActive(active);

    public void SetWindowViewSprite(Sprite? sprite) =>
        (windowViewSpriteRenderer.Sprite, windowViewSpriteRenderer.Enabled) = (sprite, sprite is not null);

    public void SetBackgroundDark(bool dark) => (backgroundDark.Active, backgroundLight.Active) = (dark, !dark);
    public void SetRayblockerActive(bool active) => rayblocker.Active = active;
    public void UpdateStats(StatsViewData viewData) => stats.UpdateStats(viewData);
    public void UpdateAchievements(AchievementEntryViewData[] entries) => achievements.UpdateAchievements(entries);

    protected override void OnCreate()
    {
        FindButtons();
        userManageDialog.OnButtonClick += type => OnUserManageDialogButtonClick?.Invoke(type);
        userManageDialog.OnUserSelect += index => OnUserManageDialogUserSelect?.Invoke(index);
        userManageDialog.OnCreateNewUserButtonClick += () => OnUserManageDialogCreateNewUserButtonClick?.Invoke();
        stats.OnReturnClick += () => OnStatsReturnButtonClick?.Invoke();
        achievements.OnReturnClick += () => OnAchievementsReturnButtonClick?.Invoke();
    }

    private static void Show(Dialog dialog, bool visible)
    {
        dialog.Object.Active = visible;
        if (visible)
            dialog.ResetPosition();
    }
}
