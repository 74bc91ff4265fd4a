using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>How often an enemy is chosen. From one flag to another it comes less and less.</summary>
public sealed record SpawnWeightMeta(int Base, int DecreaseStart, int DecreaseEnd, int DecreasePerFlag)
{
    public static SpawnWeightMeta FromXmlNode(XElement node) => new(
        node.GetAttributeInt("base") ?? 0,
        node.GetAttributeInt("decreaseStart") ?? 0,
        node.GetAttributeInt("decreaseEnd") ?? 0,
        node.GetAttributeInt("decreasePerFlag") ?? 0);
}
