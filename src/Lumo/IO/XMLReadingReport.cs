using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.IO;

/// <summary>
/// What the readers asked of a document, and what they found wrong. Attached before the reading, it makes them strict: whatever
/// is in the document and nobody asked for is a mistake, and so is every value that does not parse.
/// </summary>
public sealed class XMLReadingReport
{
    private readonly HashSet<XObject> asked = [];
    private readonly HashSet<XElement> askedTexts = [];
    private readonly HashSet<XElement> refused = [];
    private readonly Dictionary<(XElement? List, string Kind, string Name), XElement> names = [];
    private readonly List<(XElement Node, string Message)> mistakes = [];

    /// <summary>The properties that were read, and what each is called in full.</summary>
    public List<(XElement Node, string FullName)> Properties { get; } = [];

    /// <summary>From which attribute each identifier was read. Equal ones in other places are other objects.</summary>
    public Dictionary<NamespaceID, (XElement Node, string Attribute)> Identifiers { get; } = new(ReferenceEqualityComparer.Instance);

    /// <summary>The pictures that the document shows.</summary>
    public List<(XElement Node, NamespaceID ID)> Sprites { get; } = [];

    /// <summary>Every attribute that a reader asked for, as "element/attribute", and whether any such element has it.</summary>
    public Dictionary<string, (XElement Node, bool IsGiven)> Attributes { get; } = [];

    public static XMLReadingReport Attach(XDocument document)
    {
        var report = new XMLReadingReport();
        document.AddAnnotation(report);
        return report;
    }

    public static XMLReadingReport? Of(XObject node) => node.Document?.Annotation<XMLReadingReport>();

    public void Ask(XObject attributeOrElement) => asked.Add(attributeOrElement);

    /// <param name="attribute">Nothing, where the element has none of that name.</param>
    public void AskAttribute(XElement node, string name, XAttribute? attribute)
    {
        if (attribute is not null)
            Ask(attribute);
        var path = $"{node.Name.LocalName}/{name}";
        Attributes[path] = (node, attribute is not null || Attributes.GetValueOrDefault(path).IsGiven);
    }

    public void AskText(XElement node) => askedTexts.Add(node);
    public void Add(XElement node, string message) => mistakes.Add((node, message));

    /// <summary>The reader gave the element up, so the rest of it says nothing.</summary>
    public void Refuse(XElement node, string message)
    {
        // Often only the consequence of what was just reported.
        if (mistakes.Count == 0 || mistakes[^1].Node != node)
            Add(node, message);
        refused.Add(node);
    }

    /// <summary>Two items of a kind in one list must not share a name.</summary>
    public void CheckUnique(XElement node, string kind, string name)
    {
        if (names.TryGetValue((node.Parent, kind, name), out var first) && first != node)
            Add(node, $"\"{name}\" is there already, see {new Mistake(first, string.Empty).Place}");
        else
            names[(node.Parent, kind, name)] = node;
    }

    /// <summary>All mistakes in the document's order, once it was read.</summary>
    public IReadOnlyList<Mistake> Finish(XElement root)
    {
        FindUnasked(root);
        return [.. mistakes.Distinct().Select(m => new Mistake(m.Node, m.Message)).OrderBy(m => m.File, StringComparer.Ordinal).ThenBy(m => m.Line)];
    }

    private void FindUnasked(XElement node)
    {
        if (refused.Contains(node) || askedTexts.Contains(node))
            return;
        foreach (var attribute in node.Attributes().Where(a => !asked.Contains(a)))
            Add(node, $"the attribute {attribute.Name.LocalName} means nothing here");
        if (node.Nodes().OfType<XText>().Any())
            Add(node, "a text means nothing here");
        foreach (var child in node.Elements())
        {
            if (asked.Contains(child))
                FindUnasked(child);
            else
                Add(child, $"the element {child.Name.LocalName} means nothing here");
        }
    }
}
