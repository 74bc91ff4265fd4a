using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;
using Lumo.View.Almanac;

namespace Lumo.Almanac;

// Texts that speak of other entries, and badges in them.
public sealed partial class AlmanacController
{
    private const string hyperlinkPattern = @"<ref=([\w\[\]\-\.:]+?)>(.+?)</ref>";
    private const string HYPERLINK_TYPE_CONTRAPTIONS = "contraptions";
    private const string HYPERLINK_TYPE_ENEMIES = "enemies";
    private const string HYPERLINK_TYPE_ARTIFACTS = "artifacts";
    private const string HYPERLINK_TYPE_MISC = "misc";
    private const string PARAGRAPH = "\n\n";
    private const float TAG_SIZE = 32;

    // A language pack can bring texts that would keep any other kind busy for minutes.
    private static readonly Regex hyperlinkRegex = new(hyperlinkPattern, RegexOptions.IgnoreCase | RegexOptions.NonBacktracking);

    private DescriptionPropReplacer propReplacer = null!;

    public float descriptionTagSpacing = 2;

    public static string GetAlmanacDescription(NamespaceID? almanacID, string almanacCategory) =>
        NamespaceID.IsValid(almanacID) && Find(almanacCategory, almanacID) is { } entry ? GetDescription(entry, almanacCategory) : string.Empty;

    /// <summary>References to what the player knows become links; others are only read.</summary>
    public string ReplaceHyperlinkReferences(string description) => hyperlinkRegex.Replace(description, match =>
    {
        var (linkID, text) = (match.Groups[1].Value, match.Groups[2].Value);
        if (!TryParseDescriptionLinkID(linkID, out var type, out var page))
            return match.Value;
        return ValidateDescriptionLink(type, page) ? $"<color=blue><u><link={linkID}>{text}</link></u></color>" : text;
    });

    public static string ReplaceText(string text, ReplacementInfo[] replacements)
    {
        foreach (var replacement in replacements.Reverse())
            text = text.Remove(replacement.startIndex, replacement.length).Insert(replacement.startIndex, replacement.text);
        return text;
    }

    public static bool TryParseDescriptionLinkID(string linkID, out string type, [NotNullWhen(true)] out NamespaceID? pageID)
    {
        if (TrySplit(linkID, out type, out var page))
            return NamespaceID.TryParse(page, Main.BuiltinNamespace, out pageID);
        pageID = null;
        return false;
    }

    /// <summary>Whether it leads to something that is shown now.</summary>
    public bool ValidateDescriptionLink(string type, NamespaceID pageID) => type switch
    {
        HYPERLINK_TYPE_CONTRAPTIONS when pageID == VanillaContraptionID.commandBlock => Main.SaveManager.IsCommandBlockUnlocked(),
        HYPERLINK_TYPE_CONTRAPTIONS => contraptionEntries.Contains(pageID),
        HYPERLINK_TYPE_ENEMIES => enemyEntries.Contains(pageID),
        HYPERLINK_TYPE_ARTIFACTS => artifactEntries.Contains(pageID),
        HYPERLINK_TYPE_MISC => miscGroups.Exists(group => Array.IndexOf(group.entries, pageID) >= 0),
        _ => true,
    };

    private static string GetDescription(AlmanacMetaEntry entry, string category)
    {
        var context = LogicStrings.GetAlmanacDescriptionContext(category);
        var header = Translate(entry.header);
        string[] parts =
        [
            header.Length > 0 ? $"<color=#00007F>{header}</color>" : string.Empty,
            Translate(entry.properties),
            string.Join(PARAGRAPH, entry.GetValidFlavors(Main.SaveManager).Select(Translate)),
        ];
        return string.Join(PARAGRAPH, parts.Where(part => part.Length > 0));

        string Translate(string text) => string.IsNullOrEmpty(text) ? string.Empty : GetTranslatedString(context, text);
    }

    private List<DescriptionTagIconInfo> GetDescriptionTagIconInfos(string text)
    {
        var infos = new List<DescriptionTagIconInfo>();
        var index = -1;
        foreach (Match match in TagRegex().Matches(text))
        {
            index++;
            var (tagID, enumID) = (match.Groups[1].Value, match.Groups[3].Value);
            if (!NamespaceID.TryParse(tagID, Main.BuiltinNamespace, out var id) || Main.ResourceManager.GetAlmanacTagMeta(id) is not { } meta)
                continue;
            var icon = GetTagIconViewData(meta, enumID);
            var linkID = enumID.Length == 0 ? GetLinkIDByTag(index, tagID) : GetLinkIDByEnumTag(index, tagID, enumID);
            var space = FormattableString.Invariant($"<space={descriptionTagSpacing}>");
            var replacement = $"<link=\"{linkID}\">{space}<sprite=\"tag_icon_placeholder\" index=0>{space}</link>";
            infos.Add(new DescriptionTagIconInfo(new ReplacementInfo(match.Index, match.Length, replacement),
                new AlmanacDescriptionTagViewData(linkID, icon, icon.background.sprite?.Size ?? new Vector2(TAG_SIZE, TAG_SIZE))));
        }
        return infos;
    }

    // "[type]rest"
    private static bool TrySplit(string linkID, out string head, out string rest)
    {
        var (open, close) = (linkID.IndexOf('['), linkID.IndexOf(']'));
        (head, rest) = open >= 0 && close > open ? (linkID[(open + 1)..close], linkID[(close + 1)..]) : (string.Empty, string.Empty);
        return open >= 0 && close > open;
    }

    [GeneratedRegex("""<tag +id ?= ?"([\w:]*)"( +enum ?= ?"([\w:]*)")? */>""")]
    private static partial Regex TagRegex();
}
