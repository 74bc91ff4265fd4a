using System.Collections;
using Lumo.Platform.Particles;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Levels.Parts;

/// <summary>Leads the camera from the house to the lawn, and lets it shake and turn there.</summary>
public sealed class LevelCameraRig : LevelControllerPart
{
    /// <summary>Sleeps while a page covers the level.</summary>
    public SceneObject? cameraRoot;
    public LevelCamera? levelCamera;
    public RenderDowngrade? downgradeScript;

    /// <summary>How the camera starts and stops: shares of the way over shares of the time.</summary>
    public ParticleCurve? cameraMoveCurve;

    /// <summary>Up to here, something covers the scene at the left.</summary>
    public float cameraLimitX = 2.2f;
    public float cameraLeftSpaceMobile = 2.2f;
    public float cameraLeftSpaceStandalone;

    /// <summary>The same at the top, where the cards are on a desktop and the tools where fingers play.</summary>
    public float cameraTopSpaceMobile;
    public float cameraTopSpaceStandalone;
    public Vector3 cameraHousePosition = new(0, 3, -10);
    public Vector2 cameraHouseAnchor = new(0, 0.5f);
    public Vector3 cameraLawnPosition = new(10.2f, 3, -10);
    public Vector2 cameraLawnAnchor = new(1, 0.5f);
    public Vector3 cameraChoosePosition = new(14, 3, -10);
    public Vector2 cameraChooseAnchor = new(1, 0.5f);

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        SetCameraPosition(LevelCameraPosition.House);
    }

    public override void PostLevelLoad()
    {
        SetCameraPosition(LevelCameraPosition.Lawn);
        levelCamera!.SetRotation(Level.GetCameraRotation());
        UpdateCamera();
        UpdateCameraByLevel(Level);
    }

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        levelCamera!.ShakeOffset = Main.ShakeManager.GetShake2D();
        UpdateCamera();
        UpdateCameraByLevel(Level);
    }

    public Camera? GetCamera() => levelCamera!.Camera;

    public void SetCameraPosition(LevelCameraPosition position)
    {
        var (point, anchor) = position switch
        {
            LevelCameraPosition.Lawn => (cameraLawnPosition, cameraLawnAnchor),
            LevelCameraPosition.Choose => (cameraChoosePosition, cameraChooseAnchor),
            _ => (cameraHousePosition, cameraHouseAnchor),
        };
        levelCamera!.SetPosition(point, anchor);
    }

    public IEnumerator MoveCameraToHouse() => MoveCamera(cameraHousePosition, cameraHouseAnchor);
    public IEnumerator MoveCameraToLawn() => MoveCamera(cameraLawnPosition, cameraLawnAnchor);
    public IEnumerator MoveCameraToChoose() => MoveCamera(cameraChoosePosition, cameraChooseAnchor);

    // Tells the screen how much of the left side is in view.
    private void UpdateCamera()
    {
        if (GetCamera() is not { } camera)
            return;
        var left = levelCamera!.cameraPosition.X - CameraHelper.GetViewSize(camera).X * levelCamera.cameraAnchor.X;
        Preset.SetCameraLimitWidth((cameraLimitX - left) / cameraLimitX);
    }

    private void UpdateCameraByLevel(LevelEngine engine)
    {
        var target = Controller.Phase is LevelPhase.Battle or LevelPhase.Won ? engine.GetCameraRotation() : 0;
        if (Main.UseMobileLayout())
            levelCamera!.SetSpace(cameraLeftSpaceMobile, cameraTopSpaceMobile);
        else
            levelCamera!.SetSpace(cameraLeftSpaceStandalone, cameraTopSpaceStandalone);
        levelCamera.SetRotation(target * 0.2f + levelCamera.GetRotation() * 0.8f);
        downgradeScript?.Enabled = engine.AreGraphicsDowngrade();
    }

    // In a second of the clock, from wherever it is.
    private IEnumerator MoveCamera(Vector3 position, Vector2 anchor)
    {
        var (startPosition, startAnchor) = (levelCamera!.cameraPosition, levelCamera.cameraAnchor);
        for (var time = 0f; time < 1;)
        {
            time = Math.Min(1, time + Tree.DeltaTime);
            var share = Math.Clamp(cameraMoveCurve?.Evaluate(time, 0) ?? time, 0, 1);
            levelCamera.SetPosition(Vector3.Lerp(startPosition, position, share), Vector2.Lerp(startAnchor, anchor, share));
            yield return null;
        }
    }
}
