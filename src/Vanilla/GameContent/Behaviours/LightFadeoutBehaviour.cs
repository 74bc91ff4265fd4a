/*
 * Leaves the work to a LightFadeoutBuff added in Init; nothing is done here on update.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

[AutoEntityBehaviourDefinition("light_fadeout")]
public class LightFadeoutBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.AddBuff<LightFadeoutBuff>();
    }
}
