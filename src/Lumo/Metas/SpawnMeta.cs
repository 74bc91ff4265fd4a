using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>An enemy as waves bring it: what it costs, when and where it may come.</summary>
public sealed class SpawnMeta
{
    public const string TYPE_ENTITY = "entity";

    public required string ID { get; init; }
    /// <summary>All but "entity" have a class.</summary>
    public required string Type { get; init; }
    public NamespaceID? Entity { get; init; }
    public int EntityVariant { get; init; }
    public NamespaceID? PreviewEntity { get; init; }
    public int PreviewVariant { get; init; }
    /// <summary>In spawn points. What costs nothing never comes.</summary>
    public int SpawnLevel { get; init; }
    public int MinSpawnWave { get; init; }
    public int PreviewCount { get; init; }
    public bool NoEndless { get; init; }
    public SpawnTerrainMeta? Terrain { get; init; }
    public SpawnWeightMeta? Weight { get; init; }

    public static SpawnMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of a SpawnMeta is empty.", out var id))
            return null;
        var (entityNode, spawn, preview) = (node.GetChild("entity"), node.GetChild("spawn"), node.GetChild("preview"));
        var entity = entityNode?.GetAttributeNamespaceID("id", defaultNsp) ?? node.GetAttributeNamespaceID("entity", defaultNsp);
        var variant = entityNode?.GetAttributeInt("variant") ?? 0;
        return new SpawnMeta
        {
            ID = id,
            Type = node.GetAttribute("type") ?? TYPE_ENTITY,
            Entity = entity,
            EntityVariant = variant,
            PreviewEntity = preview?.GetAttributeNamespaceID("entity", defaultNsp) ?? entity,
            PreviewVariant = preview?.GetAttributeInt("variant") ?? variant,
            SpawnLevel = spawn?.GetAttributeInt("level") ?? 1,
            MinSpawnWave = spawn?.GetAttributeInt("minWave") ?? 0,
            PreviewCount = preview?.GetAttributeInt("count") ?? 1,
            NoEndless = node.GetAttributeBool("noEndless") ?? false,
            Terrain = node.GetChild("terrain") is { } terrain ? SpawnTerrainMeta.FromXmlNode(terrain, defaultNsp) : null,
            Weight = node.GetChild("weight") is { } weight ? SpawnWeightMeta.FromXmlNode(weight) : null,
        };
    }
}
