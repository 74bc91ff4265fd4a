namespace Lumo.View.Dialogs.Options;

/// <summary>A row of the options that content defines.</summary>
/// <param name="value">A bool for a toggle, the chosen number for a dropdown, a float for a slider, null for a button.</param>
/// <param name="tooltipText">Not translated yet.</param>
public readonly record struct OptionWidgetsViewData(
    OptionWidgetType type, string label, object? value,
    bool sliderWholeNumbers, float sliderMinValue, float sliderMaxValue,
    string? tooltipText, string? tooltipContext, NamespaceID namespaceID, List<string>? dropdownOptions);
