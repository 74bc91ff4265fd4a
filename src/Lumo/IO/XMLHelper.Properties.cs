/*
 * Turns the children of a properties element into boxed values, with the element's name as the
 * type and its "name" attribute as the key. ToPropertyDictionary does the typed reading through
 * the TryGet methods, and two further methods translate its keys to full names, differing in how
 * they treat a repeated one. Mistakes go through Fail, which throws unless an XMLReadingReport is
 * attached to the document; with a report, reading carries on past them.
 */
using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.IO;

public static partial class XMLHelper
{
    /// <summary>
    /// Needed because a Func cannot have an out parameter, which the TryParse methods handed to
    /// ParseItems use.
    /// </summary>
    private delegate bool ItemParser<T>(string text, out T value);

    /// <summary>The typed values of a properties element, by their names as written.</summary>
    public static Dictionary<string, object?> ToPropertyDictionary(XElement? node, string defaultNsp)
    {
        Dictionary<string, object?> properties = [];
        foreach (var child in node?.GetChildren() ?? [])
        {
            var name = child.GetAttribute("name");
            // A child without a name or a usable value is logged and skipped, while a repeated
            // name goes to Fail. If a report is attached, Fail returns and the first value stays.
            if (string.IsNullOrEmpty(name) || !TryToProperty(child, defaultNsp, out var value))
                child.LogWarning($"Cannot create property \"{name}\" of type \"{child.Name.LocalName}\" from xml node.");
            else if (!properties.TryAdd(name, value))
                child.Fail(new InvalidDataException($"The property \"{name}\" is given twice."));
        }
        return properties;
    }

    public static bool TryToProperty(XElement node, string defaultNsp, out object? value) =>
        TryToProperty(node, node.Name.LocalName, defaultNsp, out value);

    /// <summary>
    /// The order matters for "null": it is looked at only after the first two readers found
    /// nothing. An "int" with value="5" and null="true" is therefore 5, but with no readable value
    /// it succeeds as null. A type that none of them knows gives false, unless "null" is true.
    /// </summary>
    public static bool TryToProperty(XElement node, string type, string defaultNsp, out object? value) =>
        TryGetAttributeStruct(node, "value", type, out value)
        || TryGetAttributeVector(node, type, out value)
        || TryGetAttributeNullable(node, "value", "null", type, defaultNsp, out value);

    public static bool TryGetAttributeStruct(XElement node, string name, string type, out object? value)
    {
        // Boxing a nullable that holds no value gives a null reference, so an absent or unparsable
        // number ends as false below, just like an unknown type.
        value = type switch
        {
            "bool" => (object?)node.GetAttributeBool(name),
            "int" or "integer" => node.GetAttributeInt(name),
            "float" => node.GetAttributeFloat(name),
            "string" => node.GetAttribute(name),
            "color" => node.GetAttributeColor(name),
            _ => null,
        };
        return value is not null;
    }

    public static bool TryGetAttributeVector(XElement node, string type, out object? value)
    {
        // As objects from the start, or the vectors of two axes would be widened to three.
        value = type switch
        {
            "vector2" => (object?)node.GetAttributeVector2(),
            "vector3" => node.GetAttributeVector3(),
            "vector2Int" => node.TryGetAttributeVector2Int(out var vector) ? vector : null,
            "vector3Int" => node.TryGetAttributeVector3Int(out var vector) ? vector : null,
            _ => null,
        };
        return value is not null;
    }

