/*
 * Pairs a name with a raw count, which StatEntryUI turns into text.
 */
namespace Lumo.View.Mainmenu;

public readonly record struct StatEntryViewData(string name, long count);
