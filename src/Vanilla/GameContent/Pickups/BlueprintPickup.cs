/*
 * Keeps the look of a blueprint pickup in step with its state and gives access to the blueprint it
 * carries. UpdateModel derives everything from the entity and the held item, on Init and on each
 * update, so it can be called at any time. The blueprint itself is stored as the pickup's content
 * ID, and the lookups go from that ID to the seed definition and then to the entity it plants.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>A blueprint that lies on the lawn.</summary>
[AutoEntityBehaviourDefinition(VanillaPickupNames.blueprintPickup)]
public class BlueprintPickup(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_COMMAND_BLOCK = new("CommandBlock");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_IGNORE_TOUCH_RAYCAST = new("IgnoreRaycast");

    private const int BLINK_TIME = 100;
    private const int BLINK_INTERVAL = 20;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateModel(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateModel(entity);
    }

    public static void UpdateModel(Entity entity)
    {
        // The held type alone isn't enough: the entity ID must match too, or every blueprint
        // pickup would light up when one is held.
        var selected = entity.Level.GetHeldItemData() is { } data
            && data.Type == VanillaHeldTypes.blueprintPickup && data.GetEntityID() == entity.ID;
        // Dark during the lower half of each 20 ticks: a timeout of 95 leaves 15 and is bright, 85
        // leaves 5 and is dark. A negative timeout never blinks, and neither does a selected
        // pickup.
        var dark = !selected && entity.Timeout is >= 0 and < BLINK_TIME && entity.Timeout % BLINK_INTERVAL < BLINK_INTERVAL / 2;
        entity.SetModelProperty("CommandBlock", IsCommandBlock(entity));
        entity.SetAnimationBool("HideEnergy", true);
        entity.SetAnimationBool("Dark", dark);
        entity.SetAnimationBool("Selected", selected);
    }

    /// <summary>
    /// Null if the entity is no blueprint pickup or has no blueprint ID.
    /// </summary>
    public static SeedDefinition? GetSeedDefinition(Entity? entity) =>
        entity.IsBlueprintPickup() && GetBlueprintID(entity!) is { } id ? entity!.Level.Content.GetSeedDefinition(id) : null;

    /// <summary>
    /// Null as well for seeds that aren't of the entity type.
    /// </summary>
    public static NamespaceID? GetSeedEntityID(Entity? entity) =>
        GetSeedDefinition(entity) is { } seed && seed.GetSeedType() == SeedTypes.ENTITY ? seed.GetSeedEntityID() : null;

    public static NamespaceID? GetBlueprintID(Entity entity) => entity.GetPickupContentID();
    public static void SetBlueprintID(Entity entity, NamespaceID? value) => entity.SetPickupContentID(value);
    public static bool IsCommandBlock(Entity entity) => entity.GetBehaviourField(PROP_COMMAND_BLOCK);
    public static void SetCommandBlock(Entity entity, bool value) => entity.SetBehaviourField(PROP_COMMAND_BLOCK, value);
    public static bool IgnoresTouchRaycast(Entity entity) => entity.GetBehaviourField(PROP_IGNORE_TOUCH_RAYCAST);
    public static void SetIgnoreTouchRaycast(Entity entity, bool value) => entity.SetBehaviourField(PROP_IGNORE_TOUCH_RAYCAST, value);
}
