/*
 * Pairs a name with a number already formatted as text.
 */
namespace Lumo.View.Mainmenu;

public readonly record struct StatDirectEntryViewData(string name, string number);
