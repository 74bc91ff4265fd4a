namespace Lumo.Levels.Parts;

/// <summary>How light the lawn is, and all that twinkles there.</summary>
public sealed class LevelLight : LevelControllerPart
{
    // Of a second, for the whole way between light and dark.
    private const float DARKNESS_SPEED = 2;
    private const float TWINKLE_SPEED = 2;
    private const float TWINKLE_ALPHA = 0.75f;

    // Enough of the scenery is left to see where one is.
    private static readonly Color darkScenery = new(0.26f, 0.26f, 0.42f);

    // And a little more of whoever stands there, so that they stand out.
    private static readonly Color darkFigures = new(0.36f, 0.36f, 0.58f);

    /// <summary>How much of the area's darkness is seen: it comes with the battle, and goes with it.</summary>
    private float darknessFactor = 1;

    // All that twinkles does so in time.
    private float twinkleTime;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += seri => seri.twinkleTime = twinkleTime;
        controller.OnLoad += seri => twinkleTime = seri.twinkleTime;
    }

    public override void PostLevelLoad() => UpdateLighting();

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        if (Controller.IsGameRunning())
            UpdateTwinkle(deltaTime);
        UpdateFrameLighting(deltaTime * simulationSpeed);
    }

    public float GetTwinkleAlpha() => (MathF.Cos(2 * MathF.PI * twinkleTime) + 1) / 2 * TWINKLE_ALPHA;

    public Color GetTwinkleColor()
    {
        var grey = 1 - GetTwinkleAlpha();
        return new(grey, grey, grey, 1);
    }

    public void UpdateLighting()
    {
        if (!Controller.HasEngine())
        {
            Main.GraphicsManager.ResetLighting();
            return;
        }
        var global = Level.GetGlobalLight();
        Main.GraphicsManager.SetLighting(
            Level.GetBackgroundLight(), Level.GetBackgroundTint() * GetSceneryTint(global),
            new(Fade(global.R, darkFigures.R), Fade(global.G, darkFigures.G), Fade(global.B, darkFigures.B), Fade(global.A, 0)));

        float Fade(float channel, float least) => (Math.Max(channel, least) - 1) * darknessFactor + 1;
    }

    // The scenery is drawn as dark as its area is. When the light goes out over the lawn, the lawn gets dark with all that stands there.
    private Color GetSceneryTint(in Color global)
    {
        var own = Level.GetProperty(LogicAreaProps.GLOBAL_LIGHT, ignoreBuffs: true);
        var left = Math.Clamp((global.R + global.G + global.B) / Math.Max(own.R + own.G + own.B, 0.01f), 0, 1);
        return Color.Lerp(Color.White, darkScenery, (1 - left) * darknessFactor);
    }

    private void UpdateFrameLighting(float levelTime)
    {
        var direction = Controller.Phase == LevelPhase.Battle ? DARKNESS_SPEED : -DARKNESS_SPEED;
        darknessFactor = Math.Clamp(darknessFactor + levelTime * direction, 0, 1);
        UpdateLighting();
    }

    private void UpdateTwinkle(float deltaTime) => twinkleTime = (twinkleTime + TWINKLE_SPEED * deltaTime) % 1;
}
