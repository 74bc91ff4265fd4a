/*
 * Points a line at its parent's position, in Init as well so that it is set before the first
 * Update. Without a living parent the line stays on and keeps its last end point.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.skywardBeaconTarget)]
public class SkywardBeaconTarget(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateLine(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateLine(entity);
    }

    private static void UpdateLine(Entity entity)
    {
        entity.SetModelProperty("ShowLine", true);
        if (entity.Parent.ExistsAndAlive())
            entity.SetModelProperty("Dest", entity.Parent.Position);
    }
}
