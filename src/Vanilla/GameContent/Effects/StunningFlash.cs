/*
 * Uses the remaining timeout as its scale, so 10 ticks left means tenfold size and 0 means
 * nothing.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.stunningFlash)]
public class StunningFlash(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetDisplayScale(Vector3.One * entity.Timeout);
    }
}
