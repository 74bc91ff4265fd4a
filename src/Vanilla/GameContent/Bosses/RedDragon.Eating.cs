/*
 * Covers the dragon's meals and what they do to its fire. EatState moves a hitbox through its bite
 * step, kills what counts as food and notes the definition IDs; Swallow turns that list into flags
 * and healing. The flags outlive the list and add up over several meals, until SelfExplode or the
 * change of phase clears them. GetFireVariant and ShouldExplodeOnBreath read them for the fire
 * breath, which follows the bite whether or not anything was caught.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class RedDragon
{
    /// <summary>
    /// Each flag is a bit of its own, so one number holds a mixed meal: corpse and charcoal make 3,
    /// all three make 7.
    /// </summary>
    public const int EATEN_FLAG_CORPSE = 1;
    public const int EATEN_FLAG_CHARCOAL = 2;
    public const int EATEN_FLAG_DYNAMITE = 4;
    public const float EAT_HEAL_PER_ENTITY = 400;
    public const float BITE_DAMAGE_MULTIPLIER = 3;
    public const float SELF_EXPLODE_STUN_SECONDS = 2;

    private const int FIRE_NORMAL = 0;
    private const int FIRE_CHARCOAL = 1;
    private const int FIRE_CORPSE = 2;
    private const float REVENGE_EXPLOSION_DAMAGE = 1800;

    private static readonly DamageEffectList biteEffects = new();
    private static readonly DamageEffectList eatEffects = new(VanillaDamageEffects.REMOVE_ON_DEATH, VanillaDamageEffects.NO_DEATH_EFFECTS);
    private static readonly DamageEffectList selfExplosionEffects = new(
        VanillaDamageEffects.BYPASS_BOSS_ARMOR, VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.SELF_DAMAGE, VanillaDamageEffects.EXPLOSION);

    /// <summary>It breathes what it ate.</summary>
    public static int GetFireVariant(Entity entity)
    {
        var flags = GetEatenFlags(entity);
        // Corpse is asked first and so wins over charcoal: flags of 3 give FIRE_CORPSE.
        if ((flags & EATEN_FLAG_CORPSE) != 0)
            return FIRE_CORPSE;
        return (flags & EATEN_FLAG_CHARCOAL) != 0 ? FIRE_CHARCOAL : FIRE_NORMAL;
    }

    /// <summary>Marsh gas and charcoal do not mix, and dynamite needs no company.</summary>
    public static bool ShouldExplodeOnBreath(Entity entity)
    {
        const int GUNPOWDER = EATEN_FLAG_CORPSE | EATEN_FLAG_CHARCOAL;
        var flags = GetEatenFlags(entity);
        // The first test wants both bits: 1 or 2 alone is not enough, 3 is. For dynamite, a 4
        // alone will do.
        return (flags & GUNPOWDER) == GUNPOWDER || (flags & EATEN_FLAG_DYNAMITE) != 0;
    }

    public static void SelfExplode(Entity entity)
    {
        // Forgets the meal first, or the next breath would blow up for the same reason.
        SetEatenFlags(entity, 0);
        Stun(entity, SELF_EXPLODE_STUN_SECONDS);
        entity.PlaySound(VanillaSoundID.dragonHit);
        // Half of the maximum health, except in boss revenge, where the amount is fixed and does
        // not grow with the health.
        var amount = entity.Level.IsBossRevenge() ? REVENGE_EXPLOSION_DAMAGE : entity.GetMaxHealth() * 0.5f;
        entity.TakeDamage(amount, selfExplosionEffects, entity);
    }

    /// <summary>
    /// The bite ends in one of two ways, chosen by Close: with a catch through the two swallowing
    /// steps, without one through SUBSTATE_END. Both lead to BreatheFire. The first step empties
    /// the list, so a meal left from an interrupted bite is not counted.
    /// </summary>
    public class EatState() : LivingState(STATE_EAT, ANIMATION_STATE_EAT,
    [
        new(SUBSTATE_START) { Seconds = 2 / 3f, Start = static dragon => SetEatenEntities(dragon, null) },
        new(SUBSTATE_EAT) { Pose = 1, Seconds = 0.25f, Sound = VanillaSoundID.fling, Start = Snap, Update = Eat, Then = Close },
        new(SUBSTATE_END) { Pose = 2, Seconds = 0.5f, Then = BreatheFire },
        new(SUBSTATE_SWALLOW) { Pose = 3, Seconds = 1 },
        new(SUBSTATE_SWALLOW_END) { Pose = 3, Seconds = 2 / 3f, Start = SwallowAll, Then = BreatheFire },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_EAT = 1;
        public const int SUBSTATE_END = 2;
        public const int SUBSTATE_SWALLOW = 3;
        public const int SUBSTATE_SWALLOW_END = 4;

        private const float DEEP_PITCH = 0.5f;

        private static void Snap(Entity entity) => entity.PlaySound(VanillaSoundID.bigChomp, DEEP_PITCH);
        private static void Eat(Entity entity) => Eat(entity, stateMachine.GetSubStateTimer(entity).GetPassedPercentage());
        private static void Close(Entity entity) =>
            stateMachine.StartStep(entity, GetEatenEntities(entity) is { Count: > 0 } ? SUBSTATE_SWALLOW : SUBSTATE_END);
        private static void BreatheFire(Entity entity) => stateMachine.StartState(entity, STATE_FIRE_BREATH);

        private static void SwallowAll(Entity entity)
        {
            Swallow(entity);
            // Emptied after swallowing, so the same food does not heal twice.
            SetEatenEntities(entity, null);
        }

        // Called on each update of the bite step. Time is the passed share of that step and places
        // the hitbox, so the jaws sweep through an area instead of testing one spot.
        public static void Eat(Entity entity, float time)
        {
            var box = GetEatHitbox(entity, time);
            using var lease = ListPool<IEntityCollider>.Rent(out var colliders);
            entity.Level.OverlapBoxNonAlloc(box.Center, box.Size, OverlapParams.AnyFaction(EntityCollisionHelper.MASK_VULNERABLE), colliders);
            foreach (var collider in colliders)
            {
                var target = collider.Entity;
                if (target == entity)
                    continue;
                if (!target.ExistsAndAlive())
                    break;
                // Bosses, and hits on anything but the main collider, are hurt but not eaten. With
                // a damage of 100 the bite deals 300.
                if (!collider.IsForMain() || target.Type == EntityTypes.BOSS)
                {
                    collider.TakeDamage(entity.GetDamage() * BITE_DAMAGE_MULTIPLIER, biteEffects, entity);
                    continue;
                }

                // The target dies with NO_DEATH_EFFECTS, so its death sound is played by hand,
                // except for plants.
                if (target.Type != EntityTypes.PLANT)
                    target.PlayDeathSound();
                target.Die(eatEffects, entity);
                EatEntity(entity, target);
            }
        }

        // Notes the definition ID and not the entity, which is removed on death; Swallow needs
        // only the definition. The list is made with the first catch.
        public static void EatEntity(Entity entity, Entity target)
        {
            if (GetEatenEntities(entity) is { } eaten)
                eaten.Add(target.GetDefinitionID());
            else
                SetEatenEntities(entity, [target.GetDefinitionID()]);
        }

        public static void Swallow(Entity entity)
        {
            var eaten = GetEatenEntities(entity) ?? [];
            // Starts from the flags already set, so charcoal from one meal and a corpse from a
            // later one still come together.
            var flags = GetEatenFlags(entity);
            foreach (var food in eaten)
            {
                if (entity.Level.Content.GetEntityDefinition(food) is not { } definition)
                    continue;
                var shell = definition.GetShellID();
                // Flesh alone is not enough, it has to be undead too. The three tests are
                // independent, so one food can set more than one flag.
                if (shell == VanillaShellID.flesh && definition.IsUndead())
                    flags |= EATEN_FLAG_CORPSE;
                if (shell == VanillaShellID.wood)
                    flags |= EATEN_FLAG_CHARCOAL;
                if (definition.IsDynamite())
                    flags |= EATEN_FLAG_DYNAMITE;
            }

            SetEatenFlags(entity, flags);
            // Counts all that was eaten, even food whose definition was not found above: three
            // entries heal 1200.
            entity.HealEffects(EAT_HEAL_PER_ENTITY * eaten.Count, entity);
            entity.PlaySound(VanillaSoundID.gulp, DEEP_PITCH);
        }
    }
}
