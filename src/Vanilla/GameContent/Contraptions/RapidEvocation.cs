namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Sixty shots of double speed in four seconds, whether anybody is there or not.</summary>
internal static class RapidEvocation
{
    public const int DURATION = 120;
    private const int SHOT_INTERVAL = 2;
    private const float VELOCITY_MULTIPLIER = 2;

    public static void Start(Entity entity, FrameTimer? timer)
    {
        timer?.Reset();
        entity.SetEvoked(true);
    }

    /// <summary>One tick; true in the last.</summary>
    public static bool Update(DispenserFamily shooter, Entity entity, FrameTimer timer)
    {
        timer.Run();
        if (timer.PassedInterval(SHOT_INTERVAL) && shooter.Shoot(entity) is { } projectile)
            projectile.Velocity *= VELOCITY_MULTIPLIER;
        return timer.Expired;
    }

    public static void End(Entity entity)
    {
        entity.SetEvoked(false);
        DispenserFamily.GetShootTimer(entity)?.Reset();
    }
}
