/*
 * Maps the possible values of a tag to their looks. FromXmlNode reads every child with the enum's
 * type, and FindValueByString parses its text by that same type before comparing.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The values that a tag can have, with a look for each.</summary>
public sealed class AlmanacTagEnumMeta(string id, string type, AlmanacTagEnumValueMeta[] values)
{
    private const string TYPE_INT = "int";
    private const string TYPE_ID = "id";

    public string id { get; } = id;
    /// <summary>Only whole numbers and identifiers can be looked up.</summary>
    public string type { get; } = type;
    public AlmanacTagEnumValueMeta[] values { get; } = values;

    public static AlmanacTagEnumMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of an AlmanacTagEnumMeta is invalid.", out var id))
            return null;
        // An enum without a type holds whole numbers.
        var type = node.GetAttribute("type") ?? TYPE_INT;
        return new AlmanacTagEnumMeta(id, type, [.. node.GetChildren().Select(n => AlmanacTagEnumValueMeta.FromXmlNode(n, type, defaultNsp))]);
    }

    /// <summary>
    /// For type int, "3" is parsed to 3 and matched against the values. Text that does not parse,
    /// or another type, gives null.
    /// </summary>
    public AlmanacTagEnumValueMeta? FindValueByString(string valueString, string defaultNsp) => type switch
    {
        TYPE_INT when ParseHelper.TryParseInt(valueString, out var number) => FindValue(number),
        TYPE_ID when NamespaceID.TryParse(valueString, defaultNsp, out var id) => FindValue(id),
        _ => null,
    };

    /// <summary>
    /// Equals is called on the sought value, so an entry whose value is null simply does not match.
    /// </summary>
    private AlmanacTagEnumValueMeta? FindValue(object value) => Array.Find(values, v => value.Equals(v.value));
}
