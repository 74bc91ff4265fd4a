/*
 * Clamps an uncollected pickup to the pickup borders in X and Z on each tick and leaves its height
 * alone. Collected pickups are exempt, because the clamp could hold them back on their flight to a
 * panel.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Keeps a pickup where the player can reach it.</summary>
[AutoEntityBehaviourDefinition("pickup_limit_position")]
public class PickupLimitPositionBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.IsCollected() || entity.NoLimitInScreen())
            return;
        entity.Position = entity.Position with
        {
            X = Math.Clamp(entity.Position.X, LevelPositions.GetPickupBorderX(false), LevelPositions.GetPickupBorderX(true)),
            Z = Math.Clamp(entity.Position.Z, LevelPositions.GetPickupBorderZ(false), LevelPositions.GetPickupBorderZ(true)),
        };
    }
}
