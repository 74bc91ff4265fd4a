/*
 * Pairs a category name with the texts of its entry elements; without a usable name it is null,
 * without entries the array is empty.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Those who did one kind of work.</summary>
public sealed record CreditsCategoryMeta(string Name, string[] Entries)
{
    public static CreditsCategoryMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("name", "The name of a CreditsCategoryMeta is invalid.", out var name)
            ? new CreditsCategoryMeta(name, [.. node.GetChildren("entry").Select(XMLHelper.GetInnerText)])
            : null;
}
