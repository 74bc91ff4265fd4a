using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Why a blueprint cannot be used, as the player is told.</summary>
public sealed record BlueprintErrorMeta(string ID, string Message)
{
    public static BlueprintErrorMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The ID of a BlueprintErrorMeta is invalid.", out var id)
            ? new BlueprintErrorMeta(id, node.GetAttribute("message") ?? string.Empty)
            : null;
}
