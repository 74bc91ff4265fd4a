using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Arms that reach for the edges of the screen, and then close in on its middle.</summary>
public sealed class NightmareaperModel : ModelComponent
{
    private const int RAGING = 1, CLOSING = 2;
    // Hands reach a little beyond the end of the arm.
    private const float ARM_LENGTH = 1.2f;
    private const float PAST_CENTER = 0.6f;

    public SceneObject? leftArmParent;
    public SceneObject? rightArmParent;
    public Vector2 rageLeftArmDir = new(-1, 0.5f);
    public Vector2 rageRightArmDir = new(1, 0.5f);
    public Vector2 mobileRageLeftArmDir = new(-1, 0.5f);
    public Vector2 mobileRageRightArmDir = new(1, 0.5f);

    public override void UpdateFrame(float deltaTime)
    {
        if (Model?.GetCamera() is not { } camera)
            return;
        var view = camera.View.Bounds;
        var isMobile = Main.UseMobileLayout();
        UpdateArm(leftArmParent, view, isMobile ? mobileRageLeftArmDir : rageLeftArmDir, Vector2.Left);
        UpdateArm(rightArmParent, view, isMobile ? mobileRageRightArmDir : rageRightArmDir, Vector2.Right);
    }

    private void UpdateArm(SceneObject? arm, in Rect view, Vector2 direction, Vector2 rest)
    {
        var state = Model!.GetProperty<int>("RageState");
        direction = direction.Normalized;
        if (arm is null || state is not (RAGING or CLOSING) || FindEdge(view, arm.Position.XY, direction) is not { } edge)
            return;
        var progress = Transitions.EaseIn(Math.Clamp(Model.GetProperty<float>("RageProgress"), 0, 1));
        var reach = Reach(edge);
        var length = state == RAGING
            ? 1 + progress * (reach - 1)
            : reach + progress * (Reach(view.Center + direction * PAST_CENTER) - reach);
        arm.LocalScale = new Vector3(length / (arm.Parent?.Scale.X ?? 1), 1, 1);
        arm.LocalAngles = new Vector3(0, 0, (state == RAGING ? progress : 1) * Angle(rest, direction));

        float Reach(Vector2 point) => Vector2.Dot(direction, point - arm.Position.XY) / ARM_LENGTH;
    }

    /// <summary>Where a ray crosses the border of a rectangle.</summary>
    private static Vector2? FindEdge(in Rect area, Vector2 from, Vector2 direction) =>
        CrossX(area, from, direction, area.X) ?? CrossY(area, from, direction, area.YMax)
        ?? CrossX(area, from, direction, area.XMax) ?? CrossY(area, from, direction, area.Y);

    private static Vector2? CrossX(in Rect area, Vector2 from, Vector2 direction, float x)
    {
        var way = (x - from.X) / direction.X;
        var y = from.Y + direction.Y * way;
        return way >= 0 && y >= area.Y && y <= area.YMax ? new Vector2(x, y) : null;
    }

    private static Vector2? CrossY(in Rect area, Vector2 from, Vector2 direction, float y)
    {
        var way = (y - from.Y) / direction.Y;
        var x = from.X + direction.X * way;
        return way >= 0 && x >= area.X && x <= area.XMax ? new Vector2(x, y) : null;
    }

    private static float Angle(Vector2 from, Vector2 to) =>
        MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to)) * (180 / MathF.PI);
}
