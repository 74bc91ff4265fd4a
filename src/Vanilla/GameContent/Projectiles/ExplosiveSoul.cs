/*
 * Speeds a soul up by adding its facing direction to its velocity on every update, with no limit
 * here.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.explosiveSoul)]
public class ExplosiveSoul(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.Velocity += entity.GetFacingDirection();
    }
}
