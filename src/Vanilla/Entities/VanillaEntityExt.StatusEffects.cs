/*
 * Puts status effects on entities as buffs and takes them off again. Most Inflict methods share
 * one path: BeginStatusEffect looks up the buff and asks the callbacks, then the buff is found or
 * added and given its time, and PostApplyStatusEffect reports it. InflictCountdown and
 * InflictBesideAuras hold that path for several effects, and RemoveStatusEffect is its counterpart
 * for removal. Stun works on its buff directly, without these callbacks.
 */
namespace Lumo.Vanilla.Entities;

// Status effects: every one can be vetoed before, and is reported after.
public static partial class VanillaEntityExt
{
    private const int IMPACT_STUN_TIME = 90;

    public static void InflictBurning(this Entity entity, int time, ILevelSourceReference? source, float damage)
    {
        if (BeginStatusEffect(entity, VanillaBuffID.Entity.burning, source) is not { } definition)
            return;
        // An existing burning buff is used again, so a second infliction from here does not stack
        // another one. Time and damage are handed to BurningBuff separately.
        var buff = entity.GetFirstBuff(definition) ?? entity.AddBuff(definition);
        BurningBuff.MaxTime(buff, time);
        BurningBuff.MaxDamage(buff, damage);
        PostApplyStatusEffect(entity, buff, source);
    }

    public static void InflictWither(this Entity entity, int time, ILevelSourceReference? source) =>
        InflictCountdown(entity, VanillaBuffID.Entity.withered, WitheredBuff.PROP_TIMEOUT, time, source);

    public static void InflictWeakness(this Entity entity, int time, ILevelSourceReference? source) =>
        InflictCountdown(entity, VanillaBuffID.Enemy.enemyWeakness, EnemyWeaknessBuff.PROP_TIMEOUT, time, source);

    public static void ShortCircuit(this Entity entity, int time, ILevelSourceReference? source) =>
        InflictCountdown(entity, VanillaBuffID.Contraption.frankensteinShocked, FrankensteinShockedBuff.PROP_TIMEOUT, time, source);

    public static void InflictGlowing(this Entity entity, int time, ILevelSourceReference? source) =>
        InflictBesideAuras(entity, VanillaBuffID.Entity.transfenserGlowing, TransfenserGlowingBuff.MaxTime, time, source);

    public static void InflictGravel(this Entity entity, int time, ILevelSourceReference? source) =>
        InflictBesideAuras(entity, VanillaBuffID.Enemy.gravelOnFace, GravelOnFaceBuff.MaxTime, time, source);

    public static void InflictPetrified(this Entity entity, int time, ILevelSourceReference? source) =>
        InflictBesideAuras(entity, VanillaBuffID.Entity.petrified, PetrifiedBuff.MaxTime, time, source);

    public static void InflictSlow(this Entity entity, int time, ILevelSourceReference? source)
    {
        // Immunity is checked first, so the callbacks are not even asked about an entity that
        // cannot be slowed.
        if (entity.ImmuneSlowing() || BeginStatusEffect(entity, VanillaBuffID.Enemy.slow, source) is not { } definition)
            return;
        var buff = entity.GetFirstBuff(definition);
        // The freezing sound belongs to the start of the effect; slowing an entity that is slow
        // already only sets the timeout.
        if (buff is null)
        {
            entity.PlaySound(VanillaSoundID.freeze);
            buff = entity.AddBuff(definition);
        }

        SlowBuff.SetTimeout(buff, time);
        PostApplyStatusEffect(entity, buff, source);
    }

    public static void Unfreeze(this Entity entity, ILevelSourceReference? source) =>
        RemoveStatusEffect(entity, VanillaBuffID.Enemy.slow, source);

    public static void CharmPermanent(this Entity entity, int faction, ILevelSourceReference? source)
    {
        if (BeginStatusEffect(entity, VanillaBuffID.Entity.charm, source) is not { } definition)
            return;
        var buff = entity.GetFirstBuff(definition) ?? entity.AddBuff(definition);
        CharmBuff.SetPermanent(buff, faction);
        // The buff is updated at once, after its charm data is set and before the callbacks hear
        // of it, instead of waiting for its next regular update.
        buff.Update();
        PostApplyStatusEffect(entity, buff, source);
    }

    /// <summary>
    /// Differs from CharmPermanent only in the data given to the buff: a controlling entity instead
    /// of a fixed faction. Both use the same charm buff, so one call can follow the other on the
    /// same entity.
    /// </summary>
    public static void CharmWithController(this Entity entity, Entity controller, ILevelSourceReference? source)
    {
        if (BeginStatusEffect(entity, VanillaBuffID.Entity.charm, source) is not { } definition)
            return;
        var buff = entity.GetFirstBuff(definition) ?? entity.AddBuff(definition);
        CharmBuff.SetController(buff, controller);
        buff.Update();
        PostApplyStatusEffect(entity, buff, source);
    }

    public static void RemoveCharm(this Entity entity, ILevelSourceReference? source) =>
        RemoveStatusEffect(entity, VanillaBuffID.Entity.charm, source);

