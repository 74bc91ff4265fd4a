using System.Xml.Linq;
using Lumo.Metas;

namespace Lumo.IO;

public static partial class XMLHelper
{
    /// <summary>The conditions in the child; in older documents, one identifier in an attribute.</summary>
    public static XMLConditionList? GetUnlockConditionsOrObsolete(XElement node, string childName, string attributeName, string defaultNsp)
    {
        if (node.GetChild(childName) is { } child)
            return XMLConditionList.FromXmlNode(child, defaultNsp);
        return node.GetAttributeNamespaceID(attributeName, defaultNsp) is { } id ? XMLConditionList.FromSingle(id) : null;
    }

    /// <summary>The same, with a list of identifiers in the attribute, of which every one is required.</summary>
    public static XMLConditionList? GetUnlockConditionsOrObsoleteArray(XElement node, string childName, string attributeName, string defaultNsp)
    {
        if (node.GetChild(childName) is { } child)
            return XMLConditionList.FromXmlNode(child, defaultNsp);
        return node.GetAttributeNamespaceIDArray(attributeName, defaultNsp) is { } ids ? XMLConditionList.FromMultiple(ids) : null;
    }
}
