/*
 * Moves a projectile's damage from the direct hit to an explosion. The hit handler sets the direct
 * damage to 0, and DeathEffects later calls Explode, which deals area damage, shows the effect and
 * plays the sound in that order. Subclasses override single steps or extend Explode.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Touching somebody does nothing; the explosion at its death does.</summary>
[AutoEntityBehaviourDefinition("projectile_explode")]
public class ProjectileExplodeBehaviour : EntityBehaviourDefinition, IDeathEffectsBehaviour
{
    protected static readonly DamageEffectList explosionEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);

    public ProjectileExplodeBehaviour(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_PROJECTILE_HIT, PreProjectileHit, Priorities.LATE);

    public virtual void DeathEffects(Entity entity, DeathInfo deathInfo) => Explode(entity);

    public virtual void Explode(Entity entity)
    {
        // The outputs are dropped here, so a subclass that needs them must use them inside
        // ExplodeDamage.
        ExplodeDamage(entity);
        SpawnExplosionEffect(entity, entity.GetCenter());
        PlayExplosionSound(entity);
    }

    protected virtual DamageOutput[] ExplodeDamage(Entity entity) =>
        entity.Explode(entity.Position, entity.GetRange(), entity.GetFaction(), entity.GetDamage(), explosionEffects);

    protected virtual void SpawnExplosionEffect(Entity entity, Vector3 center) => Explosion.Spawn(entity, center, entity.GetRange());
    protected virtual void PlayExplosionSound(Entity entity) => entity.PlaySound(VanillaSoundID.explosion);

    private void PreProjectileHit(VanillaLevelCallbacks.PreProjectileHitParams param, CallbackResult result)
    {
        // The hit is emptied but not refused, so UnitCollide carries on and kills a projectile
        // that does not pierce, which leads to the explosion.
        if (param.hit.Projectile.HasBehaviour(this))
            param.damage.SetAmount(0);
    }
}
