using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Where and how large a body wears its armor.</summary>
public sealed class ShapeArmorMeta(ShapeArmorMetaItem[] items) : IShapeDefinitionArmor
{
    public ShapeArmorMetaItem[] Items { get; } = items;

    public static ShapeArmorMeta FromXmlNode(XElement node, string defaultNsp) =>
        new([.. node.GetChildren("armor").Select(n => ShapeArmorMetaItem.FromXmlNode(n, defaultNsp))]);

    public ShapeArmorMetaItem? GetItem(NamespaceID armorID, NamespaceID slot) => IArmorPlace.Find(Items, armorID, slot);
    public Vector3 GetArmorPosition(NamespaceID slotID, NamespaceID armorID) => GetItem(armorID, slotID)?.Position ?? Vector3.Zero;
    public Vector3 GetArmorScale(NamespaceID slotID, NamespaceID armorID) => GetItem(armorID, slotID)?.Scale ?? Vector3.One;
}
