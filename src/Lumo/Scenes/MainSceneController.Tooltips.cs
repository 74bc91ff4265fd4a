namespace Lumo.Scenes;

public sealed partial class MainSceneController
{
    public void ShowTooltip(ITooltipSource? source) => throw Missing("tooltip");
    public void HideTooltip() => throw Missing("tooltip");
}
