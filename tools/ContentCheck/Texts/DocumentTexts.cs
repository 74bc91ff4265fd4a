/*
 * Finds the Chinese texts in the XML documents and the context in which each is looked up. Find
 * goes through the elements and gives each attribute and each element's text a place, made of the
 * element names from the root down, such as "stages/stage@name". GetContext turns the place into a
 * context, first by two rules that build it from the document, then by the table of patterns. A
 * text whose place fits nothing still comes out, with null as its context, and TextCheck then
 * accepts a translation in any.
 */
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.ContentCheck.Texts;

/// <summary>The texts of the documents.</summary>
internal static class DocumentTexts
{
    /// <summary>
    /// Elements of this name are never shown by themselves; their parent joins them into one text.
    /// </summary>
    private const string PARAGRAPH = "p";

    // What the game looks up in which context. The first that fits counts.
    private static readonly (string Place, string Context)[] contexts =
    [
        ("achievement@(name|description)", LogicStrings.CONTEXT_ACHIEVEMENT),
        ("misc/group/entry@name", LogicStrings.GetAlmanacNameContext("misc")),
        ("almanac/.*group@name", LogicStrings.CONTEXT_ALMANAC_GROUP_NAME),
        ("almanac/tags/tag@name", LogicStrings.CONTEXT_ALMANAC_TAG_NAME),
        ("almanac/tags/tag@description", LogicStrings.CONTEXT_ALMANAC_TAG_DESCRIPTION),
        ("almanac/tags/enum/value@name", LogicStrings.CONTEXT_ALMANAC_TAG_ENUM_NAME),
        ("almanac/tags/enum/value@description", LogicStrings.CONTEXT_ALMANAC_TAG_ENUM_DESCRIPTION),
        ("archive/tags/tag@name", LogicStrings.CONTEXT_ARCHIVE_TAG_NAME),
        ("artifact@name", LogicStrings.CONTEXT_ARTIFACT_NAME),
        ("artifact@tooltip", LogicStrings.CONTEXT_ARTIFACT_TOOLTIP),
        ("blueprints/errors/error@message", LogicStrings.CONTEXT_BLUEPRINT_ERROR),
        ("blueprints/options/option@name", LogicStrings.CONTEXT_BLUEPRINT_OPTION_NAME),
        ("blueprints/options/option@tooltip", LogicStrings.CONTEXT_BLUEPRINT_OPTION_TOOLTIP),
        ("characters/character@name", LogicStrings.CONTEXT_CHARACTER_NAME),
        ("commands/command/description", LogicStrings.CONTEXT_COMMAND_DESCRIPTION),
        ("variant/description", LogicStrings.CONTEXT_COMMAND_VARIANT_DESCRIPTION),
        ("variant/params/param", LogicStrings.CONTEXT_COMMAND_PARAMETER_DESCRIPTION),
        ("credits/category@name", LogicStrings.CONTEXT_CREDITS_CATEGORY),
        ("credits/category/entry", LogicStrings.CONTEXT_STAFF_NAME),
        ("difficulty@name", LogicStrings.CONTEXT_DIFFICULTY),
        ("entity@name", LogicStrings.CONTEXT_ENTITY_NAME),
        ("entity@tooltip", LogicStrings.CONTEXT_ENTITY_TOOLTIP),
        ("entity@deathMessage", LogicStrings.CONTEXT_DEATH_MESSAGE),
        ("counter@name", LogicStrings.CONTEXT_ENTITY_COUNTER_NAME),
        ("grids/errors/error@message", LogicStrings.CONTEXT_ADVICE),
        ("music@name", LogicStrings.CONTEXT_MUSIC_NAME),
        ("music/origin", LogicStrings.CONTEXT_MUSIC_ORIGIN),
        ("music/source", LogicStrings.CONTEXT_MUSIC_SOURCE),
        ("music/author", LogicStrings.CONTEXT_MUSIC_AUTHOR),
        ("music/description", LogicStrings.CONTEXT_MUSIC_DESCRIPTION),
        ("note/(text|flipText)", LogicStrings.CONTEXT_NOTE),
        ("options/categories/category@label", LogicStrings.CONTEXT_OPTION_CATEGORY),
        ("options/widgets/[^/]+@label", LogicStrings.CONTEXT_OPTION_NAME),
        ("options/widgets/.*tooltip", LogicStrings.CONTEXT_OPTION_TOOLTIP),
        ("stage@name", LogicStrings.CONTEXT_LEVEL_NAME),
        ("stats/category@name", LogicStrings.CONTEXT_STAT_CATEGORY),
        ("stats/entry@name", LogicStrings.CONTEXT_STAT_ENTRY),
        ("chats/group/chat", LogicStrings.CONTEXT_STORE_TALK),
        ("product/talks/talk", LogicStrings.CONTEXT_STORE_TALK),
        ("product/stages/stage@text", string.Empty),
        ("talks/group/(archive@name|section/text)", LogicStrings.CONTEXT_ARCHIVE),
    ];

