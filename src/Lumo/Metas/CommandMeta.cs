/*
 * Describes a console command by its description and its variants, read from XML. The description
 * is the text of a child element, not an attribute, and is empty when that child is missing.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What a command does, and the ways to write it.</summary>
public sealed class CommandMeta
{
    public required string ID { get; init; }
    public required string Description { get; init; }
    /// <summary>Whether it works inside a level only.</summary>
    public bool InLevel { get; init; }
    public required CommandMetaVariant[] Variants { get; init; }

    public static CommandMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        // Only the command itself can be rejected; a variant is created even from an element that
        // lacks its attributes.
        if (!node.TryGetAttributeName("id", "The ID of a CommandMeta is invalid.", out var id))
            return null;
        return new CommandMeta
        {
            ID = id,
            Description = node.GetChild("description")?.GetInnerText() ?? string.Empty,
            InLevel = node.GetAttributeBool("inLevel") ?? false,
            Variants = node.GetChildren("variant").ReadEach(n => CommandMetaVariant.FromXmlNode(n, defaultNsp)),
        };
    }
}
