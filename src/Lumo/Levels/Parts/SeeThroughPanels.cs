using Lumo.Platform.Widgets;

namespace Lumo.Levels.Parts;

/// <summary>Lets enemies be seen through the panels that they fly behind.</summary>
public sealed class SeeThroughPanels : LevelControllerPart
{
    private const float LEAST_OPACITY = 0.5f;
    private const float FADE_TIME = 0.3f;

    public List<WidgetGroup> panels = [];

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        var step = deltaTime / FADE_TIME * (1 - LEAST_OPACITY);
        foreach (var panel in panels)
        {
            if (panel.Object.IsActive && panel.Object.Get<Box>() is { } box)
                panel.Opacity = Math.Clamp(panel.Opacity + (HidesAnEnemy(box) ? -step : step), LEAST_OPACITY, 1);
        }
    }

    private bool HidesAnEnemy(Box box)
    {
        var (camera, canvas) = (Controller.GetCamera()!, box.Canvas!);
        return Level.EntityExists(entity => entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS
            && camera.WorldToScreenPoint(Controller.LawnToTrans(entity.GetCenter())) is var place
            && camera.View.Pixels.Contains(place) && box.Contains(canvas.ScreenToScene(place)));
    }
}
