namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>The light fly away; the heavy lean into the wind.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.blownByWoodenFan)]
public class BlownByWoodenFanBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public const float BLOW_AWAY_SPEED = 40;
    public const float KNOCKBACK_SPEED = 3;

    public static readonly VanillaBuffPropertyMeta<long> PROP_SOURCE_ID = new("source_id");

    private const float AIRBORNE_MASS = -2;
    private const float NO_GRAVITY = 0.001f;
    private const float MIN_AIRBORNE_HEIGHT = 3;
    private const float LAWN_MARGIN = 40;

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } entity || entity.GetRidingEntity() is not null)
            return;
        var fan = buff.Level.FindEntityByID(GetSourceID(buff));
        var toRight = fan?.IsFacingLeft() != true;
        var mass = GetBlowMass(entity);
        if (mass > 0)
            return;
        Push(entity, mass <= -1 ? BLOW_AWAY_SPEED : KNOCKBACK_SPEED, toRight);
        if (mass <= -2 && (toRight ? entity.IsEnemyOutsideRight(LAWN_MARGIN) : entity.IsEnemyOutsideLeft(LAWN_MARGIN)))
            entity.RemoveDie(fan);
    }

    private static void Push(Entity entity, float speed, bool toRight)
    {
        var velocity = entity.Velocity;
        entity.Velocity = velocity with { X = toRight ? MathF.Max(velocity.X, speed) : MathF.Min(velocity.X, -speed) };
    }

    public static float GetBlowMass(Entity entity)
    {
        var airborne = entity.IsInCloud()
            || (!entity.IsOnGround && (entity.GetGravity() < NO_GRAVITY || entity.GetRelativeY() > MIN_AIRBORNE_HEIGHT));
        return entity.GetMass() + entity.GetBlowMassOffset() + (airborne ? AIRBORNE_MASS : 0);
    }

    public static long GetSourceID(Buff buff) => buff.GetProperty(PROP_SOURCE_ID);
    public static void SetSourceID(Buff buff, long value) => buff.SetProperty(PROP_SOURCE_ID, value);
}
