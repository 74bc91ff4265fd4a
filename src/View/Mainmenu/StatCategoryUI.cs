using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Mainmenu;

/// <summary>What was counted of one kind. Its list opens with an arrow.</summary>
public sealed class StatCategoryUI : Component
{
    public SceneObject expandArrowTransform = null!;
    public Button expandArrowButton = null!;
    public SceneObject entriesRoot = null!;
    public ElementList entryList = null!;
    public Label titleText = null!;
    public Label sumText = null!;

    public void UpdateCategory(StatCategoryViewData viewData)
    {
        (titleText.Text, sumText.Text) = (viewData.title, viewData.sum);
        entryList.updateList(viewData.entries.Length, (i, item) => item.Get<StatEntryUI>()!.UpdateEntry(viewData.entries[i]));
    }

    public bool IsExpanded() => entriesRoot.Active;

    public void SetExpanded(bool expanded)
    {
        expandArrowTransform.LocalAngles = new(0, 0, expanded ? -90 : 0);
        entriesRoot.Active = expanded;
    }

    protected override void OnCreate() => expandArrowButton.OnClick += () => SetExpanded(!IsExpanded());
}
