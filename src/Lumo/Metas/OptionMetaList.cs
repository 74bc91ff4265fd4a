using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A mod's options, and how the dialog of options shows them.</summary>
public sealed class OptionMetaList(OptionCategoryMeta[] categories, OptionItemMeta[] items, OptionWidgetMeta[] widgets)
{
    public OptionCategoryMeta[] categories { get; } = categories;
    public OptionItemMeta[] items { get; } = items;
    public OptionWidgetMeta[] widgets { get; } = widgets;

    public static OptionMetaList FromXmlNode(XElement node, string defaultNsp) => new(
        node.GetChild("categories")?.GetChildren("category").ReadEach(n => OptionCategoryMeta.FromXmlNode(n, defaultNsp)) ?? [],
        node.GetChild("items")?.GetChildren().ReadEach(n => OptionItemMeta.FromXmlNode(n, defaultNsp)) ?? [],
        [.. node.GetChild("widgets")?.GetChildren().Select((n, order) => OptionWidgetMeta.FromXmlNode(n, defaultNsp, order)).OfType<OptionWidgetMeta>() ?? []]);
}
