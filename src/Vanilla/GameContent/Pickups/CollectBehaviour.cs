/*
 * Sets the defaults for collecting: anything may be collected, but automatic collection waits
 * until the pickup lies on the ground.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>What collecting a pickup brings.</summary>
public abstract class CollectBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name), ICollectBehaviour
{
    public virtual bool CanAutoCollect(Entity pickup) => !pickup.NoAutoCollect() && pickup.IsOnGround;
    public virtual bool CanCollect(Entity pickup) => true;
    public virtual void PostCollect(Entity pickup) { }
}
