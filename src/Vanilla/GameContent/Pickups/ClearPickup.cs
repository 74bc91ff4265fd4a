/*
 * Handles the look and flight of the reward, from its spawn through Produce to the time after it
 * is collected. Init picks the model from the level, and Update moves a collected pickup to the
 * middle of the screen while it grows. What collecting does to the level isn't decided here.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>The reward of a won stage.</summary>
[AutoEntityBehaviourDefinition(VanillaPickupNames.clearPickup)]
public class ClearPickup(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float STEERING = 0.05f;
    private const float GROW_SECONDS = 3;
    private const int COLLECTED_SORTING_ORDER = 9999;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        var level = entity.Level;
        var modelID = GetPickupModelID(entity);
        entity.ChangeModel(modelID);
        // Only a first run with a valid end note asks for removal on collecting.
        if (!level.IsRerun && NamespaceID.IsValid(level.GetEndNoteID()))
            entity.SetProperty(VanillaPickupProps.REMOVE_ON_COLLECT, true);
        if (modelID == VanillaModelID.mapPickup)
            entity.SetCollectSound(VanillaSoundID.pick);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var collected = entity.IsCollected();
        if (collected)
        {
            // Covers 5% of the remaining distance each tick, so it starts fast and slows down as
            // it arrives: 200 away gives a speed of 10, 20 away gives 1.
            entity.Velocity = (GetMoveTargetPosition(entity) - entity.Position) * STEERING;
            // Runs from 0 to 1 over three seconds and then stays there, so the scale goes from 1
            // to 3 and is 2 halfway.
            var grown = Math.Clamp(entity.GetCollectedTime() / (float)entity.Level.GetSecondTicks(GROW_SECONDS), 0, 1);
            var scale = Vector3.One * (1 + 2 * grown);
            entity.SetScale(scale);
            entity.SetDisplayScale(scale);
            entity.SetSortingLayer(SortingLayers.collectedPickups);
            entity.SetSortingOrder(COLLECTED_SORTING_ORDER);
        }

        entity.SetShadowAlpha(collected ? 0 : 1);
        entity.SetGravity(collected ? 0 : 1);
    }

    public static Entity? Produce(LevelEngine level, Vector3 position, Entity? spawner)
    {
        var param = new SpawnParams();
        // The content goes into the spawn parameters so that it comes with the entity rather than
        // being set afterwards.
        param.SetProperty(VanillaPickupProps.CONTENT_ID, level.GetClearPickupContentID());
        return level.Produce(VanillaPickupID.clearPickup, position, spawner, param);
    }

    /// <summary>
    /// A rerun shows the money chest whatever model the level names; otherwise a level without a
    /// model falls back to the blueprint.
    /// </summary>
    public static NamespaceID GetPickupModelID(Entity entity) =>
        entity.Level.IsRerun ? VanillaModelID.moneyChest : entity.Level.GetClearPickupModel() ?? VanillaModelID.blueprintPickup;

    public static Vector3 GetMoveTargetPosition(Entity entity)
    {
        var center = entity.Level.GetScreenCenterPosition();
        // Half the displayed height is taken off the centre, so the target sinks as the pickup
        // grows and has to be worked out again each tick.
        var height = entity.GetSize().Y * entity.GetFinalDisplayScale().Y;
        return PickupFlight.GetPosition(new Vector2(center.X, center.Y - height * 0.5f), 0);
    }
}
