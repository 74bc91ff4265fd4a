using Lumo.Platform.Scenes;

namespace Lumo.View.Dialogs.Options;

/// <summary>All options that content defines.</summary>
public sealed class OptionsDialogMoreOptionsPage : OptionWidgetEvents
{
    public ElementList? categories;
    public TextButton? moreBackButton;

    public event Action<OptionWidgets>? OnButtonClick;
    public event Action? OnBackClick;

    public void UpdateOptions(MoreOptionsViewData viewData) => categories!.updateList(
        viewData.categories.Length, (i, item) => item.Get<MoreOptionsCategory>()!.UpdateOptions(viewData.categories[i]), Listen, Ignore);

    public OptionWidgets? GetWidgetsByID(NamespaceID id)
    {
        foreach (var category in categories!.getElements<MoreOptionsCategory>())
        {
            if (category!.GetWidgetsByID(id) is { } row)
                return row;
        }
        return null;
    }

    protected override void OnCreate() => moreBackButton!.Button.OnClick += () => OnBackClick?.Invoke();

    private void Listen(SceneObject item)
    {
        var category = item.Get<MoreOptionsCategory>()!;
        category.OnToggleValueChanged += TellToggle;
        category.OnSliderValueChanged += TellSlider;
        category.OnSliderEnd += TellSliderEnd;
        category.OnDropdownValueChanged += TellDropdown;
        category.OnButtonClicked += TellButton;
        category.OnTooltipShow += ShowTooltip;
        category.OnTooltipHide += HideTooltip;
    }

    private void Ignore(SceneObject item)
    {
        var category = item.Get<MoreOptionsCategory>()!;
        category.OnToggleValueChanged -= TellToggle;
        category.OnSliderValueChanged -= TellSlider;
        category.OnSliderEnd -= TellSliderEnd;
        category.OnDropdownValueChanged -= TellDropdown;
        category.OnButtonClicked -= TellButton;
        category.OnTooltipShow -= ShowTooltip;
        category.OnTooltipHide -= HideTooltip;
    }

    private void TellButton(OptionWidgets row) => OnButtonClick?.Invoke(row);
}
