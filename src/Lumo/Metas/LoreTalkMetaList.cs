using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Talks that can be started at a place again and again.</summary>
public sealed class LoreTalkMetaList(LoreTalkMeta[] talks)
{
    public LoreTalkMeta[] Talks { get; } = talks;

    public static LoreTalkMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren("talk").ReadEach(n => LoreTalkMeta.FromXmlNode(n, defaultNsp)));

    /// <summary>Those whose conditions the player meets; a talk without conditions is never one of them.</summary>
    public NamespaceID[] GetLoreTalks(IGlobalSaveData save) =>
        [.. Talks.Where(t => t.Conditions is not null && t.Conditions.MeetsConditions(save)).Select(t => t.ID)];
}
