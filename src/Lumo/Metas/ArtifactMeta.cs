/*
 * Carries the name, tooltip, picture and unlock conditions of an artifact, read from XML. Missing
 * texts become empty strings. The order is counted by the list that reads the document and is
 * passed in.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>An artifact as the player sees it.</summary>
public sealed class ArtifactMeta
{
    public required string ID { get; init; }
    public required string Name { get; init; }
    public required string Tooltip { get; init; }
    public XMLConditionList? UnlockConditions { get; init; }
    public SpriteReference? Sprite { get; init; }
    /// <summary>The place among all artifacts of the document.</summary>
    public int Order { get; private init; }

    public static ArtifactMeta? FromXmlNode(XElement node, string defaultNsp, int order)
    {
        // The caller has raised its counter before this check, so a rejected element still uses up
        // a number: with the second of three dropped, the others have 0 and 2.
        if (!node.TryGetAttributeName("id", "The ID of an ArtifactMeta is invalid.", out var id))
            return null;
        return new ArtifactMeta
        {
            ID = id,
            Name = node.GetAttribute("name") ?? string.Empty,
            Tooltip = node.GetAttribute("tooltip") ?? string.Empty,
            UnlockConditions = XMLHelper.GetUnlockConditionsOrObsolete(node, "unlock", "unlock", defaultNsp),
            Sprite = node.GetAttributeSpriteReference("sprite", defaultNsp),
            Order = order,
        };
    }
}
