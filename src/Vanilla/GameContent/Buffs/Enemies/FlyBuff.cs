/*
 * Holds an entity at a chosen height by steering its vertical speed instead of setting its
 * position. The modifier reads the gravity multiplier from the buff, and PostUpdate switches that
 * between 0 while flying and 1 while falling, then blends the speed towards the target.
 * AddToEntity is the short way to add the buff with a height.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Keeps its height above the ground.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.fly)]
public class FlyBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_GRAVITY_MULTIPLIER = new("GravityMultiplier");
    public static readonly VanillaBuffPropertyMeta<float> PROP_TARGET_HEIGHT = new("TargetHeight");
    public static readonly VanillaBuffPropertyMeta<float> PROP_MAX_FLY_SPEED = new("MaxFlySpeed");
    public static readonly VanillaBuffPropertyMeta<float> PROP_FLY_SPEED = new("FlySpeed");
    public static readonly VanillaBuffPropertyMeta<float> PROP_FLY_SPEED_FACTOR = new("FlySpeedFactor");
    public static readonly VanillaBuffPropertyMeta<bool> PROP_WORKS_ON_FROZEN = new("works_on_frozen");

    public FlyBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, PROP_GRAVITY_MULTIPLIER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_GRAVITY_MULTIPLIER, 0);
        buff.SetProperty(PROP_TARGET_HEIGHT, 0);
        buff.SetProperty(PROP_FLY_SPEED, 0.1f);
        buff.SetProperty(PROP_FLY_SPEED_FACTOR, 0.2f);
        buff.SetProperty(PROP_MAX_FLY_SPEED, 10);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } entity)
            return;
        // A frozen flyer drops under normal gravity and is not steered, unless
        // PROP_WORKS_ON_FROZEN keeps it up.
        var falls = entity.IsAIFrozen() && !buff.GetProperty(PROP_WORKS_ON_FROZEN);
        buff.SetProperty(PROP_GRAVITY_MULTIPLIER, falls ? 1 : 0);
        if (falls)
            return;

        // Who has won the game comes down to be seen.
        var height = entity == buff.Level.KillerEnemy ? 0 : buff.GetProperty(PROP_TARGET_HEIGHT);
        var maxSpeed = buff.GetProperty(PROP_MAX_FLY_SPEED);
        // The wanted speed shrinks as the gap closes, so the flight slows near its goal. With the
        // defaults, 50 below the target wants 0.1 * 50 = 5, and from rest the blend gives 5 * 0.2
        // = 1 in this update. The maximum must not be negative, or Math.Clamp throws.
        var wanted = Math.Clamp(buff.GetProperty(PROP_FLY_SPEED) * (height - entity.GetRelativeY()), -maxSpeed, maxSpeed);
        var factor = buff.GetProperty(PROP_FLY_SPEED_FACTOR);
        entity.Velocity = entity.Velocity with { Y = entity.Velocity.Y * (1 - factor) + wanted * factor };
        if (entity.Type == EntityTypes.ENEMY && !entity.NoAlignToLane())
            entity.CheckAlignToLane();
    }

    public static Buff AddToEntity(Entity entity, float height)
    {
        var buff = entity.AddBuff<FlyBuff>();
        // Comes after AddBuff, since PostAdd puts the height back to 0.
        buff.SetProperty(PROP_TARGET_HEIGHT, height);
        return buff;
    }
}
