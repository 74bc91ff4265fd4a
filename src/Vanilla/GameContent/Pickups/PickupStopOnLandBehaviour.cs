/*
 * Stops a pickup dead when it touches the ground, sideways motion included, and plays its drop
 * sound if it has one.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

[AutoEntityBehaviourDefinition("pickup_stop_on_land")]
public class PickupStopOnLandBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        entity.Velocity = Vector3.Zero;
        entity.Level.PlaySoundIfNotNull(entity.GetDropSound());
    }
}
