using Lumo.Platform.Rendering;

namespace Lumo.Levels;

/// <summary>Something on the level's screen that there is something to tell of.</summary>
public abstract class LevelTooltipSource(LevelController controller) : ITooltipSource
{
    protected LevelController Controller { get; } = controller;
    public Camera? GetCamera() => Controller.GetCamera();
    public abstract ITooltipTarget GetTarget();
    public abstract TooltipContent GetContent();
}
