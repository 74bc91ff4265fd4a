namespace Lumo.Foundation.Timing;

/// <summary>The steps that the rules count in, and the way between them and seconds.</summary>
public static class Ticks
{
    public const int defaultTPS = 30;

    private static int tps = defaultTPS;

    public static void SetTPS(int value) => tps = value;
    public static int GetTPS() => tps;

    public static int FromSeconds(float seconds) => (int)MathF.Floor(tps * seconds);
    public static float ToSeconds(float ticks) => ticks / tps;
    public static float FromPerSecond(float perSecond) => perSecond / tps;
    public static float ToPerSecond(float perTick) => tps * perTick;

    /// <summary>Scales an amount a tick that was tuned for another rate to the current one.</summary>
    public static float FromTargetTPS(float value, float targetTPS = defaultTPS) => targetTPS / tps * value;

    /// <summary>Goes a part of the way to the target, the same part a second at any rate.</summary>
    public static float SmoothDamp(float current, float target, float damp, float targetTPS = defaultTPS) =>
        current + (target - current) * DampFactor(damp, targetTPS);

    public static Vector2 SmoothDamp(Vector2 current, Vector2 target, float damp, float targetTPS = defaultTPS) =>
        current + (target - current) * DampFactor(damp, targetTPS);

    public static Vector3 SmoothDamp(Vector3 current, Vector3 target, float damp, float targetTPS = defaultTPS) =>
        current + (target - current) * DampFactor(damp, targetTPS);

    private static float DampFactor(float damp, float targetTPS) => 1 - MathF.Pow(1 - damp, targetTPS / tps);
}
