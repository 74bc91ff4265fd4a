using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Where models of a build show their armor.</summary>
public sealed class ModelArmorConfigMeta(string id, ModelArmorConfigMetaItem[] items)
{
    /// <summary>Of all models that name no other.</summary>
    public static readonly NamespaceID DEFAULT_ID = new("lumo", "default");

    public string ID { get; } = id;
    public ModelArmorConfigMetaItem[] Items { get; } = items;

    public static ModelArmorConfigMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The id of a ModelArmorConfigMeta is invalid.", out var id)
            ? new ModelArmorConfigMeta(id, [.. node.GetChildren("armor").Select(n => ModelArmorConfigMetaItem.FromXmlNode(n, defaultNsp))])
            : null;

    public ModelArmorConfigMetaItem? GetItem(NamespaceID? armorID, NamespaceID? slot) => IArmorPlace.Find(Items, armorID, slot);
    public Vector3 GetArmorOffset(NamespaceID? slotID, NamespaceID? armorID) => GetItem(armorID, slotID)?.Offset ?? Vector3.Zero;
    public string GetArmorAnchor(NamespaceID? slotID, NamespaceID? armorID) => GetItem(armorID, slotID)?.Anchor ?? string.Empty;
    public IEnumerable<string> GetAllArmorModelAnchors() => Items.Select(item => item.Anchor);
}