    /// <summary>
    /// Documents are read only as the result is enumerated, one after another.
    /// </summary>
    public static IEnumerable<ShownText> Find(string folder) => MetaSource.FindAll(folder).SelectMany(source => Find(source.Read().Root!));

    /// <summary>
    /// Paragraphs are left out as nodes, or their text would come out twice, once alone and once
    /// within the parent. An element with other children gives an empty text, which the Chinese
    /// test drops, because its value would run the texts of all its descendants together.
    /// </summary>
    private static IEnumerable<ShownText> Find(XElement root) =>
        from node in root.DescendantsAndSelf()
        where node.Name != PARAGRAPH
        let path = string.Join('/', node.AncestorsAndSelf().Reverse().Select(n => n.Name.LocalName))
        from shown in node.Attributes().Select(a => (Text: a.Value, Place: $"{path}@{a.Name}")).Append((Text: GetText(node), Place: path))
        where ShownText.IsChinese(shown.Text)
        select new ShownText(shown.Text, GetContext(node, shown.Place), DocumentSource.GetFile(node), ((IXmlLineInfo)node).LineNumber);

    // Paragraphs are shown, and translated, as one text.
    private static string GetText(XElement node) =>
        node.Element(PARAGRAPH) is not null ? XMLHelper.ConcatNodeParagraphs(node) : node.HasElements ? string.Empty : node.Value;

    /// <summary>
    /// The place is the path of the node, with "@" and the attribute's name behind it for an
    /// attribute. The node itself is needed only where the context depends on an id further up.
    /// </summary>
    private static string? GetContext(XElement node, string place)
    {
        // Each group of talks has its own context, so a fixed row in the table cannot serve.
        // Ancestors come from the inside out, so the nearest group counts, and a sentence outside
        // any group makes First throw.
        if (place.EndsWith("sentence/text", StringComparison.Ordinal))
            return LogicStrings.GetTalkTextContext(new NamespaceID(Global.BuiltinNamespace, node.Ancestors("group").First().Attribute("id")?.Value));
        // The name right below the root becomes part of the context:
        // "almanac/enemies/entry/header" gives "enemies".
        if (Regex.Match(place, "^almanac/([^/]+)/.*(header|properties|flavor)$") is { Success: true } entry)
            return LogicStrings.GetAlmanacDescriptionContext(entry.Groups[1].Value);
        // A pattern must begin at the start or after a slash and reach to the end: "stage@name"
        // fits "stages/stage@name" but not "backstage@name". A narrower pattern therefore has to
        // stand above a wider one that fits the same place. If none fits, Find returns an empty
        // tuple, whose Context is null; that differs from the empty string in the table, which
        // means a lookup without context.
        return Array.Find(contexts, context => Regex.IsMatch(place, $"(^|/){context.Place}$")).Context;
    }
}
