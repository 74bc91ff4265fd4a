/*
 * Lights the fuse with the evoked mark set first; the mark blocks another evocation and lets Nuke
 * choose its evoked blast.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

[AutoEntityBehaviourDefinition("ignitable/evoke")]
public class IgnitableBehaviour_Evoke(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        entity.SetEvoked(true);
        IgnitableBehaviour.Ignite(entity);
    }
}
