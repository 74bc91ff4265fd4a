using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What an almanac entry is drawn with: a sprite, a character's portrait or a model.</summary>
public sealed class AlmanacPicture
{
    public SpriteReference? sprite { get; private init; }
    public NamespaceID? character { get; private init; }
    public NamespaceID? model { get; private init; }

    public static AlmanacPicture FromXmlNode(XElement node, string defaultNsp) => new()
    {
        sprite = node.GetAttributeSpriteReference("sprite", defaultNsp),
        character = node.GetAttributeNamespaceID("character", defaultNsp),
        model = node.GetAttributeNamespaceID("model", defaultNsp),
    };
}
