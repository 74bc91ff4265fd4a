using System.Diagnostics.CodeAnalysis;
using System.Xml.Linq;

namespace Lumo.IO;

public static partial class XMLHelper
{
    private static readonly char[] listSeparators = [' ', ';'];

    private delegate bool Parser<T>(string text, [MaybeNullWhen(false)] out T value);

    public static bool HasAttribute(this XElement node, string name) => node.GetAttribute(name) is not null;

    public static string? GetAttribute(this XElement node, string name)
    {
        var attribute = node.Attribute(name);
        XMLReadingReport.Of(node)?.AskAttribute(node, name, attribute);
        return attribute?.Value;
    }

    public static bool? GetAttributeBool(this XElement node, string name) => node.GetValue<bool>(name, bool.TryParse, "true or false");
    public static int? GetAttributeInt(this XElement node, string name) => node.GetValue<int>(name, ParseHelper.TryParseInt, "a whole number");
    public static long? GetAttributeLong(this XElement node, string name) => node.GetValue<long>(name, ParseHelper.TryParseLong, "a whole number");
    public static float? GetAttributeFloat(this XElement node, string name) => node.GetValue<float>(name, ParseHelper.TryParseFloat, "a number");
    public static double? GetAttributeDouble(this XElement node, string name) => node.GetValue<double>(name, ParseHelper.TryParseDouble, "a number");
    public static Color? GetAttributeColor(this XElement node, string name) => node.GetValue<Color>(name, Color.TryParse, "a colour such as #ff8000");

    public static NamespaceID? GetAttributeNamespaceID(this XElement node, string name, string defaultNsp)
    {
        if (!node.TryGetValue(name, (string text, [MaybeNullWhen(false)] out NamespaceID id) => NamespaceID.TryParse(text, defaultNsp, out id),
                "an identifier", out var id))
            return null;
        XMLReadingReport.Of(node)?.Identifiers.Add(id, (node, name));
        return id;
    }

    /// <summary>Identifiers between spaces or semicolons.</summary>
    public static NamespaceID[]? GetAttributeNamespaceIDArray(this XElement node, string name, string defaultNsp) =>
        node.GetAttribute(name) is { } text ? node.ParseIdentifiers(name, text, defaultNsp, listSeparators) : null;

    public static SpriteReference? GetAttributeSpriteReference(this XElement node, string name, string defaultNsp)
    {
        if (!node.TryGetValue(name, (string text, [MaybeNullWhen(false)] out SpriteReference sprite) => SpriteReference.TryParse(text, defaultNsp, out sprite),
            "a sprite", out var sprite))
            return null;
        if (sprite.ID is { } id)
            XMLReadingReport.Of(node)?.Sprites.Add((node, id));
        return sprite;
    }

    public static bool TryGetAttributeVector2(this XElement node, out Vector2 vector)
    {
        var found = node.TryGetAxes(GetAttributeFloat, 2, out var axes);
        vector = new(axes[0], axes[1]);
        return found;
    }

    public static bool TryGetAttributeVector3(this XElement node, out Vector3 vector)
    {
        var found = node.TryGetAxes(GetAttributeFloat, 3, out var axes);
        vector = new(axes[0], axes[1], axes[2]);
        return found;
    }

    public static bool TryGetAttributeVector2Int(this XElement node, out Vector2Int vector)
    {
        var found = node.TryGetAxes(GetAttributeInt, 2, out var axes);
        vector = new(axes[0], axes[1]);
        return found;
    }

    public static bool TryGetAttributeVector3Int(this XElement node, out Vector3Int vector)
    {
        var found = node.TryGetAxes(GetAttributeInt, 3, out var axes);
        vector = new(axes[0], axes[1], axes[2]);
        return found;
    }

    public static Vector2? GetAttributeVector2(this XElement node) => node.TryGetAttributeVector2(out var vector) ? vector : null;
    public static Vector3? GetAttributeVector3(this XElement node) => node.TryGetAttributeVector3(out var vector) ? vector : null;

    /// <summary>
    /// The name under which an item is known, which no other item beside it may have. Without one the error is logged, and the item is
    /// to be left out.
    /// </summary>
    public static bool TryGetAttributeName(this XElement node, string attribute, string error, [NotNullWhen(true)] out string? name)
    {
        name = node.GetAttribute(attribute);
        if (string.IsNullOrEmpty(name))
        {
            node.LogError(error);
            return false;
        }
        XMLReadingReport.Of(node)?.CheckUnique(node, error, name);
        return true;
    }

    /// <summary>An identifier without which the error is logged, and the item is to be left out.</summary>
    public static bool TryGetRequiredNamespaceID(
        this XElement node, string attribute, string defaultNsp, string error, [NotNullWhen(true)] out NamespaceID? id)
    {
        id = node.GetAttributeNamespaceID(attribute, defaultNsp);
        if (id is null)
            node.LogError(error);
        return id is not null;
    }

    private static T? GetValue<T>(this XElement node, string name, Parser<T> parse, string kind) where T : struct =>
        node.TryGetValue(name, parse, kind, out var value) ? value : null;

    private static bool TryGetValue<T>(this XElement node, string name, Parser<T> parse, string kind, [MaybeNullWhen(false)] out T value)
    {
        value = default;
        if (node.GetAttribute(name) is not { } text)
            return false;
        if (parse(text, out value))
            return true;
        node.ReportMistake($"{name}=\"{text}\" is not {kind}");
        return false;
    }

    private static bool TryGetAxes<T>(this XElement node, Func<XElement, string, T?> read, int count, out T[] axes) where T : struct
    {
        ReadOnlySpan<string> names = ["x", "y", "z"];
        axes = new T[count];
        var found = 0;
        for (var i = 0; i < count; i++)
        {
            if (read(node, names[i]) is not { } axis)
                continue;
            axes[i] = axis;
            found++;
        }
        if (found > 0 && found < count)
            node.ReportMistake($"needs {string.Join(", ", names[..count])}");
        return found == count;
    }

    private static NamespaceID[] ParseIdentifiers(this XElement node, string name, string text, string defaultNsp, params char[] separators)
    {
        var report = XMLReadingReport.Of(node);
        List<NamespaceID> ids = [];
        foreach (var piece in text.Split(separators, StringSplitOptions.RemoveEmptyEntries))
        {
            if (NamespaceID.TryParse(piece, defaultNsp, out var id))
            {
                ids.Add(id);
                report?.Identifiers.Add(id, (node, name));
            }
            else
            {
                report?.Add(node, $"\"{piece}\" in {name} is not an identifier");
            }
        }
        return [.. ids];
    }
}
