using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Two walls, and where they begin and meet in shares of the screen.</summary>
public sealed class CrushingWallsModelPlatform : Component
{
    public SceneObject? leftWall;
    public SceneObject? rightWall;
    public Vector3 leftStart = new(0, 0.5f, 0);
    public Vector3 leftEnd = new(0.5f, 0.5f, 0);
    public Vector3 rightStart = new(1, 0.5f, 0);
    public Vector3 rightEnd = new(0.5f, 0.5f, 0);
}
