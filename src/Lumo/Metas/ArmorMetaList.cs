/*
 * Reads the armor slots and the armors from two separate sections of one XML element; either
 * section may be missing and then gives an empty array.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The armors of a mod and where they are worn.</summary>
public sealed class ArmorMetaList(ArmorSlotMeta[] slots, ArmorMeta[] metas)
{
    public ArmorSlotMeta[] slots { get; } = slots;
    public ArmorMeta[] metas { get; } = metas;

    public static ArmorMetaList FromXmlNode(XElement node, string defaultNsp) => new(
        node.GetChild("slots")?.GetChildren().ReadEach(n => ArmorSlotMeta.FromXmlNode(n, defaultNsp)) ?? [],
        node.GetChild("entries")?.GetChildren().ReadEach(n => ArmorMeta.FromXmlNode(n, defaultNsp)) ?? []);
}
