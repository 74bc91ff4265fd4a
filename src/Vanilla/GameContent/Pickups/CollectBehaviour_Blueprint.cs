namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Takes the blueprint into the hand. It stays on the lawn until it is planted.</summary>
[AutoEntityBehaviourDefinition("pickup_collect_blueprint")]
public class CollectBehaviour_Blueprint(string nsp, string name) : CollectBehaviour(nsp, name)
{
    public override void PostCollect(Entity pickup)
    {
        base.PostCollect(pickup);
        SelectBlueprintHeldItemBehaviour.HoldPickup(pickup, default);
        pickup.PlaySoundIfNotNull(pickup.GetCollectSound());
    }
}
