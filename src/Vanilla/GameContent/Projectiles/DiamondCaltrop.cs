/*
 * Bounces a caltrop off the ground with a fifth of its landing speed, so falling at -10 it rises
 * at 2.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.diamondCaltrop)]
public class DiamondCaltrop(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float BOUNCE = -0.2f;

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        entity.Velocity = entity.Velocity with { Y = velocity.Y * BOUNCE };
    }
}
