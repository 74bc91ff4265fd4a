/*
 * Lights the fuse on a trigger. A contraption that already burns refuses, so Ignite does not
 * repeat its sound and buff.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

[AutoEntityBehaviourDefinition("ignitable/trigger")]
public class IgnitableBehaviour_Trigger(string nsp, string name) : ContraptionTriggerBehaviour(nsp, name)
{
    public override bool CanTrigger(Entity entity) => base.CanTrigger(entity) && !IgnitableBehaviour.IsIgnited(entity);

    public override void Trigger(Entity entity)
    {
        base.Trigger(entity);
        IgnitableBehaviour.Ignite(entity);
    }
}
