/*
 * Bundles what StatsUI.UpdateStats shows, with the play time already text.
 */
namespace Lumo.View.Mainmenu;

public readonly record struct StatsViewData(string playTimeText, StatDirectEntryViewData[] entries, StatCategoryViewData[] categories);
