/*
 * Hurts its entity every second and, when that entity dies, sets off a blast against the entity's
 * own faction. PostUpdate does the burning with the timer made in OnCreate, while PostEntityDeath
 * answers the death trigger. An entity can carry several of these buffs: each burns on its own
 * timer, but at death they are merged into one explosion. Damage, range and the evoked flag are
 * kept on each buff and come from the setters.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Burns who bit the candle, and blows him up among his own when he dies.</summary>
[AutoBuffDefinition("cursed_candle")]
public class CursedCandleBuff : BuffDefinition
{
    public const float DAMAGE_INTERVAL_SECONDS = 1;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<bool> PROP_EVOKED = new("evoked");
    public static readonly VanillaBuffPropertyMeta<float> PROP_FIRE_DAMAGE = new("fire_damage");
    public static readonly VanillaBuffPropertyMeta<float> PROP_EXPLOSION_DAMAGE = new("explosion_damage");
    public static readonly VanillaBuffPropertyMeta<float> PROP_EXPLOSION_RANGE = new("explosion_range");

    private static readonly DamageEffectList explosionEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);
    /// <summary>
    /// The plain list plus two effects, so that those killed by an evoked blast are removed without
    /// death effects.
    /// </summary>
    private static readonly DamageEffectList evokedExplosionEffects = new(
        VanillaDamageEffects.EXPLOSION,
        VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN,
        VanillaDamageEffects.MUTE,
        VanillaDamageEffects.NO_DEATH_EFFECTS,
        VanillaDamageEffects.REMOVE_ON_DEATH);

    public CursedCandleBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.candleCursed, VanillaModelID.candleCursed);
        // This modifier and the next act on the carrier, whereas the effect lists above act on
        // those hit by the blast.
        AddModifier(new BooleanModifier(LogicEntityProps.REMOVE_ON_DEATH, true, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.NO_DEATH_EFFECTS, true, 0));
        // The handler gets only the dead entity, not a buff, so it has to look up the buffs
        // itself.
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, static (param, _) => PostEntityDeath(param.entity));
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        SetTimer(buff, TimerHelper.NewSecondTimer(DAMAGE_INTERVAL_SECONDS));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var timer = GetTimer(buff);
        if (!timer.RunToExpiredAndNotNull())
            return;
        if (buff.GetEntity() is { } entity)
        {
            entity.TakeDamage(GetFireDamage(buff), BurningBuff.burnEffects, entity);
            entity.Spawn(VanillaEffectID.cursedFireburn, entity.GetCenter());
        }

        // Reset even when there is no entity, so that the interval starts again either way.
        timer!.Reset();
    }

    // Each bite adds to the blast.
    private static void PostEntityDeath(Entity entity)
    {
        if (!entity.HasBuff<CursedCandleBuff>())
            return;
        var damage = 0f;
        var range = 0f;
        var evoked = false;
        // Damage adds up, but range takes the largest and one evoked buff is enough. Buffs of 300
        // damage at range 80 and 200 at range 120 give one blast of 500 at 120.
        foreach (var buff in entity.GetBuffs<CursedCandleBuff>())
        {
            damage += GetExplosionDamage(buff);
            range = MathF.Max(range, GetExplosionRange(buff));
            evoked |= IsEvoked(buff);
        }

        // Without both a range and some damage there is no blast, and the buffs stay on the
        // entity.
        if (range <= 0 || damage <= 0)
            return;
        Explode(entity, range, damage, evoked);
        // Once the buffs are gone, another death of the same entity finds none and can't repeat
        // the blast.
        entity.RemoveBuffs<CursedCandleBuff>();
    }

    private static void Explode(Entity entity, float range, float damage, bool evoked)
    {
        var center = entity.GetCenter();
        // The faction passed is the dead entity's own, which is what turns the blast on its
        // allies.
        var hits = entity.ExplodeAgainstFriendly(
            center, range, entity.GetFaction(), damage, evoked ? evokedExplosionEffects : explosionEffects);
        if (evoked)
        {
            // Only the evoked blast uses the hits, to clear the corpses. Its effects come from
            // Nuke and replace the explosion, sound and shake below.
            hits.ClearExplosionCorpses();
            Nuke.ExplodeEffects(entity);
            return;
        }

        Explosion.Spawn(entity, center, range);
        entity.PlaySound(VanillaSoundID.explosion);
        entity.Level.ShakeScreen(10, 0, 15);
    }

    public static FrameTimer? GetTimer(Buff buff) => buff.GetProperty(PROP_TIMER);
    public static void SetTimer(Buff buff, FrameTimer? value) => buff.SetProperty(PROP_TIMER, value);
    public static float GetFireDamage(Buff buff) => buff.GetProperty(PROP_FIRE_DAMAGE);
    public static void SetFireDamage(Buff buff, float value) => buff.SetProperty(PROP_FIRE_DAMAGE, value);
    public static float GetExplosionDamage(Buff buff) => buff.GetProperty(PROP_EXPLOSION_DAMAGE);
    public static void SetExplosionDamage(Buff buff, float value) => buff.SetProperty(PROP_EXPLOSION_DAMAGE, value);
    public static float GetExplosionRange(Buff buff) => buff.GetProperty(PROP_EXPLOSION_RANGE);
    public static void SetExplosionRange(Buff buff, float value) => buff.SetProperty(PROP_EXPLOSION_RANGE, value);
    public static bool IsEvoked(Buff buff) => buff.GetProperty(PROP_EVOKED);
    public static void SetEvoked(Buff buff, bool value) => buff.SetProperty(PROP_EVOKED, value);
}
