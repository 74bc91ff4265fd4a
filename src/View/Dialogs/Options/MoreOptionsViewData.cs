namespace Lumo.View.Dialogs.Options;

public readonly record struct MoreOptionsViewData(MoreOptionsCategoryViewData[] categories);
