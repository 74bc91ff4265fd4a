/*
 * Defines the property keys of held items together with typed accessors. The accessors extend
 * IHeldItemPropertyContainer, so a value set on a builder is read through the same key from the
 * HeldItemData once Build has copied it.
 */
namespace Lumo.Logic.HeldItems;

/// <summary>What the thing in hand carries with it.</summary>
[PropertyRegistryRegion("held_item")]
public static class LogicHeldItemProps
{
    /// <summary>
    /// A place among the slots or on the conveyor; which of the two is told by the item's type, not
    /// by this value.
    /// </summary>
    public static readonly PropertyMeta<int> SEED_PACK_INDEX = new("seed_pack_index");
    /// <summary>
    /// The entity is kept by number, and LogicHeldItemExt.GetHoldingEntity looks it up in the level
    /// when it is needed.
    /// </summary>
    public static readonly PropertyMeta<long> ENTITY_ID = new("entity_id");
    /// <summary>
    /// This flag and the next two are only stored and read here; acting on them is left to the
    /// callers.
    /// </summary>
    public static readonly PropertyMeta<bool> INSTANT_TRIGGER = new("instant_trigger");
    public static readonly PropertyMeta<bool> INSTANT_EVOKE = new("instant_evoke");
    public static readonly PropertyMeta<bool> CANNOT_CANCEL = new("cannot_cancel");

    /// <summary>
    /// The index alone does not show that a blueprint is held, so check the type first, as
    /// IsHoldingClassicBlueprint does.
    /// </summary>
    public static int GetSeedPackIndex(this IHeldItemPropertyContainer data) => data.GetProperty(SEED_PACK_INDEX);
    public static void SetSeedPackIndex(this IHeldItemPropertyContainer data, int value) => data.SetProperty(SEED_PACK_INDEX, value);

    public static long GetEntityID(this IHeldItemPropertyContainer data) => data.GetProperty(ENTITY_ID);
    public static void SetEntityID(this IHeldItemPropertyContainer data, long value) => data.SetProperty(ENTITY_ID, value);

    public static bool IsInstantTrigger(this IHeldItemPropertyContainer data) => data.GetProperty(INSTANT_TRIGGER);
    public static void SetInstantTrigger(this IHeldItemPropertyContainer data, bool value) => data.SetProperty(INSTANT_TRIGGER, value);

    public static bool IsInstantEvoke(this IHeldItemPropertyContainer data) => data.GetProperty(INSTANT_EVOKE);
    public static void SetInstantEvoke(this IHeldItemPropertyContainer data, bool value) => data.SetProperty(INSTANT_EVOKE, value);

    public static bool CannotCancel(this IHeldItemPropertyContainer data) => data.GetProperty(CANNOT_CANCEL);
    public static void SetCannotCancel(this IHeldItemPropertyContainer data, bool value) => data.SetProperty(CANNOT_CANCEL, value);
}
