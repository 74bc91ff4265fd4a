/*
 * Reads a character in two steps: its variants first as templates, then each resolved against all
 * of them into a finished picture.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Somebody who talks, with all faces and clothes.</summary>
public sealed class TalkCharacterMeta
{
    public required string id { get; init; }
    public required string name { get; init; }
    /// <summary>How the pictures are drawn.</summary>
    public bool faceRight { get; init; }
    public required IReadOnlyList<TalkCharacterVariant> variants { get; init; }

    public static TalkCharacterMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a TalkCharacterMeta is invalid.", out var id))
            return null;
        // The templates have to be complete before any is resolved, since a variant may name a
        // parent that stands after it.
        var templates = node.GetChildren("variant").ReadEach(n => TalkCharacterVariantTemplate.FromXmlNode(n, defaultNsp));
        return new TalkCharacterMeta
        {
            id = id,
            name = node.GetAttribute("name") ?? string.Empty,
            faceRight = node.GetAttributeBool("faceRight") ?? false,
            variants = [.. templates.Select(template => template.ToVariant(templates))],
        };
    }

    /// <summary>
    /// Null when no variant has this id; of several with the same id the first wins.
    /// </summary>
    public TalkCharacterVariant? GetVariant(NamespaceID? id) => variants.FirstOrDefault(variant => variant.id == id);
    /// <summary>
    /// Null for a character without variants.
    /// </summary>
    public TalkCharacterVariant? GetFirstVariant() => variants.FirstOrDefault();
}
