/*
 * Describes one armor: its type, its behaviours, its colliders and its property values.
 * FromXmlNode needs a usable id and returns null without one; the child elements behaviours,
 * colliders and props are optional.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A piece of armor as its document describes it.</summary>
public sealed class ArmorMeta
{
    public required string ID { get; init; }
    public bool Ignored { get; init; }
    public NamespaceID? Type { get; init; }
    /// <summary>
    /// Taken from the id attribute of each child of the behaviours element, whatever the child's
    /// tag is called.
    /// </summary>
    public required NamespaceID[] Behaviours { get; init; }
    public required ColliderConstructor[] ColliderConstructors { get; init; }
    /// <summary>The values by full property name.</summary>
    public required IReadOnlyDictionary<string, object?> Properties { get; init; }

    public static ArmorMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of an ArmorMeta is invalid.", out var id))
            return null;
        // An absent props element is handed to ToFullPropertyDictionary as null, so that helper
        // has to accept null.
        return new ArmorMeta
        {
            ID = id,
            Ignored = node.GetAttributeBool("ignored") ?? false,
            Type = node.GetAttributeNamespaceID("type", defaultNsp),
            Behaviours = node.GetChild("behaviours")?.GetChildren().ReadEach(n => n.GetAttributeNamespaceID("id", defaultNsp)) ?? [],
            ColliderConstructors = [.. node.GetChild("colliders")?.GetChildren().Select(MetaXMLParser.LoadColliderConstructor) ?? []],
            Properties = XMLHelper.ToFullPropertyDictionary(node.GetChild("props"), defaultNsp, EngineDefinitionTypes.ARMOR),
        };
    }
}
