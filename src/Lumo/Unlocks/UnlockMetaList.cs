/*
 * Gathers the unlock groups from the group children of a node; one with an invalid id reads as
 * null.
 */
using System.Xml.Linq;

namespace Lumo.Unlocks;

/// <summary>The unlock groups of a mod.</summary>
public sealed class UnlockMetaList(UnlockGroupMeta[] groups)
{
    public readonly UnlockGroupMeta[] groups = groups;

    public static UnlockMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren("group").ReadEach(n => UnlockGroupMeta.FromXmlNode(n, defaultNsp)));
}
