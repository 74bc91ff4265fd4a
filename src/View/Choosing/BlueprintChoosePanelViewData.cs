namespace Lumo.View.Choosing;

public readonly record struct BlueprintChoosePanelViewData(bool canViewLawn, bool hasCommandBlock, bool canRepick);
