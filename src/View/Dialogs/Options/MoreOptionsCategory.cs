using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs.Options;

/// <summary>Options under one heading.</summary>
public sealed class MoreOptionsCategory : OptionWidgetEvents, IOptionsDialogElement
{
    public Label? label;
    public ElementList? list;

    public event Action<OptionWidgets>? OnButtonClicked;

    public void UpdateOptions(MoreOptionsCategoryViewData viewData)
    {
        label!.Text = viewData.label;
        list!.updateList(viewData.widgets.Length, (i, item) => UpdateRow(item, viewData.widgets[i]), Listen, Ignore);
    }

    public OptionWidgets? GetWidgetsByID(NamespaceID id) => list!.getElements<OptionWidgets>().FirstOrDefault(row => row!.GetOptionID() == id);

    private static void UpdateRow(SceneObject item, OptionWidgetsViewData viewData)
    {
        item.Get<OptionWidgets>()!.UpdateWidgets(viewData);
        if (item.Get<TooltipHandler>() is { } handler)
            (handler.text, handler.context) = (viewData.tooltipText ?? "", viewData.tooltipContext ?? "");
    }

    private void Listen(SceneObject item)
    {
        var row = item.Get<OptionWidgets>()!;
        row.OnToggleValueChanged += TellToggle;
        row.OnSliderValueChanged += TellSlider;
        row.OnSliderEnd += TellSliderEnd;
        row.OnDropdownValueChanged += TellDropdown;
        row.OnButtonClicked += TellButton;
        if (item.Get<TooltipHandler>() is not { } handler)
            return;
        handler.OnPointerEnter += ShowTooltip;
        handler.OnPointerExit += HideTooltip;
    }

    private void Ignore(SceneObject item)
    {
        var row = item.Get<OptionWidgets>()!;
        row.OnToggleValueChanged -= TellToggle;
        row.OnSliderValueChanged -= TellSlider;
        row.OnSliderEnd -= TellSliderEnd;
        row.OnDropdownValueChanged -= TellDropdown;
        row.OnButtonClicked -= TellButton;
        if (item.Get<TooltipHandler>() is not { } handler)
            return;
        handler.OnPointerEnter -= ShowTooltip;
        handler.OnPointerExit -= HideTooltip;
    }

    private void TellButton(OptionWidgets row) => OnButtonClicked?.Invoke(row);
}
