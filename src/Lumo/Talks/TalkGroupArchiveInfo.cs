/*
 * Reads and writes the archive element of a talk group. A missing name is read as an empty string
 * and the name is written in any case, while background and music are written only when they are
 * valid, so an entry with nothing set still gives an element with an empty name.
 */
using System.Xml.Linq;

namespace Lumo.Talks;

/// <summary>How the archive lists a talk that was told.</summary>
public sealed class TalkGroupArchiveInfo
{
    public string name { get; init; } = string.Empty;
    public SpriteReference? background { get; init; }
    public NamespaceID? music { get; init; }
    public XMLConditionList? unlockConditions { get; init; }

    public static TalkGroupArchiveInfo FromXmlNode(XElement node, string defaultNsp) => new()
    {
        name = node.GetAttribute("name") ?? string.Empty,
        background = node.GetAttributeSpriteReference("background", defaultNsp),
        music = node.GetAttributeNamespaceID("music", defaultNsp),
        unlockConditions = XMLHelper.GetUnlockConditionsOrObsolete(node, "unlock", "unlock", defaultNsp),
    };

    public XElement ToXmlNode()
    {
        var node = new XElement("archive", new XAttribute("name", name));
        if (SpriteReference.IsValid(background))
            node.Add(new XAttribute("background", background));
        node.AddID("music", music);
        // Add ignores null, so without conditions no unlock element is written.
        node.Add(unlockConditions?.ToXmlNode("unlock"));
        return node;
    }
}
