/*
 * Reads a category of statistics from XML, or gives null without a usable id.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Numbers of the statistics that are listed together.</summary>
public sealed record StatCategoryMeta(string ID, string Name, StatCategoryType Type, StatOperation Operation)
{
    /// <summary>
    /// Just the exact words "stage" and "max" are told apart; anything else, even "Stage" or a
    /// missing attribute, falls back to Entity and Sum.
    /// </summary>
    public static StatCategoryMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The id of a StatCategoryMeta is invalid.", out var id)
            ? new StatCategoryMeta(
                id,
                node.GetAttribute("name") ?? string.Empty,
                node.GetAttribute("type") == "stage" ? StatCategoryType.Stage : StatCategoryType.Entity,
                node.GetAttribute("operation") == "max" ? StatOperation.Max : StatOperation.Sum)
            : null;
}
