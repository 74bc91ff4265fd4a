/*
 * Reads the counters, templates and entries sections of an entities document. Templates serve the
 * entries while these are read and are not kept in the list. A missing section gives an empty
 * array.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The entities of a mod, and what the statistics count of them.</summary>
public sealed class EntityMetaList(EntityCounterMeta[] counters, EntityMeta[] metas)
{
    public EntityCounterMeta[] counters { get; } = counters;
    public EntityMeta[] metas { get; } = metas;

    public static EntityMetaList FromXmlNode(string modNamespace, XElement node, string defaultNsp)
    {
        var counters = node.GetChild("counters")?.GetChildren().ReadEach(n => EntityCounterMeta.FromXmlNode(n, defaultNsp));
        var templates = node.GetChild("templates") is { } all ? EntityMetaTemplate.LoadChildrenTemplates(all, defaultNsp) : [];
        // Raised for an entry before it is read, so one refused for its id still uses up a number:
        // if the second of three fails, the others have 0 and 2.
        var order = 0;
        var metas = node.GetChild("entries")?.GetChildren()
            .ReadEach(n => EntityMeta.FromXmlNode(modNamespace, n, defaultNsp, templates, order++));
        return new EntityMetaList(counters ?? [], metas ?? []);
    }
}
