using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A piece of music, and what the music room tells of it.</summary>
public sealed class MusicMeta
{
    public required string ID { get; init; }
    public required string Name { get; init; }
    public NamespaceID? MainTrack { get; init; }
    /// <summary>Plays along, and comes forward in battle.</summary>
    public NamespaceID? SubTrack { get; init; }
    public XMLConditionList? UnlockConditions { get; init; }
    public required string Source { get; init; }
    public required string Origin { get; init; }
    public required string Author { get; init; }
    public required string Description { get; init; }

    public static MusicMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a MusicMeta is invalid.", out var id))
            return null;
        var track = node.GetChild("track");
        return new MusicMeta
        {
            ID = id,
            Name = node.GetAttribute("name") ?? string.Empty,
            MainTrack = track?.GetAttributeNamespaceID("main", defaultNsp),
            SubTrack = track?.GetAttributeNamespaceID("sub", defaultNsp),
            UnlockConditions = XMLHelper.GetUnlockConditionsOrObsolete(node, "unlock", "unlock", defaultNsp),
            Source = node.GetChild("source")?.GetInnerText() ?? string.Empty,
            Origin = node.GetChild("origin")?.GetInnerText() ?? string.Empty,
            Author = node.GetChild("author")?.GetInnerText() ?? string.Empty,
            Description = node.GetChild("description") is { } description ? XMLHelper.ConcatNodeParagraphs(description) : string.Empty,
        };
    }
}
