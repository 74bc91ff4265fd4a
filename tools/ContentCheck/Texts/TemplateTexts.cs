/*
 * Finds the Chinese texts in the XML templates, with the context written beside each. Find goes
 * through the files in a fixed order, and Read takes the text from the tooltip itself, or from the
 * Label or Dropdown that shares a parent with the translator.
 */
using System.Xml;
using System.Xml.Linq;

namespace Lumo.ContentCheck.Texts;

/// <summary>The texts of the interface: those beside a translator, and tooltips.</summary>
internal static class TemplateTexts
{
    public static IEnumerable<ShownText> Find(string folder)
    {
        if (!Directory.Exists(folder))
            yield break;
        foreach (var file in Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            // Without SetLineInfo each line number would be 0.
            foreach (var element in XDocument.Load(file, LoadOptions.SetLineInfo).Descendants())
            {
                foreach (var (text, context) in Read(element).Where(shown => ShownText.IsChinese(shown.Text)))
                    yield return new ShownText(text, context, file, ((IXmlLineInfo)element).LineNumber);
            }
        }
    }

    private static IEnumerable<(string Text, string Context)> Read(XElement element)
    {
        // No attribute means a lookup without context, not an unknown one, hence empty and not
        // null.
        var context = (string?)element.Attribute("context") ?? string.Empty;
        // The options "A, B" become two texts with the same context.
        return element.Name.LocalName switch
        {
            "TooltipHandler" => [((string?)element.Attribute("text") ?? string.Empty, context)],
            "UITextTranslator" or "RichTextUITranslator" => [((string?)element.Parent!.Element("Label")?.Attribute("text") ?? string.Empty, context)],
            "UIDropdownTranslator" => ((string?)element.Parent!.Element("Dropdown")?.Attribute("options") ?? string.Empty)
                .Split(',').Select(text => (text.Trim(), context)),
            _ => [],
        };
    }
}
