using Lumo.View.Dialogs.Options;

namespace Lumo.Options.Dialogs;

// The options that content defines. Whether a change counts at once is theirs to say.
public sealed partial class OptionsDialogController
{
    private static readonly NamespaceID resolution = LogicOptionWidgetID.resolution;

    private OptionsDialogMoreOptionsPage MorePage => ui!.MoreOptions;

    private void ListenToMoreOptionsPage()
    {
        MorePage.OnToggleValueChanged += (row, value) => Find<OptionToggleDefinition>(row)?.OnValueChanged(context!, value);
        MorePage.OnSliderValueChanged += OnMoreSliderValueChanged;
        MorePage.OnSliderEnd += (row, value) => Find<OptionSliderDefinition>(row)?.OnEndEdit(context!, value);
        MorePage.OnDropdownValueChanged += (row, index) => Find<OptionDropdownDefinition>(row)?.OnValueChanged(context!, index);
        MorePage.OnButtonClick += OnMoreButtonClick;
        MorePage.OnBackClick += () => ui!.SetPage(OptionsDialog.Page.Main);
        MorePage.OnTooltipShow += OnTooltipShow;
        MorePage.OnTooltipHide += OnTooltipHide;
    }

    private void UpdateMoreOptionsPageWidgets()
    {
        if (context is null)
            return;
        var categories = Main.Game.GetDefinitions<OptionWidgetDefinition>(LogicDefinitionTypes.OPTION_WIDGET)
            .OrderBy(static widget => widget.GetOrder())
            .Where(widget => widget.ShouldEnable(context) && NamespaceID.IsValid(widget.GetCategoryID()))
            .GroupBy(static widget => widget.GetCategoryID())
            .Select(group => (Meta: Main.ResourceManager.GetOptionCategoryMeta(group.Key), Widgets: group.Select(GetWidgetViewData)))
            .Where(static category => category.Meta is not null)
            .Select(static category => new MoreOptionsCategoryViewData(
                Main.LanguageManager._p(LogicStrings.CONTEXT_OPTION_CATEGORY, category.Meta!.Label), [.. category.Widgets]));
        MorePage.UpdateOptions(new MoreOptionsViewData([.. categories]));
    }

    private OptionWidgetsViewData GetWidgetViewData(OptionWidgetDefinition widget)
    {
        var viewData = new OptionWidgetsViewData
        {
            type = widget.GetItemType(),
            label = widget switch
            {
                OptionSliderDefinition slider => GetLabel(widget, slider.GetLabelValue(context!, slider.GetValue(context!))),
                OptionButtonDefinition button => GetLabel(widget, button.GetLabelValue(context!)),
                _ => GetLabel(widget),
            },
            tooltipText = widget.GetTooltip() ?? string.Empty,
            tooltipContext = LogicStrings.CONTEXT_OPTION_TOOLTIP,
            namespaceID = widget.GetID(),
        };
        return widget switch
        {
            OptionToggleDefinition toggle => viewData with { value = toggle.GetValue(context!) },
            OptionDropdownDefinition dropdown => viewData with { value = dropdown.GetValue(context!), dropdownOptions = GetItems(dropdown) },
            OptionSliderDefinition slider => viewData with
            {
                value = slider.GetValue(context!),
                sliderWholeNumbers = slider.IsSliderWholeNumbers(),
                sliderMinValue = slider.GetSliderMinValue(),
                sliderMaxValue = slider.GetSliderMaxValue(),
            },
            _ => viewData,
        };
    }

    private static string GetLabel(OptionWidgetDefinition widget, params object?[] args) =>
        Main.LanguageManager._p(LogicStrings.CONTEXT_OPTION_NAME, widget.GetLabel() ?? string.Empty, args);

    private List<string> GetItems(OptionDropdownDefinition dropdown)
    {
        var items = new List<string>();
        dropdown.FillItems(context!, items);
        return items;
    }

    // Nothing, too, for a row that is of another kind than its option.
    private T? Find<T>(OptionWidgets row) where T : OptionWidgetDefinition => context is null || row.GetOptionID() is not { } id
        ? null
        : Main.Game.GetDefinition<OptionWidgetDefinition>(LogicDefinitionTypes.OPTION_WIDGET, id) as T;

    private void OnMoreSliderValueChanged(OptionWidgets row, float value)
    {
        if (Find<OptionSliderDefinition>(row) is not { } slider)
            return;
        slider.OnValueChanged(context!, value);
        row.SetSliderText(GetLabel(slider, slider.GetLabelValue(context!, value)));
    }

    private void OnMoreButtonClick(OptionWidgets row)
    {
        if (Find<OptionButtonDefinition>(row) is not { } button)
            return;
        button.OnClick();
        row.SetButtonText(GetLabel(button, button.GetLabelValue(context!)));
    }

    private void OnResolutionChanged(int width, int height)
    {
        if (context is null || MorePage.GetWidgetsByID(resolution) is not { } row || Find<OptionDropdownDefinition>(row) is not { } dropdown)
            return;
        row.SetDropdownOptions(GetItems(dropdown));
        row.SetDropdownValue(dropdown.GetValue(context));
    }

    // The desktop can switch it, too.
    private void OnOptionChangedBool(NamespaceID id, bool value)
    {
        if (context is not null && id == LogicOptionItemID.fullscreen)
            MorePage.GetWidgetsByID(LogicOptionWidgetID.fullscreen)?.SetToggleValue(value);
    }
}
