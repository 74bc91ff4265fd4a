namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>A swarm of burning flies.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.wispFly)]
public class WispFly(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float FLY_HEIGHT = 20;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.flySwarm, entity.ID);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.WillRemoveOnDeath(deathInfo))
            return;
        entity.Spawn(VanillaEffectID.cursedFireburn, entity.GetCenter());
        entity.Remove();
    }
}

/// <summary>Blows itself up at the first touch.</summary>
[AutoEntityBehaviourDefinition("wisp_fly/self_destruct")]
public class WispFly_SelfDestruct(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const float EXPLOSION_RADIUS = 20;

    private static readonly DamageEffectList blastEffects = new(VanillaDamageEffects.FIRE);
    private static readonly DamageEffectList deathEffects = new(VanillaDamageEffects.SELF_DAMAGE, VanillaDamageEffects.INSTA_KILL);

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (state != EntityCollisionHelper.STATE_EXIT && collision.Collider.IsForMain() && collision.OtherCollider.IsForMain())
            CollisionStay(collision.Entity, collision.Other);
    }

    protected virtual void CollisionStay(Entity enemy, Entity other)
    {
        if (ValidateMeleeTarget(enemy, other) && !enemy.IsAIFrozen())
            SelfDestruct(enemy);
    }

    protected virtual bool ValidateMeleeTarget(Entity enemy, Entity? target) => EnemyMeleeBehaviour.CanBite(enemy, target);

    public static void SelfDestruct(Entity enemy)
    {
        var damage = enemy.GetDamage() * enemy.Level.GetWispFlyDamageMultiplier();
        enemy.Explode(enemy.GetCenter(), EXPLOSION_RADIUS, enemy.GetFaction(), damage, blastEffects);
        enemy.Die(deathEffects, enemy);
    }
}
