using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What a blueprint card shows: a picture for each layout of the screen, or a model.</summary>
public sealed class BlueprintMetaIcon
{
    public BlueprintMetaIcon(XElement node, string defaultNsp, NamespaceID blueprintID)
    {
        var mobile = node.GetAttributeSpriteReference("mobile", defaultNsp);
        Mobile = SpriteReference.IsValid(mobile)
            ? mobile
            : new SpriteReference(new NamespaceID(blueprintID.SpaceName, $"mobile_blueprint/{blueprintID.Path}"));
        Sprite = node.GetAttributeSpriteReference("sprite", defaultNsp);
        ModelID = node.GetAttributeNamespaceID("model", defaultNsp);
    }

    public SpriteReference Mobile { get; }
    public SpriteReference? Sprite { get; }
    public NamespaceID? ModelID { get; }

    /// <summary>The icon in the blueprint's element, if there is one.</summary>
    internal static BlueprintMetaIcon? FromParent(string modNamespace, string id, XElement parent, string defaultNsp) =>
        parent.GetChild("icon") is { } node ? new BlueprintMetaIcon(node, defaultNsp, new NamespaceID(modNamespace, id)) : null;
}
