using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Mainmenu;

public sealed class AchievementEntryUI : Component
{
    public Image iconImage = null!;
    public Image notEarnedIconImage = null!;
    public Label nameText = null!;
    public SceneObject earnedObj = null!;
    public Label descriptionText = null!;

    public void UpdateEntry(AchievementEntryViewData viewData)
    {
        (iconImage.Sprite, notEarnedIconImage.Sprite) = (viewData.icon, viewData.icon);
        (iconImage.Enabled, notEarnedIconImage.Enabled) = (viewData.icon is not null && viewData.earned, viewData.icon is not null && !viewData.earned);
        (nameText.Text, descriptionText.Text) = (viewData.name, viewData.description);
        // The mark shows itself anew each time.
        earnedObj.Active = false;
        earnedObj.Active = viewData.earned;
    }
}
