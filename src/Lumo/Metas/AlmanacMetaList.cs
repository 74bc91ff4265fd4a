/*
 * Reads a whole almanac from one XML node: tags, tag enums, global variables and categories.
 */
using System.Diagnostics.CodeAnalysis;
using System.Xml.Linq;

namespace Lumo.Metas;

public sealed class AlmanacMetaList
{
    /// <summary>
    /// These two element names are reserved. A child with any other name is read as a category, so
    /// a new kind of section must also be excluded in FromXmlNode.
    /// </summary>
    private const string TAGS = "tags";
    private const string VARIABLES = "globalVariables";

    public required AlmanacTagMeta[] tags { get; init; }
    public required AlmanacTagEnumMeta[] enums { get; init; }
    public required AlmanacVariable[] globalVariables { get; init; }
    public required AlmanacCategory[] categories { get; init; }

    public static AlmanacMetaList FromXmlNode(XElement node, string defaultNsp)
    {
        // Kept as an array because it is walked twice, for tags and for enums. Several tags nodes
        // are merged in document order.
        var tags = node.GetChildren(TAGS).ToArray();
        return new AlmanacMetaList
        {
            tags = tags.SelectMany(n => n.GetChildren("tag")).ReadEach(n => AlmanacTagMeta.FromXmlNode(n, defaultNsp)),
            enums = tags.SelectMany(n => n.GetChildren("enum")).ReadEach(n => AlmanacTagEnumMeta.FromXmlNode(n, defaultNsp)),
            globalVariables = node.GetChildren(VARIABLES).SelectMany(n => n.GetChildren("variable")).ReadEach(n => AlmanacVariable.FromXmlNode(n, defaultNsp)),
            categories = [.. node.GetChildren().Where(n => n.Name.LocalName is not (TAGS or VARIABLES))
                .Select(n => AlmanacCategory.FromXmlNode(n, defaultNsp))],
        };
    }

    /// <summary>
    /// Names are compared exactly, and if two categories share one, the first is returned.
    /// </summary>
    public AlmanacCategory? GetCategory(string name) => Array.Find(categories, category => category.name == name);
    public bool TryGetCategory(string name, [NotNullWhen(true)] out AlmanacCategory? category) => (category = GetCategory(name)) is not null;
}
