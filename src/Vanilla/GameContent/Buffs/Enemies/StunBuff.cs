/*
 * Freezes its bearer's AI for a set time and keeps a star effect with it meanwhile. PostAdd stores
 * a timer of zero length, so whoever adds the buff must call SetStunTime before the next update to
 * give the stun a duration. Each update runs the timer and replaces stars that have vanished; a
 * dead or missing bearer ends the buff early. PostRemove then clears the stars, whichever way it
 * ended.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Sees stars, and does nothing.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.stun)]
public class StunBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");
    public static readonly VanillaBuffPropertyMeta<EntityID> PROP_STUN_STARS = new("StunStars");

    public StunBuff(string nsp, string name) : base(nsp, name) => AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        UpdateStunStars(buff);
        // SetStunTime only resets an existing timer and does nothing without one, so one has to be
        // stored here.
        buff.SetProperty(PROP_TIMER, new FrameTimer(0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // Once the time is up the buff has been removed, and no new stars may be spawned after
        // that.
        if (!buff.RunTimerOrRemove(PROP_TIMER))
            return;
        if (buff.GetEntity().ExistsAndAlive())
            UpdateStunStars(buff);
        else
            buff.Remove();
    }

    public override void PostRemove(Buff buff)
    {
        base.PostRemove(buff);
        if (GetStunStars(buff)?.GetEntity(buff.Level) is { Removed: false } stars)
            stars.Remove();
    }

    private static void UpdateStunStars(Buff buff)
    {
        // Returns while the stored stars still exist, so calling this on each update never doubles
        // them. After a failed spawn no ID is stored, and the next update tries again.
        if (buff.GetEntity() is not { } entity || GetStunStars(buff)?.GetEntity(buff.Level) is { Removed: false })
            return;
        if (entity.Spawn(VanillaEffectID.stunStars, StunStars.GetPosition(entity)) is not { } stars)
            return;
        stars.SetParent(entity);
        SetStunStars(buff, new EntityID(stars));
    }

    public static void SetStunTime(Buff buff, int value) => buff.GetProperty(PROP_TIMER)?.ResetTime(value);
    public static EntityID? GetStunStars(Buff buff) => buff.GetProperty(PROP_STUN_STARS);
    public static void SetStunStars(Buff buff, EntityID? value) => buff.SetProperty(PROP_STUN_STARS, value);
}
