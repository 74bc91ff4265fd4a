/*
 * Fills the statistics screen from one StatsViewData: the play time goes to a label, the direct
 * entries and the categories go through Fill into two lists. The back button is passed on as
 * OnReturnClick, so closing the screen is up to the subscriber.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Mainmenu;

/// <summary>What the player has done so far, in numbers.</summary>
public sealed class StatsUI : Component
{
    public Label playTimeText = null!;
    public ElementList? entryList;
    public ElementList? categoryList;
    public Button backButton = null!;

    public event Action? OnReturnClick;

    public void UpdateStats(StatsViewData viewData)
    {
        playTimeText.Text = viewData.playTimeText;
        Fill(entryList, viewData.entries.Length, (i, item) => item.Get<StatDirectEntryUI>()!.UpdateEntry(viewData.entries[i]));
        Fill(categoryList, viewData.categories.Length, (i, item) =>
        {
            var category = item.Get<StatCategoryUI>()!;
            category.UpdateCategory(viewData.categories[i]);
            // Each update collapses the category again, even if the player had opened it.
            category.SetExpanded(false);
        });
    }

    protected override void OnCreate() => backButton.OnClick += () => OnReturnClick?.Invoke();

    private static void Fill(ElementList? list, int count, Action<int, SceneObject> update)
    {
        // With a count of 0 the list's whole object is hidden, and a list that is null is skipped.
        list?.Object.Active = count > 0;
        list?.updateList(count, update);
    }
}
