/*
 * Throws back enemies that touch or hit the cloud, at a cost to its own health. Contact arrives
 * through PostCollision, blows and impacts through PreTakeDamage, and both end in TryBounceEnemy.
 * A cooldown buff on the cloud, one for each enemy, keeps lasting contact from bouncing the same
 * enemy again and again.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>Who runs into it or bites it flies back.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.elasticCloud)]
public class ElasticCloud(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const float KNOCKBACK_DISTANCE = 20;
    public const float BOUNCE_DAMAGE = 300;
    public const float KNOCKBACK_COOLDOWN_SECONDS = 1;

    private static readonly DamageEffectList noEffects = new();

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_ENEMY;
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (collision.OtherCollider.IsForMain() && collision.Entity.IsHostile(collision.Other))
            TryBounceEnemy(collision.Entity, collision.Other, false);
    }

    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        base.PreTakeDamage(input, result);
        var impact = input.HasEffect(VanillaDamageEffects.IMPACT);
        // Other kinds of damage pass through unchanged. For these two the hit itself is cancelled
        // below, even if the source is gone or still on cooldown.
        if (!impact && !input.HasEffect(VanillaDamageEffects.ENEMY_MELEE))
            return;
        if ((input.Source as EntitySourceReference)?.GetEntity(input.Entity.Level) is { } source)
            TryBounceEnemy(input.Entity, source, impact);
        result.SetFinalValue(false);
    }

    public static bool TryBounceEnemy(Entity cloud, Entity enemy, bool ignoreCooldown)
    {
        if (!enemy.ExistsAndAlive() || enemy.Type != EntityTypes.ENEMY || (!ignoreCooldown && HasEnemyKnockbackCooldown(cloud, enemy)))
            return false;
        // Added to the current velocity, not set: a multiplier of 0.5 gives a push of 10 in the
        // direction the cloud faces.
        enemy.Velocity += cloud.GetFacingDirection() * (KNOCKBACK_DISTANCE * enemy.GetStrongKnockbackMultiplier());
        // The empty effect list matters: with IMPACT or ENEMY_MELEE in it, PreTakeDamage would
        // cancel this damage too.
        cloud.TakeDamage(BOUNCE_DAMAGE * cloud.Level.GetElasticCloudBounceDamageMultiplier(), noEffects, cloud);
        AddEnemyKnockbackCooldown(cloud, enemy, Ticks.FromSeconds(KNOCKBACK_COOLDOWN_SECONDS));
        PlayBounceEffect(cloud);
        return true;
    }

    public static void PlayBounceEffect(Entity cloud)
    {
        cloud.TriggerAnimation("Bounce");
        cloud.PlaySound(VanillaSoundID.boing);
    }

    public static bool HasEnemyKnockbackCooldown(Entity cloud, Entity enemy) => GetEnemyKnockbackCooldownBuff(cloud, enemy) is not null;

    public static void AddEnemyKnockbackCooldown(Entity cloud, Entity enemy, int ticks)
    {
        // An existing buff for this enemy only gets its time renewed, as after an impact that
        // ignored the cooldown, so there is never a second one to search through.
        if (GetEnemyKnockbackCooldownBuff(cloud, enemy) is not { } buff)
        {
            buff = cloud.AddBuff<ElasticCloudBounceCooldownBuff>();
            ElasticCloudBounceCooldownBuff.SetTargetID(buff, enemy.ID);
        }
        ElasticCloudBounceCooldownBuff.SetTimeout(buff, ticks);
    }

    public static Buff? GetEnemyKnockbackCooldownBuff(Entity cloud, Entity enemy)
    {
        foreach (var buff in cloud.GetBuffs<ElasticCloudBounceCooldownBuff>())
        {
            if (ElasticCloudBounceCooldownBuff.GetTargetID(buff) == enemy.ID)
                return buff;
        }
        return null;
    }
}
