/*
 * Picks the set of walls for the current layout and moves them each frame between their start and
 * end shares of the screen, by the model's progress.
 */
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Walls that close in from both sides of the screen, however wide it is.</summary>
public sealed class CrushingWallsModel : ModelComponent
{
    public CrushingWallsModelPlatform? standalone;
    public CrushingWallsModelPlatform? mobile;

    public override void Init()
    {
        // Both may be the same.
        var (used, other) = Main.UseMobileLayout() ? (mobile, standalone) : (standalone, mobile);
        // Switched off first and on second, so that one object used for both layouts ends up
        // active.
        other?.Object.Active = false;
        used?.Object.Active = true;
    }

    public override void UpdateFrame(float deltaTime)
    {
        if (Model?.GetCamera() is not { } camera || (Main.UseMobileLayout() ? mobile : standalone) is not { } walls)
            return;
        var progress = Math.Clamp(Model.GetProperty<float>("Progress"), 0, 1);
        var shake = Lawn2TransScale(Model.GetProperty<Vector3>("Shake"));
        // With the default places, a progress of 0.5 puts the left wall at 0.25 of the screen's
        // width and the right one at 0.75.
        Place(walls.leftWall, camera, Vector3.Lerp(walls.leftStart, walls.leftEnd, progress), shake);
        Place(walls.rightWall, camera, Vector3.Lerp(walls.rightStart, walls.rightEnd, progress), shake);
    }

    private static void Place(SceneObject? wall, Camera camera, Vector3 share, Vector3 shake)
    {
        if (wall is null)
            return;
        var place = camera.ViewportToWorldPoint(share.XY);
        // LocalPosition is relative to the parent, so the world point is converted first. The
        // shake is added afterwards, in the parent's space.
        place = wall.Parent?.ToLocal(place) ?? place;
        wall.LocalPosition = new Vector3(place.X + shake.X, place.Y + shake.Y, 0);
    }
}
