namespace Lumo.Logic.Options;

/// <summary>How a control of the options dialog is shown.</summary>
[PropertyRegistryRegion("option_widget")]
public static class LogicOptionWidgetProps
{
    /// <summary>Text key of the widget's label.</summary>
    public static readonly PropertyMeta<string> LABEL = new("label");
    /// <summary>Text key of the tooltip.</summary>
    public static readonly PropertyMeta<string> TOOLTIP = new("tooltip");
    /// <summary>The dialog category that shows the widget.</summary>
    public static readonly PropertyMeta<NamespaceID> CATEGORY_ID = new("category_id");
    /// <summary>A slider moves in whole numbers.</summary>
    public static readonly PropertyMeta<bool> SLIDER_WHOLE_NUMBERS = new("slider_whole_numbers");
    /// <summary>Lower end of a slider.</summary>
    public static readonly PropertyMeta<float> SLIDER_MIN_VALUE = new("slider_min_value");
    /// <summary>Upper end of a slider.</summary>
    public static readonly PropertyMeta<float> SLIDER_MAX_VALUE = new("slider_max_value");
    /// <summary>Sort key; lower comes first.</summary>
    public static readonly PropertyMeta<int> ORDER = new("order");

    public static string? GetLabel(this OptionWidgetDefinition definition) => definition.GetProperty(LABEL);

    public static string? GetTooltip(this OptionWidgetDefinition definition) => definition.GetProperty(TOOLTIP);

    public static NamespaceID? GetCategoryID(this OptionWidgetDefinition definition) => definition.GetProperty(CATEGORY_ID);

    public static bool IsSliderWholeNumbers(this OptionWidgetDefinition definition) => definition.GetProperty(SLIDER_WHOLE_NUMBERS);

    public static float GetSliderMinValue(this OptionWidgetDefinition definition) => definition.GetProperty(SLIDER_MIN_VALUE);

    public static float GetSliderMaxValue(this OptionWidgetDefinition definition) => definition.GetProperty(SLIDER_MAX_VALUE);

    public static int GetOrder(this OptionWidgetDefinition definition) => definition.GetProperty(ORDER);
}
