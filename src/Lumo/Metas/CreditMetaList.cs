/*
 * Reads the credits of a mod from the category elements of its XML, leaving each element to
 * CreditsCategoryMeta.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Who made a mod.</summary>
public sealed class CreditMetaList(CreditsCategoryMeta[] categories)
{
    public CreditsCategoryMeta[] categories { get; } = categories;

    public static CreditMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren("category").ReadEach(n => CreditsCategoryMeta.FromXmlNode(n, defaultNsp)));
}
