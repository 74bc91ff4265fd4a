using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Something that the store sells, perhaps in several steps.</summary>
public sealed class ProductMeta
{
    public required string ID { get; init; }
    public SpriteReference? Sprite { get; init; }
    public NamespaceID? BlueprintID { get; init; }
    public XMLConditionList? UnlockConditions { get; init; }
    public required ProductTalkMeta[] Talks { get; init; }
    public required ProductStageMeta[] Stages { get; init; }
    /// <summary>The place among all products of the document.</summary>
    public int Index { get; private init; }

    public static ProductMeta FromXmlNode(XElement node, string defaultNsp, int index) => new()
    {
        ID = node.GetAttribute("id") ?? string.Empty,
        Sprite = node.GetAttributeSpriteReference("sprite", defaultNsp),
        BlueprintID = node.GetAttributeNamespaceID("blueprintId", defaultNsp),
        UnlockConditions = XMLHelper.GetUnlockConditionsOrObsolete(node, "unlock", "required", defaultNsp),
        Talks = node.GetChild("talks")?.GetChildren("talk").ReadEach(n => ProductTalkMeta.FromXmlNode(n, defaultNsp)) ?? [],
        Stages = [.. node.GetChild("stages")?.GetChildren("stage").Select(n => ProductStageMeta.FromXmlNode(n, defaultNsp)) ?? []],
        Index = index,
    };

    /// <summary>Without a name it cannot be sold.</summary>
    public bool IsEmpty() => string.IsNullOrEmpty(ID);

    /// <summary>What a shopkeeper says of it.</summary>
    public string GetMessage(NamespaceID? characterId) => Array.Find(Talks, talk => talk.Character == characterId)?.Text ?? string.Empty;
}
