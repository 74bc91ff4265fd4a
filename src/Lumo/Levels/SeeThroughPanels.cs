using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.Levels;

/// <summary>Lets enemies be seen through the panels that they fly behind.</summary>
public sealed class SeeThroughPanels : Component
{
    private const float LEAST_OPACITY = 0.5f;
    private const float FADE_TIME = 0.3f;

    public LevelController? level;
    public List<WidgetGroup> panels = [];

    protected override void OnFrame(float deltaTime)
    {
        if (!level!.HasEngine())
            return;
        var step = deltaTime / FADE_TIME * (1 - LEAST_OPACITY);
        foreach (var panel in panels)
        {
            if (panel.Object.IsActive && panel.Object.Get<Box>() is { } box)
                panel.Opacity = Math.Clamp(panel.Opacity + (HidesAnEnemy(box) ? -step : step), LEAST_OPACITY, 1);
        }
    }

    private bool HidesAnEnemy(Box box)
    {
        var (camera, canvas) = (level!.GetCamera()!, box.Canvas!);
        return level.GetEngine().EntityExists(entity => entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS
            && camera.WorldToScreenPoint(level.LawnToTrans(entity.GetCenter())) is var place
            && camera.View.Pixels.Contains(place) && box.Contains(canvas.ScreenToScene(place)));
    }
}
