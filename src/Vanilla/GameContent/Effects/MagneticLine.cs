/*
 * Draws a line from its parent to the centre of its target and removes itself once either is no
 * longer alive.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.magneticLine)]
public class MagneticLine(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Both ends start at the spawn point, so the line has no length until Update sets them.
        entity.SetModelProperty("Source", entity.Position);
        entity.SetModelProperty("Dest", entity.Position);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.HasLivingParent() || !entity.Target.ExistsAndAlive())
        {
            entity.Remove();
            return;
        }

        entity.Position = entity.Parent!.Position;
        entity.SetModelProperty("Source", entity.Position);
        entity.SetModelProperty("Dest", entity.Target.GetCenter());
    }
}
