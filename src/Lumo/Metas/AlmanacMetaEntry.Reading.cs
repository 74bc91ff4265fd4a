/*
 * Builds almanac entries from XML. ReadEntries walks the entry children of a category or group and
 * hands each its place, then FromXmlNode fills the entry, with helpers for tags, paragraphs and
 * flavors. A missing optional child node gives null, an empty text or an empty array rather than a
 * failure.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

public sealed partial class AlmanacMetaEntry
{
    public static AlmanacMetaEntry[] ReadEntries(XElement parent, string defaultNsp)
    {
        // Counts listed entries only, and starts again at 0 for each parent. For a listed, a
        // hidden and another listed entry the indices are 0, -1 and 1, so hidden ones leave no
        // gap.
        var listed = 0;
        List<AlmanacMetaEntry> entries = [];
        foreach (var node in parent.GetChildren("entry"))
            entries.Add(FromXmlNode(node, defaultNsp, node.GetAttributeBool("hidden") == true ? -1 : listed++));
        return [.. entries];
    }

    /// <summary>
    /// A negative index is what marks the entry as hidden; the attribute itself is not read again
    /// here.
    /// </summary>
    public static AlmanacMetaEntry FromXmlNode(XElement node, string defaultNsp, int index)
    {
        var picture = node.GetChild("picture");
        var tags = node.GetChild("tags");
        // Without a picture node, pictureFixedSize is false and pictureZoom is true. OfType drops
        // the nulls that ReadTag returns for tags without an id.
        return new AlmanacMetaEntry
        {
            id = node.GetAttributeNamespaceID("id", defaultNsp),
            index = index,
            hidden = index < 0,
            name = node.GetAttribute("name") ?? string.Empty,
            unlock = XMLHelper.GetUnlockConditionsOrObsolete(node, "unlock", "unlock", defaultNsp),
            encounterUnlock = XMLHelper.GetUnlockConditionsOrObsolete(node, "encounter", "encounterUnlock", defaultNsp),
            silhouetteUnlock = XMLConditionList.FromParent(node, "silhouette", defaultNsp),
            thumbnail = node.GetChild("thumbnail") is { } thumbnail ? AlmanacPicture.FromXmlNode(thumbnail, defaultNsp) : null,
            picture = picture is null ? null : AlmanacPicture.FromXmlNode(picture, defaultNsp),
            pictureFixedSize = picture?.GetAttributeBool("fixedSize") ?? false,
            pictureZoom = picture?.GetAttributeBool("zoom") ?? true,
            tagSourceEntity = tags?.GetAttributeNamespaceID("sourceEntity", defaultNsp),
            tags = [.. (tags?.GetChildren("tag") ?? []).Select(n => ReadTag(n, defaultNsp)).OfType<AlmanacEntryTagInfo>()],
            localVariables = (node.GetChild("variables")?.GetChildren("variable") ?? []).ReadEach(n => AlmanacVariable.FromXmlNode(n, defaultNsp)),
            header = ReadParagraphs(node.GetChild("header")),
            properties = ReadParagraphs(node.GetChild("properties")),
            flavors = [.. ReadFlavors(node).Select(n => AlmanacMetaFlavor.FromXmlNode(n, defaultNsp))],
        };
    }

    /// <summary>
    /// A tag without an id is reported on its node and left out, while the rest of the entry is
    /// still read. A missing value becomes an empty string.
    /// </summary>
    private static AlmanacEntryTagInfo? ReadTag(XElement node, string defaultNsp)
    {
        if (node.GetAttributeNamespaceID("id", defaultNsp) is { } id)
            return new AlmanacEntryTagInfo(id, node.GetAttribute("value") ?? string.Empty);
        node.ReportMistake("a tag needs an id");
        return null;
    }

    private static string ReadParagraphs(XElement? node) => node is null ? string.Empty : XMLHelper.ConcatNodeParagraphs(node);

    /// <summary>Many in a list, or a single one without it.</summary>
    private static IEnumerable<XElement> ReadFlavors(XElement node) =>
        node.GetChild("flavors") is { } list ? list.GetChildren("flavor") : node.GetChild("flavor") is { } single ? [single] : [];
}
