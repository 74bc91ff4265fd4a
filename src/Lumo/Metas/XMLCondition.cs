/*
 * Holds one set of demands on what is unlocked, reads it from XML attributes, checks it against
 * the save data and writes it back under the same attribute names.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What the player must have unlocked, and what not, all of it together. Without any demand it is always met.</summary>
public sealed class XMLCondition : ICondition
{
    /// <summary>
    /// Null and an empty array mean the same to MeetsCondition: no demand of this kind.
    /// </summary>
    public NamespaceID[]? Required { get; init; }
    public NamespaceID[]? RequiredNot { get; init; }
    public NamespaceID[]? RequiredGroups { get; init; }
    public NamespaceID[]? RequiredNotGroups { get; init; }

    public static XMLCondition FromXmlNode(XElement node, string defaultNsp) => new()
    {
        Required = node.GetAttributeNamespaceIDArray("required", defaultNsp),
        RequiredNot = node.GetAttributeNamespaceIDArray("requiredNot", defaultNsp),
        RequiredGroups = node.GetAttributeNamespaceIDArray("requiredGroups", defaultNsp),
        RequiredNotGroups = node.GetAttributeNamespaceIDArray("requiredNotGroups", defaultNsp),
    };

    public static XMLCondition FromSingle(NamespaceID id) => FromMultiple([id]);
    public static XMLCondition FromMultiple(NamespaceID[] ids) => new() { Required = ids };

    /// <summary>
    /// Required a and b with requiredNot c is met when a and b are unlocked and c isn't. One
    /// unlocked id among the forbidden is enough to fail, one locked id among the required too.
    /// </summary>
    public bool MeetsCondition(IGlobalSaveData save) =>
        (Required is null || Array.TrueForAll(Required, save.IsUnlocked))
        && (RequiredGroups is null || Array.TrueForAll(RequiredGroups, save.IsGroupUnlocked))
        && (RequiredNot is null || !Array.Exists(RequiredNot, save.IsUnlocked))
        && (RequiredNotGroups is null || !Array.Exists(RequiredNotGroups, save.IsGroupUnlocked));

    public XElement ToXmlNode(string name)
    {
        var node = new XElement(name);
        Write("required", Required);
        Write("requiredNot", RequiredNot);
        Write("requiredGroups", RequiredGroups);
        Write("requiredNotGroups", RequiredNotGroups);
        return node;

        void Write(string attribute, NamespaceID[]? ids)
        {
            // Empty arrays are left out like null ones, which doesn't change the result of
            // MeetsCondition.
            if (ids is { Length: > 0 })
                XMLHelper.CreateAttribute(node, attribute, string.Join<NamespaceID>(' ', ids));
        }
    }
}