    public static bool IsCharmed(this Entity entity) => entity.HasBuff<CharmBuff>();

    /// <summary>Stuns for so many ticks from now, be it longer or shorter than before.</summary>
    public static void Stun(this Entity? entity, int timeout)
    {
        // Neither the PRE nor the POST callbacks run here, so a handler for status effects does
        // not hear of a stun. A null entity is ignored.
        if (entity is not null)
            StunBuff.SetStunTime(entity.GetFirstBuff<StunBuff>() ?? entity.AddBuff<StunBuff>(), timeout);
    }

    /// <summary>A hit that throws the rider off.</summary>
    public static void ApplyStrongImpact(this Entity target)
    {
        // The passenger is fetched before GetOffHorse, because the stun needs it and it is reached
        // through the mount. Without a passenger nothing happens.
        if (target.GetRideablePassenger() is not { } passenger)
            return;
        passenger.Stun(IMPACT_STUN_TIME);
        target.GetOffHorse();
    }

    /// <summary>
    /// Starts as true, so the effect applies unless a callback says otherwise. Callbacks are
    /// filtered by the buff's ID.
    /// </summary>
    public static bool PreApplyStatusEffect(Entity entity, BuffDefinition definition, ILevelSourceReference? source)
    {
        var result = CallbackResult.Rent(true);
        entity.Level.Triggers.RunCallbackWithResultFiltered(
            VanillaLevelCallbacks.PRE_APPLY_STATUS_EFFECT, new(entity, definition, source), result, definition.GetID());
        // The value must be read before GiveBack, since a rented result may be used again by
        // others afterwards.
        var applies = result.GetValue<bool>();
        result.GiveBack();
        return applies;
    }

    public static void PostApplyStatusEffect(Entity entity, Buff buff, ILevelSourceReference? source) => entity.Level.Triggers.RunCallbackFiltered(
        VanillaLevelCallbacks.POST_APPLY_STATUS_EFFECT, new(entity, buff, source), buff.Definition.GetID());

    /// <summary>
    /// The same question for removal: true unless a callback objects.
    /// </summary>
    public static bool PreRemoveStatusEffect(Entity entity, BuffDefinition definition, ILevelSourceReference? source)
    {
        var result = CallbackResult.Rent(true);
        entity.Level.Triggers.RunCallbackWithResultFiltered(
            VanillaLevelCallbacks.PRE_REMOVE_STATUS_EFFECT, new(entity, definition, source), result, definition.GetID());
        var removes = result.GetValue<bool>();
        result.GiveBack();
        return removes;
    }

    /// <summary>
    /// Takes the definition and not a buff, as the buffs have been removed by the time this runs.
    /// </summary>
    public static void PostRemoveStatusEffect(Entity entity, BuffDefinition definition, ILevelSourceReference? source) =>
        entity.Level.Triggers.RunCallbackFiltered(
            VanillaLevelCallbacks.POST_REMOVE_STATUS_EFFECT, new(entity, definition, source), definition.GetID());

    /// <summary>
    /// Null means either that the content has no such buff or that a callback refused. In both
    /// cases the caller must stop without touching the entity.
    /// </summary>
    private static BuffDefinition? BeginStatusEffect(Entity entity, NamespaceID buffID, ILevelSourceReference? source) =>
        entity.Level.Content.GetBuffDefinition(buffID) is { } definition && PreApplyStatusEffect(entity, definition, source) ? definition : null;

    private static void InflictCountdown(Entity entity, NamespaceID buffID, PropertyMeta<int> timeout, int time, ILevelSourceReference? source)
    {
        if (BeginStatusEffect(entity, buffID, source) is not { } definition)
            return;
        var buff = entity.GetFirstBuff(definition) ?? entity.AddBuff(definition);
        // The new time replaces the old one, even if it is shorter: with 200 left, an infliction
        // of 50 leaves 50.
        buff.SetProperty(timeout, time);
        PostApplyStatusEffect(entity, buff, source);
    }

    // A buff that an aura gives belongs to the aura; what is inflicted comes beside it.
    private static void InflictBesideAuras(Entity entity, NamespaceID buffID, Action<Buff, int> lengthen, int time, ILevelSourceReference? source)
    {
        if (BeginStatusEffect(entity, buffID, source) is not { } definition)
            return;
        // Only a buff that is not from an aura is used again. If an aura's buff is the only one, a
        // second is added, so the inflicted time never touches the aura's own.
        var buff = Array.Find(entity.GetBuffs(definition), static buff => !buff.IsFromAura) ?? entity.AddBuff(definition);
        lengthen(buff, time);
        PostApplyStatusEffect(entity, buff, source);
    }

    private static void RemoveStatusEffect(Entity entity, NamespaceID buffID, ILevelSourceReference? source)
    {
        // Nothing checks whether the entity has the effect, so both callbacks also run when there
        // is nothing to remove.
        if (entity.Level.Content.GetBuffDefinition(buffID) is not { } definition || !PreRemoveStatusEffect(entity, definition, source))
            return;
        entity.RemoveBuffs(definition);
        PostRemoveStatusEffect(entity, definition, source);
    }
}
