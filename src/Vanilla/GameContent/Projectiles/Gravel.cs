/*
 * Inflicts gravel on enemies a shot stops at, and breaks the shot into fragments with a sound when
 * it dies. The two parts are independent: one answers the hit callback, the other the death.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.gravel)]
public class Gravel : EntityBehaviourDefinition
{
    private const int GRAVEL_TIME = 150;
    private const float EMIT_SPEED = 50;

    public Gravel(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // A death that removes the entity outright shows no fragments and plays no sound.
        if (entity.WillRemoveOnDeath(deathInfo))
            return;
        entity.CreateFragmentAndPlay(EMIT_SPEED, VanillaFragmentID.gravelpult);
        entity.PlaySound(VanillaSoundID.butter);
    }

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var (gravel, other) = (param.hit.Projectile, param.hit.Other);
        if (!gravel.HasBehaviour(this) || param.hit.Pierce || param.damage is not { } damage)
            return;
        // Either a body or an armor result is enough, so armor does not prevent the effect, but
        // the enemy must be one that can be deactivated.
        if ((damage.BodyResult is not null || damage.ArmorResult is not null) && other.Type == EntityTypes.ENEMY && other.CanDeactive())
            other.InflictGravel(GRAVEL_TIME, new EntitySourceReference(gravel));
    }
}
