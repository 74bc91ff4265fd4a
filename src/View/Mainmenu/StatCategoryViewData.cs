/*
 * Holds one statistics category for display, its sum already turned into text.
 */
namespace Lumo.View.Mainmenu;

public readonly record struct StatCategoryViewData(StatEntryViewData[] entries, string title, string sum);
