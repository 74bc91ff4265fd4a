/*
 * Spawns star particles where the star touches the ground, after the base behaviour has handled
 * the contact.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.fallingStar)]
public class FallingStar(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        entity.Spawn(VanillaEffectID.starParticles, entity.Position);
    }
}
