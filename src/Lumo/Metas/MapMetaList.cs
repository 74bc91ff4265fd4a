/*
 * Reads the maps of a document and the elements placed in its "elements" sections. Templates come
 * first, because an element looks its template up while it is read.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The world maps of a mod, and what can be touched on them.</summary>
public sealed class MapMetaList(MapMeta[] metas, MapElementMeta[] elements)
{
    public MapMeta[] metas { get; } = metas;
    public MapElementMeta[] elements { get; } = elements;

    public static MapMetaList FromXmlNode(XElement node, string defaultNsp)
    {
        var templates = node.GetChild("elementTemplates") is { } all ? MapElementMetaTemplate.LoadTemplates(all, defaultNsp) : [];
        // Gathers the elements of several sections in document order; one set of templates serves
        // them all.
        List<MapElementMeta> elements = [];
        foreach (var section in node.GetChildren("elements"))
            LoadElements(section, elements, defaultNsp, templates);
        return new MapMetaList(node.GetChildren("map").ReadEach(n => MapMeta.FromXmlNode(n, defaultNsp)), [.. elements]);
    }

    /// <summary>
    /// Appends to the caller's list and leaves what is already in it, so it can be called once per
    /// section.
    /// </summary>
    public static void LoadElements(
        XElement node, List<MapElementMeta> elements, string defaultNsp, IReadOnlyList<MapElementMetaTemplate> templates) =>
        elements.AddRange(node.GetChildren("element").ReadEach(n => MapElementMeta.FromXmlNode(n, defaultNsp, templates)));
}
