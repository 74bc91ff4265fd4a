/*
 * Spins the shuriken by a fixed 30 degrees an update whatever its speed, a full turn in twelve.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.shuriken)]
public class Shuriken(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float SPIN = -30;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.RenderRotation += new Vector3(0, 0, SPIN);
    }
}
