/*
 * Passes a blown stain to WaterStain.Disappear, but leaves a frozen one as it is; what blew it
 * plays no part.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Wind dries it, unless it is frozen.</summary>
[AutoEntityBehaviourDefinition("water_stain_blown")]
public class WaterStainBlownBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IBeBlownBehaviour
{
    public void BeBlown(Entity entity, Entity source)
    {
        if (!WaterStain.IsStainFrozen(entity))
            WaterStain.Disappear(entity);
    }
}
