/*
 * Handles what a UFO's beam carries: enemies lowered onto the lawn and pickups drawn up from it.
 * SummonedByUFOBuff sinks and grows an enemy, then removes itself. For pickups, the aura of
 * UFOBlueAbsorbBuff chooses targets and writes the UFO's ID into the AbsorbedByUFOBuff on each;
 * that buff flies the pickup to the UFO and finally reports its definition ID to UFOBehaviourBlue.
 * An absorbing buff without a living UFO removes itself on its next update.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Sinks down the beam and grows on the way.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.summonedByUFO)]
public class SummonedByUFOBuff : BuffDefinition
{
    public const int TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SCALE = new("scale");

    private const float FALL_RESISTANCE = 10000;
    private const float SINK_SPEED = -5;

    public SummonedByUFOBuff(string nsp, string name) : base(nsp, name)
    {
        // Added rather than multiplied, so it also protects an enemy whose own resistance is 0.
        AddModifier(new FloatModifier(VanillaEntityProps.FALL_RESISTANCE, NumberOperator.Add, FALL_RESISTANCE, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 0, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        // On the way down the enemy does not act, cannot be hurt and does not collide. These are
        // modifiers of the buff, so they end with it.
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        // BitOr sets this flag and leaves the other detection bits as they are.
        AddModifier(new IntModifier(EngineEntityProps.COLLISION_DETECTION, IntegerOperator.BitOr, EntityCollisionHelper.DETECTION_NO_COLLISION, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // The sinking speed is written anew on each update, so nothing can build up in Y; X and Z
        // are kept.
        if (buff.GetEntity() is { } entity)
            entity.Velocity = entity.Velocity with { Y = SINK_SPEED };
        var timer = buff.GetProperty(PROP_TIMER);
        // A missing timer compares as null, not false, and so ends the descent at once instead of
        // leaving the enemy frozen.
        if (timer?.RunToExpired() == false)
        {
            // Halfway, after 15 of 30 frames, the enemy has half its size.
            buff.SetProperty(PROP_SCALE, Vector3.One * timer.GetPassedPercentage());
            return;
        }

        buff.SetProperty(PROP_SCALE, Vector3.One);
        buff.Remove();
    }
}

/// <summary>Draws the loose pickups of the lawn to the one above.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.ufoBlueAbsorb)]
public class UFOBlueAbsorbBuff : BuffDefinition
{
    public UFOBlueAbsorbBuff(string nsp, string name) : base(nsp, name) => AddAura(new Aura());

    public class Aura() : AuraEffectDefinition(VanillaBuffID.Pickup.absorbedByUFO, 4)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            // Without a level there is nothing to search, and the result list stays as it came.
            if (auraEffect.Source.GetLevel() is not { } level)
                return;
            foreach (var pickup in level.EnumerateEntities(EntityTypes.PICKUP))
            {
                if (CanAbsorb(auraEffect, pickup))
                    results.Add(pickup);
            }
        }

        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff)
        {
            base.UpdateTargetBuff(effect, target, buff);
            // Skips the write when the buff already names this UFO; a missing ID counts as
            // different.
            if (effect.Source.GetEntity() is { } ufo && AbsorbedByUFOBuff.GetUFOID(buff)?.IsEntity(ufo) != true)
                AbsorbedByUFOBuff.SetUFOID(buff, new EntityID(ufo));
        }

        /// <summary>What one is pulling already, another leaves alone.</summary>
        public static bool CanAbsorb(AuraEffect effect, Entity entity)
        {
            if (entity.Type != EntityTypes.PICKUP || entity.IsCollected() || entity.NoPickupStolen() || entity.IsImportantPickup())
                return false;
            // Only a pickup that is already being pulled needs the closer look below; without a
            // UFO to compare with, the pickup is accepted.
            if (effect.Source.GetEntity() is not { } ufo || !entity.HasBuff<AbsorbedByUFOBuff>())
                return true;
            // The pooled list is returned at the end of the method, on either return, and must not
            // be stored.
            using var lease = ListPool<Buff>.Rent(out var buffs);
            entity.GetBuffs<AbsorbedByUFOBuff>(buffs);
            foreach (var buff in buffs)
            {
                // Its own catch has to remain a target while it flies, so finding this UFO's ID
                // counts as a yes.
                if (AbsorbedByUFOBuff.GetUFOID(buff)?.IsEntity(ufo) == true)
                    return true;
            }

            return false;
        }
    }
}

[AutoBuffDefinition(VanillaBuffNames.Pickup.absorbedByUFO)]
public class AbsorbedByUFOBuff : BuffDefinition
{
    public const float ABSORB_SPEED = 10;
    public const float ABSORB_DISTANCE = 20;
    /// <summary>
    /// Compared with the squared length of the way, 400 for a distance of 20, which spares a square
    /// root on each update.
    /// </summary>
    public const float SQR_ABSORB_DISTANCE = ABSORB_DISTANCE * ABSORB_DISTANCE;
    public const float MOVE_FACTOR = 0.2f;

    public static readonly VanillaBuffPropertyMeta<EntityID> PROP_UFO = new("ufo");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    public AbsorbedByUFOBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 0, 0));
        // In flight the pickup cannot be collected, and it may leave the screen to reach a UFO.
        AddModifier(new BooleanModifier(VanillaPickupProps.NO_COLLECT, true, 0));
        AddModifier(new BooleanModifier(VanillaPickupProps.NO_LIMIT_IN_SCREEN, true, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } pickup)
            return;
        // If the UFO is dead or gone, only the buff goes: the pickup stays, and its gravity and
        // collecting come back with the modifiers' end.
        if (GetUFOID(buff)?.GetEntity(buff.Level) is not { } ufo || !ufo.ExistsAndAlive())
        {
            buff.Remove();
            return;
        }

        var way = ufo.Position - pickup.Position;
        // Keeps 80% of the old velocity and adds 20% of speed 10 towards the UFO. From rest along
        // a straight way the speed goes 2, 3.6, 4.88 and on towards 10, so the pickup gathers pace
        // and curves after a moving UFO.
        pickup.Velocity = pickup.Velocity * (1 - MOVE_FACTOR) + way.Normalized * (ABSORB_SPEED * MOVE_FACTOR);
        if (way.SqrMagnitude > SQR_ABSORB_DISTANCE)
            return;
        pickup.Remove();
        buff.Remove();
        // The UFO is given only the definition ID, because the pickup itself has been removed by
        // now.
        UFOBehaviourBlue.AddAbsorbedEntityID(ufo, pickup.GetDefinitionID());
    }

    public static EntityID? GetUFOID(Buff buff) => buff.GetProperty(PROP_UFO);
    public static void SetUFOID(Buff buff, EntityID? value) => buff.SetProperty(PROP_UFO, value);
}
