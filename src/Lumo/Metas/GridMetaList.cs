/*
 * Reads three kinds of items from one document. Cells are "grid" elements directly under the root,
 * while layers and errors lie in sections of their own, and a missing section gives an empty array
 * instead of null.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What a mod's lawns are made of.</summary>
public sealed class GridMetaList(GridMeta[] metas, GridLayerMeta[] layers, GridErrorMeta[] errors)
{
    public GridMeta[] metas { get; } = metas;
    public GridLayerMeta[] layers { get; } = layers;
    public GridErrorMeta[] errors { get; } = errors;

    public static GridMetaList FromXmlNode(XElement node, string defaultNsp) => new(
        node.GetChildren("grid").ReadEach(n => GridMeta.FromXmlNode(n, defaultNsp)),
        node.GetChild("layers")?.GetChildren("layer").ReadEach(n => GridLayerMeta.FromXmlNode(n, defaultNsp)) ?? [],
        node.GetChild("errors")?.GetChildren("error").ReadEach(n => GridErrorMeta.FromXmlNode(n, defaultNsp)) ?? []);
}
