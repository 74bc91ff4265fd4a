/*
 * Plays thunder once, in Init, through the level and so without a position of its own.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.thunderBolt)]
public class ThunderBolt(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.PlaySound(VanillaSoundID.thunder);
    }
}
