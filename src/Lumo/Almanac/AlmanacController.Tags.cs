/*
 * Gathers the badges of an almanac entry, turns them into icons, and shows tooltips both for those
 * icons and for badges inside a description. UpdateEntryTags fills currentTags and the icons
 * together, so the index of an icon finds its badge. ListenToTooltips ties the ui's enter, exit
 * and down events to ShowTooltip and Pin. Two fields hold the pin, one for each kind of badge, and
 * setting one empties the other. ShowTooltip clears both, so a pin lasts only if it is set after
 * the tooltip is shown.
 */
using System.Diagnostics.CodeAnalysis;
using Lumo.Platform.Pointers;
using Lumo.View.Almanac;

namespace Lumo.Almanac;

// Badges, and what they mean. A finger pins what a mouse only points at, until it touches something else.
public sealed partial class AlmanacController
{
    private const string TAG_ENUM_TEMPLATE = "{0}：{1}";

    private readonly List<AlmanacEntryTagInfo> currentTags = [];
    /// <summary>
    /// Index into currentTags of the pinned badge, or -1 when none is pinned.
    /// </summary>
    private int tagTooltipLockedTarget = -1;
    /// <summary>
    /// The whole link of the pinned badge in a description, or empty when none is pinned.
    /// </summary>
    private string descriptionTagTooltipLockedTarget = string.Empty;

    /// <summary>
    /// The index keeps two badges of one tag apart in the same text, as in "[0]a" and "[1]a".
    /// </summary>
    public static string GetLinkIDByTag(int index, string tagID) => $"[{index}]{tagID}";
    public static string GetLinkIDByEnumTag(int index, string tagID, string enumID) => $"[{index}]{tagID}&{enumID}";

    /// <summary>
    /// Reads back what the two methods above write: "[3]a&amp;b" gives index 3, tag a and value b,
    /// while "[3]a" leaves the value empty.
    /// </summary>
    public static bool TryParseTagLinkID(string linkID, out int index, [NotNullWhen(true)] out NamespaceID? tagID, out string enumValue)
    {
        (index, tagID, enumValue) = (-1, null, string.Empty);
        if (!TrySplit(linkID, out var number, out var tag) || !ParseHelper.TryParseInt(number, out index))
            return false;
        // Only the first & divides, so "a&b&c" gives tag a and value "b&c".
        if (tag.IndexOf('&') is var end and >= 0)
            (tag, enumValue) = (tag[..end], tag[(end + 1)..]);
        return NamespaceID.TryParse(tag, Main.BuiltinNamespace, out tagID);
    }

    /// <summary>Those that follow from the rules, and those of the almanac itself.</summary>
    public static AlmanacEntryTagInfo[] GetEntryTags(string category, NamespaceID? id)
    {
        if (Find(category, id) is not { } entry)
            return [];
        var tags = new List<AlmanacEntryTagInfo>();
        // The callbacks add to the very list they are handed, so this must come before the sorting
        // and the removal of doubles.
        Main.Game.RunCallbackFiltered(LogicCallbacks.GET_ALMANAC_ENTRY_TAGS, new(category, id!, entry.tagSourceEntity, tags), category);
        tags.AddRange(entry.tags);
        // Low priorities come first: 5, 0, 2 becomes 0, 2, 5. The sort is not stable, so badges of
        // equal priority have no promised order.
        tags.Sort(CompareEntryTagInfo);
        return [.. tags.Distinct()];
    }

    public static int CompareEntryTagInfo(AlmanacEntryTagInfo a, AlmanacEntryTagInfo b) => GetPriority(a).CompareTo(GetPriority(b));

    /// <summary>
    /// An unknown tag gives default data and is not left out, which keeps the icons in step with
    /// currentTags.
    /// </summary>
    public static AlmanacTagIconViewData GetTagIconViewData(AlmanacEntryTagInfo tag) =>
        Main.ResourceManager.GetAlmanacTagMeta(tag.tagID) is { } meta ? GetTagIconViewData(meta, tag.enumValue) : default;

    public static TooltipContent GetTagTooltipViewData(NamespaceID tagID, string enumValue)
    {
        if (Main.ResourceManager.GetAlmanacTagMeta(tagID) is not { } tag)
            return new TooltipContent(null, null, null);
        var name = GetTranslatedString("almanac_tag.name", tag.name);
        // With a known value the title joins both names, as in "Range：Far", and the description is
        // that of the value. Otherwise the tag speaks for itself.
        return FindValue(tag, enumValue) is { } value
            ? new TooltipContent(GetTranslatedString(CONTEXT, TAG_ENUM_TEMPLATE, name, GetTranslatedString("almanac_tag_enum.name", value.name)), null,
                GetTranslatedString("almanac_tag_enum.description", value.description))
            : new TooltipContent(name, null, GetTranslatedString("almanac_tag.description", tag.description));
    }

    /// <summary>
    /// A tag without meta counts as 0 and sorts among those of that priority.
    /// </summary>
    private static int GetPriority(AlmanacEntryTagInfo tag) => Main.ResourceManager.GetAlmanacTagMeta(tag.tagID)?.priority ?? 0;

