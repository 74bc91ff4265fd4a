/*
 * Drives an entity along z by its velocity until it reaches the target lane, then puts it exactly
 * on that lane. Start must supply target, source and speed, since the source lane decides the
 * direction. PostUpdate then repeats until the lane is reached or passed, and Stop only removes
 * the buff.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Steers an entity into another lane.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.changeLane)]
public class ChangeLaneBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_SPEED = new("speed");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TARGET = new("target");
    public static readonly VanillaBuffPropertyMeta<int> PROP_SOURCE = new("source");

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var target = GetTarget(buff);
        // With a target outside the lanes the buff stays on but steers nothing.
        if (buff.GetEntity() is not { } entity || target < 0 || target >= buff.Level.GetMaxLaneCount())
            return;

        // The first lane lies farthest back, at the greatest z.
        var towardsBack = GetSource(buff) > target;
        var targetZ = buff.Level.GetEntityLaneZ(target);
        var velocity = entity.Velocity;
        // Tests for passing the lane, not for hitting it, because a fast entity can jump over the
        // exact z in one tick.
        if (towardsBack ? entity.Position.Z >= targetZ : entity.Position.Z <= targetZ)
        {
            Stop(buff);
            entity.Position = entity.Position with { Z = targetZ };
            entity.Velocity = velocity with { Z = 0 };
        }
        else
        {
            var speed = GetSpeed(buff);
            // Speed is a minimum and should be positive, as the sign is added here. With speed 3
            // towards the back, a z velocity of -1 becomes 3, while 5 stays 5.
            entity.Velocity = velocity with { Z = towardsBack ? MathF.Max(velocity.Z, speed) : MathF.Min(velocity.Z, -speed) };
        }
    }

    public static void Start(Buff buff, int target, int source, float speed)
    {
        SetTarget(buff, target);
        SetSource(buff, source);
        SetSpeed(buff, speed);
    }

    public static void Stop(Buff buff) => buff.Remove();
    public static int GetTarget(Buff buff) => buff.GetProperty(PROP_TARGET);
    public static void SetTarget(Buff buff, int value) => buff.SetProperty(PROP_TARGET, value);
    public static int GetSource(Buff buff) => buff.GetProperty(PROP_SOURCE);
    public static void SetSource(Buff buff, int value) => buff.SetProperty(PROP_SOURCE, value);
    public static float GetSpeed(Buff buff) => buff.GetProperty(PROP_SPEED);
    public static void SetSpeed(Buff buff, float value) => buff.SetProperty(PROP_SPEED, value);
}
