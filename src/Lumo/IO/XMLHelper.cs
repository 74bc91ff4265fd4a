using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Lumo.IO;

/// <summary>
/// Reads the documents of the content: typed attributes, properties, behaviours and templates. What is missing or does not parse is
/// nothing, and the caller's default applies; a <see cref="XMLReadingReport"/> on the document tells of it.
/// </summary>
public static partial class XMLHelper
{
    private static readonly XmlReaderSettings readerSettings = new()
    {
        DtdProcessing = DtdProcessing.Prohibit,
        XmlResolver = null,
        IgnoreComments = true,
        IgnoreWhitespace = true,
        IgnoreProcessingInstructions = true,
    };

    public static XDocument ReadXmlDocument(Stream stream)
    {
        using var reader = XmlReader.Create(stream, readerSettings);
        return XDocument.Load(reader, LoadOptions.SetLineInfo);
    }

    public static XDocument ReadXmlDocument(string text)
    {
        using var stream = new MemoryStream(Encoding.UTF8.GetBytes(text));
        return ReadXmlDocument(stream);
    }

    /// <summary>The first child of that name.</summary>
    public static XElement? GetChild(this XElement node, string name)
    {
        // Names come from the documents too, so they need not be such as an element can have.
        var child = node.Elements().FirstOrDefault(e => e.Name.LocalName == name);
        if (child is not null)
            XMLReadingReport.Of(node)?.Ask(child);
        return child;
    }

    /// <summary>Every child of these names, or every child at all, in the document's order.</summary>
    public static IEnumerable<XElement> GetChildren(this XElement node, params string[] names)
    {
        var report = XMLReadingReport.Of(node);
        foreach (var child in node.Elements())
        {
            if (names.Length > 0 && !names.Contains(child.Name.LocalName))
                continue;
            report?.Ask(child);
            yield return child;
        }
    }

    /// <summary>What the reader makes of each element, without those that it refuses.</summary>
    public static T[] ReadEach<T>(this IEnumerable<XElement> nodes, Func<XElement, T?> read) where T : class =>
        [.. nodes.Select(read).OfType<T>()];

    /// <summary>All text inside the element.</summary>
    public static string GetInnerText(this XElement node)
    {
        XMLReadingReport.Of(node)?.AskText(node);
        return node.Value;
    }

    /// <summary>The texts of the "p" children, a line each.</summary>
    public static string ConcatNodeParagraphs(XElement node) => string.Join('\n', node.GetChildren("p").Select(GetInnerText));

    /// <summary>Logs an error for which the element is left out.</summary>
    public static void LogError(this XElement node, string message)
    {
        Log.LogError(message);
        XMLReadingReport.Of(node)?.Refuse(node, message);
    }

    /// <summary>Logs a warning for which the element is left out.</summary>
    public static void LogWarning(this XElement node, string message)
    {
        Log.LogWarning(message);
        XMLReadingReport.Of(node)?.Refuse(node, message);
    }

    /// <summary>Tells of a mistake that the game lives with in silence.</summary>
    public static void ReportMistake(this XElement node, string message) => XMLReadingReport.Of(node)?.Add(node, message);
}
