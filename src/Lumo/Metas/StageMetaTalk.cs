/*
 * Reads a stage's talk from XML and answers, from the save data, whether it can start and whether
 * it repeats.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A talk that a stage brings.</summary>
public sealed class StageMetaTalk : IStageTalkMeta
{
    public const string TYPE_START = "start";
    public const string TYPE_END = "end";
    public const string TYPE_MAP = "map";

    public required string Type { get; init; }
    public required NamespaceID Value { get; init; }
    public int StartSection { get; private init; }
    public XMLConditionList? StartCondition { get; private init; }
    public XMLConditionList? RepeatCondition { get; private init; }

    /// <summary>
    /// Gives null without a usable "value"; a missing type becomes an empty string, a missing
    /// section 0.
    /// </summary>
    public static StageMetaTalk? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetRequiredNamespaceID("value", defaultNsp, "The value of a StageMetaTalk is invalid.", out var value))
            return null;
        return new StageMetaTalk
        {
            Type = node.GetAttribute("type") ?? string.Empty,
            Value = value,
            StartSection = node.GetAttributeInt("section") ?? 0,
            StartCondition = XMLConditionList.FromParent(node, "conditions", defaultNsp),
            RepeatCondition = XMLConditionList.FromParent(node, "repeat", defaultNsp),
        };
    }

    /// <summary>
    /// No "conditions" child means no demand, so the talk can start; a child without any condition
    /// in it is an empty list, which is never met. ShouldRepeat takes a missing list the other way,
    /// as no.
    /// </summary>
    public bool CanStartTalk(IGlobalSaveData save) => StartCondition is null || StartCondition.MeetsConditions(save);

    /// <summary>Whether it is told again when the stage was cleared before.</summary>
    public bool ShouldRepeat(IGlobalSaveData save) => RepeatCondition is not null && RepeatCondition.MeetsConditions(save);
}
