namespace Lumo.View.Dialogs.Options;

public readonly record struct MoreOptionsCategoryViewData(string label, OptionWidgetsViewData[] widgets);
