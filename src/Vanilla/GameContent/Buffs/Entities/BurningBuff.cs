/*
 * Damages its entity once a second for as long as a lifetime timer runs, and ends early in water.
 * OnCreate gives each buff two timers; PostUpdate ticks the interval through Burn, looks for
 * water, then runs the lifetime timer. That timer starts with zero length, so whoever adds the
 * buff must call MaxTime or SetTimer before the first update if the fire is to last.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Burns until the fire is out, or until it stands in water.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.burning)]
public class BurningBuff : BuffDefinition
{
    public const float DAMAGE_INTERVAL_SECONDS = 1;
    public const float SECONDS = 0;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_INTERVAL_TIMER = new("interval_timer");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<float> PROP_FIRE_DAMAGE = new("fire_damage", 20f);

    /// <summary>
    /// CursedCandleBuff deals its fire damage with this list too, so a change here alters both.
    /// </summary>
    internal static readonly DamageEffectList burnEffects = new(VanillaDamageEffects.FIRE, VanillaDamageEffects.IGNORE_ARMOR);

    public BurningBuff(string nsp, string name) : base(nsp, name) =>
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.burning, VanillaModelID.burning);

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        SetTimer(buff, TimerHelper.NewSecondTimer(SECONDS));
        SetIntervalTimer(buff, TimerHelper.NewSecondTimer(DAMAGE_INTERVAL_SECONDS));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is { } entity)
        {
            // Burning comes before the water check, so a hit that falls due in this tick still
            // lands.
            Burn(buff, entity);
            if (entity.IsInWater())
            {
                entity.PlaySound(VanillaSoundID.fizz);
                buff.Remove();
                // Leaves before the lifetime timer is run on a buff that was just removed.
                return;
            }
        }

        buff.RunTimerOrRemove(PROP_TIMER);
    }

    private static void Burn(Buff buff, Entity entity)
    {
        var timer = GetIntervalTimer(buff);
        // A missing timer counts as not expired, so timer can't be null further down.
        if (!timer.RunToExpiredAndNotNull())
            return;
        entity.TakeDamage(GetFireDamage(buff), burnEffects, entity);
        entity.Spawn(VanillaEffectID.fireburn, entity.GetCenter());
        timer!.Reset();
    }

    public static FrameTimer? GetTimer(Buff buff) => buff.GetProperty(PROP_TIMER);
    public static void SetTimer(Buff buff, FrameTimer? value) => buff.SetProperty(PROP_TIMER, value);
    public static FrameTimer? GetIntervalTimer(Buff buff) => buff.GetProperty(PROP_INTERVAL_TIMER);
    public static void SetIntervalTimer(Buff buff, FrameTimer? value) => buff.SetProperty(PROP_INTERVAL_TIMER, value);
    public static float GetFireDamage(Buff buff) => buff.GetProperty(PROP_FIRE_DAMAGE);
    public static void SetFireDamage(Buff buff, float value) => buff.SetProperty(PROP_FIRE_DAMAGE, value);
    public static void MaxTime(Buff buff, int frames) => buff.LengthenTimer(PROP_TIMER, frames);
    /// <summary>
    /// Keeps the stronger fire: from the default 20, a value of 15 changes nothing and 35 gives 35.
    /// </summary>
    public static void MaxDamage(Buff buff, float value) => SetFireDamage(buff, MathF.Max(GetFireDamage(buff), value));
}
