/*
 * Lists the Chinese texts in the documents for which no catalogue below the languages folder has a
 * translated entry. Contexts play no part here: a text that is translated in one place counts as
 * translated wherever it stands.
 */
using System.Xml.Linq;
using Lumo.Platform.Languages;

namespace Lumo.ContentCheck;

/// <summary>The texts that players read in the documents, held against the English catalogues.</summary>
internal static class Texts
{
    public static IReadOnlyList<string> FindUntranslated(string folder)
    {
        var translated = ReadCatalogues($"{folder}/languages").Where(entry => entry.IsTranslated).Select(entry => entry.Text).ToHashSet();
        // A text that stands in several documents comes out once.
        return [.. MetaSource.FindAll($"{folder}/metas").SelectMany(source => FindTexts(source.Read().Root!)).Where(text => !translated.Contains(text)).Distinct()];
    }

    private static IEnumerable<CatalogEntry> ReadCatalogues(string folder)
    {
        // Without the folder there are no entries, so that whatever is Chinese is reported as
        // untranslated instead of the check failing.
        if (!Directory.Exists(folder))
            yield break;
        foreach (var file in Directory.EnumerateFiles(folder, "*.po", SearchOption.AllDirectories))
        {
            // The file is closed when the enumeration ends, or earlier if the caller stops
            // halfway.
            using var reader = File.OpenText(file);
            foreach (var entry in TextCatalog.Read(reader))
                yield return entry;
        }
    }

    /// <summary>Whatever is Chinese is to be read. Paragraphs are shown, and translated, as one text.</summary>
    private static IEnumerable<string> FindTexts(XElement root) =>
        from node in root.DescendantsAndSelf()
        let text = node.Element("p") is not null ? XMLHelper.ConcatNodeParagraphs(node) : node.HasElements || node.Name == "p" ? string.Empty : node.Value
        from shown in node.Attributes().Select(attribute => attribute.Value).Append(text)
        where shown.Any(letter => letter is >= '\u4e00' and <= '\u9fff')
        select shown;
}
