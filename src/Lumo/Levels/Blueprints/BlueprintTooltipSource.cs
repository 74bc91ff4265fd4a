/*
 * Answers a tooltip's questions by asking the blueprint's controller at each call, so it holds no
 * text that could grow stale.
 */
using Lumo.Platform.Rendering;

namespace Lumo.Levels.Blueprints;

/// <summary>Tells of the blueprint on a card.</summary>
public sealed class BlueprintTooltipSource(BlueprintController controller) : ITooltipSource
{
    public Camera? GetCamera() => controller.Controller.GetCamera();
    public ITooltipTarget GetTarget() => controller.GetBlueprintUI();
    public TooltipContent GetContent() => controller.GetTooltipViewData();
}
