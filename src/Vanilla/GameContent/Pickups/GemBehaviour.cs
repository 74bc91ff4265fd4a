/*
 * Lets the gem rotate only while it lies on the ground uncollected.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

[AutoEntityBehaviourDefinition("gem")]
public class GemBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetAnimationBool("Rotating", !entity.IsCollected() && entity.IsOnGround);
    }
}
