using System.Collections;
using Lumo.Platform.Rendering;

namespace Lumo.Levels;

// What those on the lawn ask of their level: where the lawn lies in this scene, what lies under a point of the screen, and who else is there.
public sealed partial class LevelController
{
    private const int MOST_SEARCH_STEPS = 16;

    public IGlobalOptions Options => Main.OptionsManager;
    public float LawnToTransScale => Main.LevelManager.LawnToTransScale;
    public float TransToLawnScale => Main.LevelManager.TransToLawnScale;

    public Vector3 LawnToTrans(Vector3 position) => LawnToTransDistance(position) + Object.Position;
    public Vector3 TransToLawn(Vector3 position) => TransToLawnDistance(position - Object.Position);
    public Vector3 LawnToTransDistance(Vector3 distance) => Main.LevelManager.LawnToTransDistance(distance);
    public Vector3 TransToLawnDistance(Vector3 distance) => Main.LevelManager.TransToLawnDistance(distance);

    public Vector3 ScreenToLawnPositionByZ(Vector2 screenPosition, float z)
    {
        var (x, height) = ScreenToLawn(screenPosition);
        return new(x, height - z, z);
    }

    public Vector3 ScreenToLawnPositionByY(Vector2 screenPosition, float y)
    {
        var (x, height) = ScreenToLawn(screenPosition);
        return new(x, y, height - y);
    }

    /// <summary>The point that lies so far above the ground, wherever the ground is there.</summary>
    public Vector3 ScreenToLawnPositionByRelativeY(Vector2 screenPosition, float relativeY, float precision)
    {
        var (x, height) = ScreenToLawn(screenPosition);
        var z = 0f;
        for (var i = 0; i < MOST_SEARCH_STEPS; i++)
        {
            var above = level.GetGroundY(x, z) + relativeY;
            z = (z + height - above) / 2;
            if (MathF.Abs(height - (above + z)) <= precision)
                break;
        }
        return new(x, height - z, z);
    }

    public Camera? GetCamera() => CameraRig.GetCamera();
    public IEnumerator MoveCameraToLawn() => CameraRig.MoveCameraToLawn();
    public IEnumerator MoveCameraToChoose() => CameraRig.MoveCameraToChoose();
    public float GetTwinkleAlpha() => Light.GetTwinkleAlpha();
    public Color GetTwinkleColor() => Light.GetTwinkleColor();
    public EntityController? GetEntityController(Entity entity) => Entities.GetEntityController(entity);
    public Model? GetHeldItemModel() => ui!.GetHeldItemModel();
    public bool ShouldShowHPBars() => Entities.ShouldShowHPBars();
    public void AddHPBarSource(IHPBarSource source) => Entities.AddHPBarSource(source);
    public void RemoveHPBarSource(IHPBarSource source) => Entities.RemoveHPBarSource(source);

    // How high and how far away it is cannot be told apart.
    private Vector2 ScreenToLawn(Vector2 screenPosition) =>
        TransToLawn(GetCamera()!.ScreenToWorldPoint(screenPosition) with { Z = Object.Position.Z }).XY;
}
