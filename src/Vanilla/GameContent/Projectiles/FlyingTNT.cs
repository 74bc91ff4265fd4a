/*
 * Explodes as TNT with its own range and damage once its height above the ground is zero or less,
 * then removes itself.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.flyingTnt)]
public class FlyingTNT(string nsp, string name) : LandingProjectileBehaviour(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.GetRelativeY() > 0)
            return;
        TNT.Explode(entity, entity.GetRange(), entity.GetDamage());
        entity.Remove();
    }
}
