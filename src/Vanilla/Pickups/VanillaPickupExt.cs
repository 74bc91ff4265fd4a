namespace Lumo.Vanilla.Pickups;

public static class VanillaPickupExt
{
    private const float TOSS_SPEED = 1.6f;
    private const float TOSS_UP_SPEED = 7;
    private const float TOSS_MARGIN = 150;

    public static bool IsCollected(this Entity pickup) => pickup.State == VanillaPickupStates.COLLECTED;

    public static bool CanCollect(this Entity pickup)
    {
        var behaviours = pickup.Definition.GetBehaviours<ICollectBehaviour>();
        var result = new CallbackResult(Array.Exists(behaviours, behaviour => behaviour.CanCollect(pickup)));
        pickup.Level.Triggers.RunCallbackWithResult(VanillaLevelCallbacks.CAN_PICKUP_COLLECT, new(pickup), result);
        return result.GetValue<bool>();
    }

    public static bool CanAutoCollect(this Entity pickup) => pickup.Definition.GetBehaviour<ICollectBehaviour>()?.CanAutoCollect(pickup) == true;

    public static void Collect(this Entity pickup)
    {
        if (!pickup.CanCollect())
            return;
        foreach (var behaviour in pickup.Definition.GetBehaviours<ICollectBehaviour>())
        {
            if (!behaviour.CanCollect(pickup))
                continue;
            pickup.State = VanillaPickupStates.COLLECTED;
            if (pickup.RemoveOnCollect())
                pickup.Remove();
            behaviour.PostCollect(pickup);
        }

        pickup.Level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_PICKUP_COLLECT, new(pickup), pickup.GetDefinitionID());
    }

    public static Entity? Produce(this Entity entity, NamespaceID pickupID, SpawnParams? param = null) =>
        entity.Level.Produce(pickupID, entity.Position, entity, param);
    public static Entity? Produce(this Entity entity, EntityDefinition definition, SpawnParams? param = null) =>
        entity.Level.Produce(definition, entity.Position, entity, param);
    public static Entity? Produce(this LevelEngine level, NamespaceID pickupID, Vector3 position, Entity? spawner, SpawnParams? param = null) =>
        level.Content.GetEntityDefinition(pickupID) is { } definition ? level.Produce(definition, position, spawner, param) : null;

    /// <summary>Tosses a new pickup up, away from the edges of the lawn.</summary>
    public static Entity Produce(this LevelEngine level, EntityDefinition definition, Vector3 position, Entity? spawner, SpawnParams? param = null)
    {
        var pickup = level.Spawn(definition, position, spawner, param);
        var left = position.X <= LevelPositions.GetBorderX(false) + TOSS_MARGIN;
        var right = !left && position.X >= LevelPositions.GetBorderX(true) - TOSS_MARGIN;
        var speed = pickup.RNG.Next(left ? 0 : -TOSS_SPEED, right ? 0 : TOSS_SPEED);
        pickup.Velocity = new Vector3(speed, TOSS_UP_SPEED, 0);
        return pickup;
    }
}