    /// <summary>
    /// Null if the tag has no valid enum type, the enum is unknown, or it has no such value.
    /// Callers then fall back to the tag's own looks and texts.
    /// </summary>
    private static AlmanacTagEnumValueMeta? FindValue(AlmanacTagMeta tag, string enumValue) => NamespaceID.IsValid(tag.enumType)
        ? Main.ResourceManager.GetAlmanacTagEnumMeta(tag.enumType)?.FindValueByString(enumValue, Main.BuiltinNamespace)
        : null;

    private static void GetTagMetaViewProperties(
        AlmanacTagMeta tag, string enumValue, out SpriteReference? icon, out SpriteReference? background, out Color colour, out SpriteReference? mark)
    {
        (icon, background, colour, mark) = (tag.iconSprite, tag.backgroundSprite, tag.backgroundColor, tag.markSprite);
        // A value replaces icon and colour even if its own icon is null. Background and mark stay
        // those of the tag.
        if (FindValue(tag, enumValue) is { } value)
            (icon, colour) = (value.iconSprite, value.backgroundColor);
    }

    private static AlmanacTagIconViewData GetTagIconViewData(AlmanacTagMeta tag, string enumValue)
    {
        // The colour tints only the background; icon and mark are drawn in white, which leaves
        // them as they are.
        GetTagMetaViewProperties(tag, enumValue, out var icon, out var background, out var colour, out var mark);
        return new AlmanacTagIconViewData(
            new(Main.GetFinalSprite(background), colour), new(Main.GetFinalSprite(icon), Color.White), new(Main.GetFinalSprite(mark), Color.White));
    }

    private void UpdateEntryTags(AlmanacPageType page, string category, NamespaceID? id)
    {
        currentTags.Clear();
        currentTags.AddRange(GetEntryTags(category, id));
        ui.UpdateTagIcons(page, [.. currentTags.Select(GetTagIconViewData)]);
    }

    private void ClearEntryTags(AlmanacPageType page)
    {
        // List and icons are emptied together, so that no icon is left pointing past the end of
        // the list.
        currentTags.Clear();
        ui.UpdateTagIcons(page, []);
    }

    private void ListenToTooltips()
    {
        // The pinned badge is skipped, because showing it again would clear its pin.
        ui.OnTagIconEnter += (page, index) =>
        {
            if (index != tagTooltipLockedTarget && ui.GetTagIcon(page, index) is { } icon)
                ShowTooltip(icon, currentTags[index]);
        };
        // A pinned tooltip outlives the exit, as when the finger is lifted.
        ui.OnTagIconExit += (_, _) =>
        {
            if (tagTooltipLockedTarget < 0)
                Main.Scene.HideTooltip();
        };
        // A second press on the same badge unpins it: with 2 pinned, pressing 2 gives -1 and
        // pressing 3 gives 3. The tooltip itself stays until something hides it.
        ui.OnTagIconDown += (_, index) => Pin(tagTooltipLockedTarget == index ? -1 : index, string.Empty);
        // The link is compared whole, but only its index is used to find the icon. A link that
        // does not parse shows nothing.
        ui.OnDescriptionIconEnter += (page, link) =>
        {
            if (link != descriptionTagTooltipLockedTarget && TryParseTagLinkID(link, out var index, out var tag, out var value)
                && ui.GetDescriptionIcon(page, index) is { } icon)
                ShowTooltip(icon, new AlmanacEntryTagInfo(tag, value));
        };
        ui.OnDescriptionIconExit += (_, _) =>
        {
            if (descriptionTagTooltipLockedTarget.Length == 0)
                Main.Scene.HideTooltip();
        };
        ui.OnDescriptionIconDown += (_, link) => Pin(-1, descriptionTagTooltipLockedTarget == link ? string.Empty : link);
        Tree.Share<PointerSystem>().OnPress += UnpinElsewhere;
    }

    private void ShowTooltip(AlmanacTagIcon icon, AlmanacEntryTagInfo tag)
    {
        Main.Scene.ShowTooltip(new SimpleTooltipSource(almanacCamera, icon, GetTagTooltipViewData(tag.tagID, tag.enumValue)));
        Main.Scene.UpdateTooltip();
        (tagTooltipLockedTarget, descriptionTagTooltipLockedTarget) = (-1, string.Empty);
    }

    /// <summary>
    /// A mouse returns early, so it neither pins nor makes a sound.
    /// </summary>
    private void Pin(int tag, string link)
    {
        if (Main.InputManager.GetActivePointerType() != PointerTypes.TOUCH)
            return;
        (tagTooltipLockedTarget, descriptionTagTooltipLockedTarget) = (tag, link);
        Tap();
    }

    // Badges answer for themselves.
    private void UnpinElsewhere(PointerEvent pointer)
    {
        var isPinned = tagTooltipLockedTarget >= 0 || descriptionTagTooltipLockedTarget.Length > 0;
        // A press on no object at all also counts as elsewhere. A press on a badge is left to the
        // down events, which would otherwise find their pin already gone.
        if (isPinned && pointer.PressedObject?.Get<AlmanacTagIcon>() is null)
            UnlockTooltips();
    }

    private void UnlockTooltips()
    {
        (tagTooltipLockedTarget, descriptionTagTooltipLockedTarget) = (-1, string.Empty);
        Main.Scene.HideTooltip();
    }
}
