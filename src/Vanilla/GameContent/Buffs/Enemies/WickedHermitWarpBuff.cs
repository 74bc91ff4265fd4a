/*
 * Moves an enemy to column 0 in the middle of a 20-frame effect, with its collision switched off
 * for the duration. PostUpdate runs the timer, calls Warp as frame 10 passes and fades the
 * animation in and out around it. The buff ends with the timer or with the bearer's death, and
 * PostRemove resets the blend.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Vanishes, and comes back behind the player's lines.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.wickedHermitWarp)]
public class WickedHermitWarpBuff : BuffDefinition
{
    public const int MAX_TIME = 20;
    public const int WARP_TIME = 10;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    public WickedHermitWarpBuff(string nsp, string name) : base(nsp, name) => AddModifier(new IntModifier(
        EngineEntityProps.COLLISION_DETECTION, IntegerOperator.BitOr, EntityCollisionHelper.DETECTION_NO_COLLISION, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(MAX_TIME));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // Catches a missing timer as well as an expired one, before the timer is run.
        if (buff.GetProperty(PROP_TIMER) is not { Expired: false } timer)
        {
            buff.Remove();
            return;
        }

        timer.Run();
        if (buff.GetEntity() is { } entity)
        {
            if (entity.IsDead)
            {
                buff.Remove();
                return;
            }

            if (timer.PassedFrame(WARP_TIME))
                Warp(entity);
            // The blend peaks at 1 on frame 10, is 0.5 at frames 5 and 15, and 0 at both ends.
            // MathF.Abs returns a float, so the division keeps its fraction.
            entity.SetAnimationFloat("WarpBlend", 1 - MathF.Abs(timer.Frame - WARP_TIME) / WARP_TIME);
        }

        if (timer.Expired)
            buff.Remove();
    }

    public override void PostRemove(Buff buff)
    {
        base.PostRemove(buff);
        // Death can end the buff in mid-blend, and the animation would otherwise stay partly
        // warped.
        buff.GetEntity()?.SetAnimationFloat("WarpBlend", 0);
    }

    public static int GetStunDuration(Entity entity) => entity.Level.GetWickedHermitZombieStunTime();

    private static void Warp(Entity entity)
    {
        entity.Stun(GetStunDuration(entity));
        // Only X changes, so the enemy keeps its lane and height. Its velocity is cleared next, so
        // it does not drift on from the new place.
        entity.Position = entity.Position with { X = entity.Level.GetEntityColumnX(0) };
        entity.Velocity = Vector3.Zero;
        entity.AddBuff<WickedHermitWarppedBuff>();
    }
}
