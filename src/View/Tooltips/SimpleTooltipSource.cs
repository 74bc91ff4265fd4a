using Lumo.Platform.Rendering;

namespace Lumo.View.Tooltips;

/// <summary>Always tells the same.</summary>
public sealed class SimpleTooltipSource(Camera? camera, ITooltipTarget target, TooltipContent viewData) : ITooltipSource
{
    public Camera? GetCamera() => camera;
    public ITooltipTarget GetTarget() => target;
    public TooltipContent GetContent() => viewData;
}
