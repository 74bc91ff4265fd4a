using Lumo.Platform.Rendering;

namespace Lumo.View.Tooltips;

/// <summary>Someone who has something to tell while the pointer rests on a target.</summary>
public interface ITooltipSource
{
    /// <summary>The camera that shows the target; null where the target lies in the interface already.</summary>
    Camera? GetCamera();
    ITooltipTarget? GetTarget();
    TooltipContent GetContent();
}
