namespace Lumo.Levels;

/// <summary>Shows what there is to tell of things on the level's screen.</summary>
public interface ILevelUIController
{
    void ShowTooltip(ITooltipSource source);
    void HideTooltip();
}
