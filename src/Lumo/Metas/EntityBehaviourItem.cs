/*
 * Turns an element into one edit of a behaviour list. An invalid id gives null, while an unknown
 * operator is reported and the item is still built.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>An edit of a behaviour list, as a document writes it.</summary>
public sealed class EntityBehaviourItem
{
    public static readonly IReadOnlyDictionary<string, BehaviourOperator> operatorDict = new Dictionary<string, BehaviourOperator>
    {
        ["add"] = BehaviourOperator.Add,
        ["remove"] = BehaviourOperator.Remove,
        ["replace"] = BehaviourOperator.Replace,
    };

    public required BehaviourOperator Operator { get; init; }
    /// <summary>What is replaced.</summary>
    public NamespaceID? SourceID { get; init; }
    public required NamespaceID ID { get; init; }
    public int Priority { get; init; }

    public static EntityBehaviourItem? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetRequiredNamespaceID("id", defaultNsp, "The id attribute of an EntityBehaviour node is invalid.", out var id))
            return null;
        var operatorName = node.GetAttribute("operator") ?? string.Empty;
        // A missing operator becomes the empty string, which is no key, so operation stays at the
        // enum's default value without a report. Keys match by case: "Add" is not found, is
        // reported, and leaves that same default.
        if (!operatorDict.TryGetValue(operatorName, out var operation) && operatorName.Length > 0)
            node.ReportMistake($"there is no operator \"{operatorName}\"");
        return new EntityBehaviourItem
        {
            Operator = operation,
            SourceID = node.GetAttributeNamespaceID("source", defaultNsp),
            ID = id,
            Priority = node.GetAttributeInt("priority") ?? 0,
        };
    }
}
