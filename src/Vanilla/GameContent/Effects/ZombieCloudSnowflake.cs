/*
 * Turns into a puddle on landing, as a raindrop does, and freezes it.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Leaves a frozen puddle.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.zombieCloudSnowflake)]
public class ZombieCloudSnowflake(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        // Null over air or water; a puddle already lying there is refreshed and frozen too.
        if (ZombieCloudRaindrop.LeaveStain(entity) is { } stain)
            WaterStain.FreezeStain(stain);
        entity.Remove();
    }
}
