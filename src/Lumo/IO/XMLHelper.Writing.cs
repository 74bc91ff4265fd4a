/*
 * Appends attributes, comments and text elements to a node of an XML tree, handing back the new
 * attribute or element.
 */
using System.Buffers;
using System.Xml.Linq;

namespace Lumo.IO;

public static partial class XMLHelper
{
    /// <summary>
    /// A single one of these is enough for CDATA: "a &amp; b" is wrapped, "a b" stays plain text.
    /// </summary>
    private static readonly SearchValues<char> xmlSpecialChars = SearchValues.Create("<>&'\"");

    public static XAttribute CreateAttribute(XElement node, string name, string value)
    {
        var attribute = new XAttribute(name, value);
        // Throws if the node already has an attribute of that name, so it cannot be used to
        // replace a value.
        node.Add(attribute);
        return attribute;
    }

    public static void AddComment(XElement node, string? comment)
    {
        if (!string.IsNullOrEmpty(comment))
            node.Add(new XComment(comment));
    }

    /// <summary>Appends an element with a text, which stays readable where it holds special characters.</summary>
    public static XElement CreateTextOrCDataNode(XElement parent, string name, string text)
    {
        var node = new XElement(name, text.AsSpan().ContainsAny(xmlSpecialChars) ? new XCData(text) : new XText(text));
        parent.Add(node);
        return node;
    }
}
