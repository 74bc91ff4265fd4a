using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What the player sees of an option's control, which code defines.</summary>
public sealed class OptionWidgetMeta
{
    private static readonly Dictionary<string, OptionWidgetType> types = new()
    {
        ["button"] = OptionWidgetType.Button,
        ["toggle"] = OptionWidgetType.Toggle,
        ["dropdown"] = OptionWidgetType.Dropdown,
        ["slider"] = OptionWidgetType.Slider,
    };

    public OptionWidgetType Type { get; init; }
    public required string ID { get; init; }
    public int Order { get; init; }
    public required NamespaceID Category { get; init; }
    public required string Label { get; init; }
    public required string Tooltip { get; init; }
    public float SliderMinValue { get; init; }
    public float SliderMaxValue { get; init; }
    public bool SliderWholeNumber { get; init; }

    public static OptionWidgetMeta? FromXmlNode(XElement node, string defaultNsp, int order)
    {
        if (!node.TryGetAttributeName("id", "The id of a OptionWidgetMeta is invalid.", out var id)
            || !node.TryGetRequiredNamespaceID("category", defaultNsp, "The category of a OptionWidgetMeta is invalid.", out var category))
            return null;
        if (!types.TryGetValue(node.Name.LocalName, out var type))
            node.ReportMistake($"there are no controls of the type {node.Name.LocalName}");
        return new OptionWidgetMeta
        {
            Type = type,
            ID = id,
            Order = order,
            Category = category,
            Label = node.GetAttribute("label") ?? string.Empty,
            Tooltip = node.GetChild("tooltip") is { } tooltip ? XMLHelper.ConcatNodeParagraphs(tooltip) : string.Empty,
            SliderMinValue = node.GetAttributeFloat("minValue") ?? 0,
            SliderMaxValue = node.GetAttributeFloat("maxValue") ?? 1,
            SliderWholeNumber = node.GetAttributeBool("wholeNumber") ?? false,
        };
    }
}
