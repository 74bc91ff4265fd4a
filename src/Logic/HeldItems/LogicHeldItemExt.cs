/*
 * Turns held item data into the objects it refers to and compares it with blueprints. The data
 * stores a type, an index and an entity number rather than references, so definition, entity and
 * pack are looked up again at each call. IsHoldingBlueprint first finds the pack's present index
 * and then leaves the comparison to the check for slots or conveyor.
 */
namespace Lumo.Logic.HeldItems;

public static class LogicHeldItemExt
{
    public static HeldItemDefinition? GetDefinition(this IHeldItemData data, LevelEngine level) => level.Content.GetHeldItemDefinition(data.Type);
    public static Entity? GetHoldingEntity(this IHeldItemData data, LevelEngine level) => level.FindEntityByID(data.GetEntityID());

    /// <summary>
    /// Type and index both have to match, since a slot and a conveyor place can have the same
    /// index. Null data counts as holding nothing.
    /// </summary>
    public static bool IsHoldingClassicBlueprint(this IHeldItemData? data, int i) =>
        data is not null && data.Type == LogicHeldTypes.blueprint && data.GetSeedPackIndex() == i;
    public static bool IsHoldingConveyorBlueprint(this IHeldItemData? data, int i) =>
        data is not null && data.Type == LogicHeldTypes.conveyor && data.GetSeedPackIndex() == i;

    /// <summary>False for a pack that has left the level, even if its old place matches.</summary>
    public static bool IsHoldingBlueprint(this IHeldItemData? data, LevelEngine level, SeedPack? seedPack) => seedPack switch
    {
        ClassicSeedPack classic => level.GetSeedPackIndex(classic) is >= 0 and var index && data.IsHoldingClassicBlueprint(index),
        ConveyorSeedPack conveyor => level.GetConveyorSeedPackIndex(conveyor) is >= 0 and var index && data.IsHoldingConveyorBlueprint(index),
        _ => false,
    };

    /// <summary>The blueprint that the held item stands for.</summary>
    public static SeedPack? GetSeedPack(this HeldItemDefinition definition, LevelEngine level, IHeldItemData? data) =>
        data is null ? null : definition.GetBehaviour<IBlueprintHeldItemBehaviour>()?.GetSeedPack(level, data);
}