    public static bool TryGetAttributeNullable(XElement node, string name, string nullName, string type, string defaultNsp, out object? value)
    {
        value = null;
        // The one case where the result is true while the value is null, so callers must not take
        // success to mean that there is a value.
        if (node.GetAttributeBool(nullName) == true)
            return true;
        // The vector arrays come from ParseItems, which returns an empty array for a missing
        // attribute, so these types succeed even then.
        value = type switch
        {
            "id" => (object?)node.GetAttributeNamespaceID(name, defaultNsp),
            "sprite" => node.GetAttributeSpriteReference(name, defaultNsp),
            "idArray" => node.ParseIdentifiers(name, node.GetAttribute(name) ?? string.Empty, defaultNsp, ' '),
            "vector2Array" => node.ParseItems<Vector2>(name, ParseHelper.TryParseVector2),
            "vector3Array" => node.ParseItems<Vector3>(name, ParseHelper.TryParseVector3),
            "vector2IntArray" => node.ParseItems<Vector2Int>(name, ParseHelper.TryParseVector2Int),
            "vector3IntArray" => node.ParseItems<Vector3Int>(name, ParseHelper.TryParseVector3Int),
            _ => null,
        };
        return value is not null;
    }

    /// <summary>Adds the properties under their full names, in place of earlier ones.</summary>
    public static void LoadPropertiesFromNode(XElement? node, string defaultNsp, string region, Dictionary<string, object?> target)
    {
        foreach (var (name, value) in ToPropertyDictionary(node, defaultNsp))
        {
            // The node cannot be null here, since a null node gives an empty dictionary and the
            // loop has no turns. A name that Fail reported has no full name and is left out.
            if (node!.ToFullPropertyName(name, defaultNsp, region) is { } fullName)
                target[fullName] = value;
        }
    }

    /// <summary>The properties by their full names, none of which may be given twice.</summary>
    public static Dictionary<string, object?> ToFullPropertyDictionary(XElement? node, string defaultNsp, string region)
    {
        Dictionary<string, object?> properties = [];
        foreach (var (name, value) in ToPropertyDictionary(node, defaultNsp))
        {
            // Names that are equal as written were already caught by ToPropertyDictionary, so this
            // finds different spellings that resolve to the same full name.
            if (node!.ToFullPropertyName(name, defaultNsp, region) is { } fullName && !properties.TryAdd(fullName, value))
                node!.Fail(new InvalidDataException($"The property {fullName} is given twice."));
        }
        return properties;
    }

    /// <summary>The full name of a property; a name that is no identifier ends the reading, and is nothing where mistakes are gathered.</summary>
    public static string? ToFullPropertyName(this XElement node, string name, string defaultNsp, string region)
    {
        try
        {
            // Only a FormatException counts as a mistake in the document; any other exception
            // passes through to the caller.
            var fullName = PropertyKeyHelper.ParsePropertyFullName(name, defaultNsp, region);
            node.NoteProperty(name, fullName);
            return fullName;
        }
        catch (FormatException error)
        {
            node.Fail(error);
            return null;
        }
    }

    /// <summary>Ends the reading of the document, unless its mistakes are being gathered.</summary>
    public static void Fail(this XElement node, Exception error)
    {
        // The new message adds the place of the node, and the first error is kept as the inner
        // exception. With a report this method returns normally, so code after a call to Fail must
        // cope with going on.
        if (XMLReadingReport.Of(node) is not { } report)
            throw new InvalidDataException(new Mistake(node, error.Message).ToString(), error);
        report.Refuse(node, error.Message);
    }

    private static void NoteProperty(this XElement properties, string name, string fullName)
    {
        // First throws if no child matches, so the name must be one that is written on a child of
        // this element, as the keys of ToPropertyDictionary are.
        if (XMLReadingReport.Of(properties) is { } report)
            report.Properties.Add((properties.Elements().First(e => e.Attribute("name")?.Value == name), fullName));
    }

    private static T[] ParseItems<T>(this XElement node, string name, ItemParser<T> parse)
    {
        List<T> items = [];
        // Runs of spaces count as one separator, and a missing attribute has no pieces. A piece
        // that does not parse is reported and dropped, so three pieces with a bad one in the
        // middle give an array of two, and later items move up.
        foreach (var piece in (node.GetAttribute(name) ?? string.Empty).Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (parse(piece, out var item))
                items.Add(item);
            else
                node.ReportMistake($"\"{piece}\" in {name} is not an item of a {node.Name.LocalName}");
        }
        return [.. items];
    }
}
