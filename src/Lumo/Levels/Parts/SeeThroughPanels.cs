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
        var (camera, front) = (Controller.GetCamera()!, box.Canvas!.EventCamera!);
        Vector2 a = ToScene(box.SceneArea.Position), b = ToScene(box.SceneArea.Position + box.SceneArea.Size);
        var (behind, seen) = (Rect.FromMinMax(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y)), camera.View.Bounds);
        return Level.EntityExists(entity => entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS
            && Controller.LawnToTrans(GetEyes(entity)).XY is var place && behind.Contains(place) && seen.Contains(place));

        Vector2 ToScene(Vector2 place) => camera.ScreenToWorldPoint(front.WorldToScreenPoint(place)).XY;
    }

    // A flyer whose feet still hang out below a panel is as good as hidden.
    private static Vector3 GetEyes(Entity entity) => entity.GetCenter() + Vector3.Up * (entity.GetScaledSize().Y / 4);
}
