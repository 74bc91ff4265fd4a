using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Where an enemy may come.</summary>
public sealed record SpawnTerrainMeta(NamespaceID[] ExcludedAreaTags, bool Water, bool Air)
{
    public static SpawnTerrainMeta FromXmlNode(XElement node, string defaultNsp) => new(
        node.GetAttributeNamespaceIDArray("excludedTags", defaultNsp) ?? [],
        node.GetAttributeBool("water") ?? false,
        node.GetAttributeBool("air") ?? false);
}
