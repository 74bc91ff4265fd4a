using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Why something cannot be placed in a cell, as the player is told.</summary>
public sealed record GridErrorMeta(string ID, string Message)
{
    public static GridErrorMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The id of a GridErrorMeta is invalid.", out var id)
            ? new GridErrorMeta(id, node.GetAttribute("message") ?? string.Empty)
            : null;
}
