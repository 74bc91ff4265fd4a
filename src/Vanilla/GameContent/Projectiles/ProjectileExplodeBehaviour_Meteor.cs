/*
 * Gives a meteor the shared explosion with its own landing sound, then shakes the screen after
 * damage, effect and sound.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition("projectile_explode_meteor")]
public class ProjectileExplodeBehaviour_Meteor(string nsp, string name) : ProjectileExplodeBehaviour(nsp, name)
{
    public override void Explode(Entity entity)
    {
        base.Explode(entity);
        entity.Level.ShakeScreen(10, 0, 15);
    }

    protected override void PlayExplosionSound(Entity entity) => entity.PlaySound(VanillaSoundID.meteorLand);
}
