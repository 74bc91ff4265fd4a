using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Mainmenu;

public sealed class AchievementsUI : Component
{
    public ElementList entryList = null!;
    public Button backButton = null!;

    public event Action? OnReturnClick;

    public void UpdateAchievements(AchievementEntryViewData[] entries) =>
        entryList.updateList(entries.Length, (i, item) => item.Get<AchievementEntryUI>()!.UpdateEntry(entries[i]));

    protected override void OnCreate() => backButton.OnClick += () => OnReturnClick?.Invoke();
}
