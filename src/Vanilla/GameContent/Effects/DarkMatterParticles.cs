/*
 * Copies its parent's position each tick, and stays where it was last once the parent is removed.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.darkMatterParticles)]
public class DarkMatterParticles(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.Parent is { Removed: false } parent)
            entity.Position = parent.Position;
    }
}
