using System.Globalization;
using Lumo.View.Mainmenu;

namespace Lumo.Mainmenu;

// What the player has achieved, in numbers and in honours.
public sealed partial class MainmenuController
{
    public static string GetPlayTimeText(long milliseconds)
    {
        var time = TimeSpan.FromMilliseconds(milliseconds);
        return string.Create(CultureInfo.InvariantCulture, $"{(long)time.TotalHours:D2}:{time.Minutes:D2}:{time.Seconds:D2}");
    }

    public void ReloadStats()
    {
        Main.SaveManager.UpdatePlayTime();
        var nsp = Main.BuiltinNamespace;
        var stats = Main.SaveManager.GetUserStats(nsp);
        ui.UpdateStats(new(
            GetPlayTimeText(stats?.PlayTimeMilliseconds ?? 0),
            GetDirectEntriesViewData(nsp, stats?.GetAllDirectEntries() ?? []),
            GetCategoriesViewData(nsp, stats?.GetAllCategories() ?? [])));
    }

    public void ReloadAchievements()
    {
        var nsp = Main.BuiltinNamespace;
        ui.UpdateAchievements([.. (Main.ResourceManager.GetModAchievementMetas(nsp) ?? []).Select(meta => new AchievementEntryViewData(
            Main.GetFinalSprite(meta.Icon),
            Translate(meta.Name),
            Main.SaveManager.IsAchievementEarned(new NamespaceID(nsp, meta.ID)),
            Translate(meta.Description)))]);

        static string Translate(string text) => Main.LanguageManager.GetTextParticular(text, LogicStrings.CONTEXT_ACHIEVEMENT);
    }

    private static StatDirectEntryViewData[] GetDirectEntriesViewData(string nsp, UserStatDirectEntry[] entries) =>
    [
        .. from entry in entries
        let meta = Main.ResourceManager.GetStatDirectEntryMeta(new NamespaceID(nsp, entry.ID))
        where meta is not null && entry.Value > 0
        select new StatDirectEntryViewData(Main.LanguageManager.GetTextParticular(meta.Name, LogicStrings.CONTEXT_STAT_ENTRY), Write(entry.Value)),
    ];

    private static StatCategoryViewData[] GetCategoriesViewData(string nsp, UserStatCategory[] categories) =>
        [.. categories.Select(category => GetCategoryViewData(category, Main.ResourceManager.GetStatCategoryMeta(new NamespaceID(nsp, category.Name))))];

    private static StatCategoryViewData GetCategoryViewData(UserStatCategory category, StatCategoryMeta? meta)
    {
        var type = meta?.Type ?? StatCategoryType.Entity;
        StatEntryViewData[] rows =
        [
            .. category.GetAllEntries().Where(entry => Main.ResourceManager.ShouldStatEntryDisplay(entry.ID, type))
                .Select(entry => new StatEntryViewData(Main.ResourceManager.GetStatEntryName(entry.ID, type), entry.Value))
                .OrderByDescending(row => row.count),
        ];
        var total = meta?.Operation == StatOperation.Max ? rows.Select(row => row.count).DefaultIfEmpty().Max() : rows.Sum(row => row.count);
        var title = Main.LanguageManager.GetTextParticular(meta?.Name ?? category.Name, LogicStrings.CONTEXT_STAT_CATEGORY);
        return new(rows, title, Write(total));
    }

    private static string Write(long number) => number.ToString(CultureInfo.InvariantCulture);
}
