namespace Lumo.Vanilla.GameContent.Enemies;

public partial class UndeadFlyingObject
{
    public const float FLY_HEIGHT = 80;
    public const float START_HEIGHT = 600;
    public const float LEAVE_HEIGHT = 600;
    public const float FLY_SPEED_ENTER = 0.3f;
    public const float FLY_SPEED_FACTOR_ENTER = 0.5f;
    public const float FLY_SPEED_LEAVE = 0.1f;
    public const float FLY_SPEED_FACTOR_LEAVE = 0.1f;
    public const float MAX_FLY_SPEED = 100;
    public const float MAX_MOVE_SPEED = 15;
    public const float MOVE_FACTOR = 0.5f;

    /// <summary>Towards its cell, slower the nearer it is. The fly buff sees to the height.</summary>
    public static void EnterUpdate(Entity entity)
    {
        SteerAll(entity, FLY_HEIGHT, FLY_SPEED_ENTER, FLY_SPEED_FACTOR_ENTER);
        var way = GetTargetPosition(entity) - entity.Position;
        var wanted = way.Normalized * MathF.Min(way.Magnitude, MAX_MOVE_SPEED);
        var velocity = Vector3.Lerp(entity.Velocity, wanted, MOVE_FACTOR);
        entity.Velocity = velocity with { Y = entity.Velocity.Y };
    }

    public static void LeaveUpdate(Entity entity)
    {
        SteerAll(entity, LEAVE_HEIGHT, FLY_SPEED_LEAVE, FLY_SPEED_FACTOR_LEAVE);
        if (entity.GetRelativeY() >= LEAVE_HEIGHT)
            entity.Remove();
    }

    public static Vector3 GetTargetPosition(Entity entity)
    {
        var target = entity.Level.GetEntityGridPosition(GetTargetGridX(entity), GetTargetGridY(entity));
        return target with { Y = entity.Level.GetGroundY(target) + FLY_HEIGHT };
    }

    private static void SteerAll(Entity entity, float height, float speed, float factor)
    {
        using var lease = ListPool<Buff>.Rent(out var buffs);
        entity.GetBuffs<FlyBuff>(buffs);
        foreach (var buff in buffs)
            Steer(buff, height, speed, factor);
    }

    private static void Steer(Buff fly, float height, float speed, float factor)
    {
        fly.SetProperty(FlyBuff.PROP_TARGET_HEIGHT, height);
        fly.SetProperty(FlyBuff.PROP_FLY_SPEED_FACTOR, factor);
        fly.SetProperty(FlyBuff.PROP_FLY_SPEED, speed);
    }
}
