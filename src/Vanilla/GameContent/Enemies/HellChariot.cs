namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Rolls over everything, unless something sharp lies in its way.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.hellChariot)]
public class HellChariot(string nsp, string name) : AIEntityBehaviour(nsp, name), IDeathEffectsBehaviour, IDestroyBySpikesEntityBehaviour
{
    public const float BROKEN_THRESOLD = 200;
    public const int PUNCTURE_TIME = 40;

    public static readonly Vector3 ANUBISAND_OFFSET = new(-48, 32, 0);
    public static readonly VanillaEntityPropertyMeta<bool> PROP_PUNCTURED = new("Punctured");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PUNCTURE_TIMER = new("PunctureTimer");

    private const float DECAY = 2;
    private const float BLOCKED_DAMAGE_FACTOR = 0.1f;

    private static readonly DamageEffectList crushEffects = new(
        VanillaDamageEffects.GRIND, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetPunctureTimer(entity, new FrameTimer(PUNCTURE_TIME));
        if (entity.IsPreviewEnemy())
            return;
        entity.PlaySound(VanillaSoundID.trainWhistle);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.trainTravel, entity.ID);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var broken = entity.Health <= BROKEN_THRESOLD;
        if (broken && !entity.IsDead)
        {
            entity.Health -= DECAY;
            if (entity.Health <= 0)
                entity.Die();
        }

        var punctured = IsPunctured(entity);
        var shownHealth = entity.Health;
        if (punctured)
        {
            if (GetPunctureTimer(entity) is { } timer)
            {
                if (timer.RunToExpired())
                    entity.Die();
                else
                    shownHealth *= timer.Frame / (float)PUNCTURE_TIME;
            }

            entity.PlaySound(VanillaSoundID.shieldHit);
        }

        entity.SetModelDamagePercent(shownHealth, entity.GetMaxHealth());
        entity.SetAnimationBool("Shaking", broken || punctured);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (state != EntityCollisionHelper.STATE_EXIT
            && collision.Collider.IsForMain()
            && collision.Other.IsVulnerableEntity()
            && !IsPunctured(collision.Entity)
            && collision.Entity.IsHostile(collision.Other))
            Crush(collision.Entity, collision.OtherCollider);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (!entity.WillRemoveOnDeath(deathInfo))
            Explosion.Spawn(entity, entity.GetCenter(), entity.GetScaledSize());
    }

    public void DeathEffects(Entity entity, DeathInfo deathInfo)
    {
        var offset = ANUBISAND_OFFSET with { X = ANUBISAND_OFFSET.X * entity.GetFacingX() };
        entity.SpawnWithParams(VanillaEnemyID.anubisand, entity.Position + offset);
        entity.Remove();
    }

    public bool CanBeDestroyedBySpikes(Entity entity, Entity source) => !IsPunctured(entity);
    public void DestroyBySpikes(Entity entity, Entity source) => Puncture(entity);

    /// <summary>What runs over things does it like this.</summary>
    public static void Crush(Entity chariot, IEntityCollider otherCollider)
    {
        var other = otherCollider.Entity;
        var interaction = other.GetVehicleInteraction();
        if (interaction == VehicleInteraction.IGNORE || other.IsDead)
            return;
        var blocked = interaction == VehicleInteraction.BLOCK;
        if ((blocked || other.IsInvincible()) && chariot.Velocity.X * chariot.GetFacingX() > 0)
            chariot.Velocity = chariot.Velocity with { X = 0 };
        var amount = blocked ? chariot.GetDamage() * BLOCKED_DAMAGE_FACTOR : other.GetTakenCrushDamage();
        if (otherCollider.TakeDamage(amount, crushEffects, chariot).BodyResult is not { Fatal: true })
            return;
        if (other.Type is EntityTypes.PLANT or EntityTypes.OBSTACLE)
            other.PlaySound(VanillaSoundID.smash);
        else if (other.Type == EntityTypes.ENEMY)
            other.PlaySound(VanillaSoundID.grind);
    }

    public static void Puncture(Entity entity)
    {
        if (IsPunctured(entity))
            return;
        entity.SetBehaviourField(PROP_PUNCTURED, true);
        GetPunctureTimer(entity)?.ResetTime(PUNCTURE_TIME);
    }

    public static bool IsPunctured(Entity entity) => entity.GetBehaviourField(PROP_PUNCTURED);
    public static FrameTimer? GetPunctureTimer(Entity entity) => entity.GetBehaviourField(PROP_PUNCTURE_TIMER);
    public static void SetPunctureTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_PUNCTURE_TIMER, value);
}
