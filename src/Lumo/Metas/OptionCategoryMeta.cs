using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A heading among the options.</summary>
public sealed record OptionCategoryMeta(string ID, string Label)
{
    public static OptionCategoryMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The id of a OptionCategoryMeta is invalid.", out var id)
            ? new OptionCategoryMeta(id, node.GetAttribute("label") ?? string.Empty)
            : null;
}
