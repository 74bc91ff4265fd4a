/*
 * Builds on the held item component to set an item by type, look up its definition, and route
 * pointer events and highlights to that definition. The queries start from GetHeldItemData, so a
 * level without the component answers as one with empty hands. Nothing is cached here: data and
 * definition are looked up anew in each call.
 */
namespace Lumo.Logic.Levels;

// What the player holds, and what it does under the pointer.
public static partial class LogicLevelExt
{
    /// <summary>
    /// The configure action runs before the builder is handed over, so the component receives it
    /// with those changes already made.
    /// </summary>
    public static void SetHeldItem(this LevelEngine level, NamespaceID heldType, int priority, Action<IHeldItemBuilder>? configure = null)
    {
        var builder = new HeldItemBuilder(heldType, priority);
        configure?.Invoke(builder);
        level.SetHeldItem(builder);
    }

    public static NamespaceID? GetHeldItemType(this LevelEngine level) => level.GetHeldItemData()?.Type;

    public static HeldItemDefinition? GetHeldItemDefinition(this LevelEngine level) =>
        level.GetHeldItemData() is { } data ? level.Content.GetHeldItemDefinition(data.Type) : null;

    /// <summary>
    /// Both the data and a definition for its type are needed; if either is missing, the target
    /// gets no highlight.
    /// </summary>
    public static HeldHighlight GetHeldHighlight(this LevelEngine level, IHeldItemTarget target, PointerData pointer) =>
        level.GetHeldItemData() is { } data && level.GetHeldItemDefinition() is { } definition
            ? definition.GetHighlight(target, data, pointer)
            : HeldHighlight.None;

    public static void DoHeldItemPointerEvent(this LevelEngine level, IHeldItemTarget target, PointerInteractionData pointerInteraction)
    {
        // Data and definition are fetched once, before the event. Should the event change what is
        // held, the callback still gets the item that was used, filtered by that item's ID.
        var data = level.GetHeldItemData();
        var definition = level.GetHeldItemDefinition();
        if (data is null || definition is null)
            return;

        definition.DoPointerEvent(target, data, pointerInteraction);
        level.Triggers.RunCallbackFiltered(
            LogicLevelCallbacks.POST_HELD_ITEM_EVENT, new(level, target, data, pointerInteraction), definition.GetID());
    }

    /// <summary>Whether the thing in hand would act on the entity, which twinkles then.</summary>
    public static bool ShouldHeldItemMakeEntityTwinkle(this LevelEngine level, Entity entity)
    {
        if (level.GetHeldItemData() is not { } data || level.GetHeldItemDefinition() is not { } definition)
            return false;
        // Asked for every entity in each frame, so without an enumerator.
        var behaviours = definition.GetBehaviours();
        for (var i = 0; i < behaviours.Count; i++)
        {
            // One willing behaviour is enough, so the search stops there; behaviours that don't
            // implement the twinkle interface are passed over.
            if (behaviours[i] is IHeldTwinkleEntityBehaviour twinkle && twinkle.ShouldMakeEntityTwinkle(entity, data))
                return true;
        }

        return false;
    }

    /// <summary>
    /// Three cases count as empty hands: no type at all, an invalid ID, and the explicit none type.
    /// </summary>
    public static bool IsHoldingItem(this LevelEngine level) =>
        level.GetHeldItemType() is { } type && NamespaceID.IsValid(type) && type != LogicHeldTypes.none;
    /// <summary>
    /// IsHoldingItem goes first, so the none type is not exclusive even if its definition says so.
    /// </summary>
    public static bool IsHoldingExclusiveItem(this LevelEngine level) =>
        level.IsHoldingItem() && level.GetHeldItemDefinition()?.Exclusive == true;
    public static bool IsHoldingPickaxe(this LevelEngine level) => level.GetHeldItemType() == LogicHeldTypes.pickaxe;
    public static bool IsHoldingStarshard(this LevelEngine level) => level.GetHeldItemType() == LogicHeldTypes.starshard;
    public static bool IsHoldingTrigger(this LevelEngine level) => level.GetHeldItemType() == LogicHeldTypes.trigger;
    public static bool IsHoldingSword(this LevelEngine level) => level.GetHeldItemType() == LogicHeldTypes.sword;

    public static bool IsHoldingBlueprint(this LevelEngine level, SeedPack seedPack) =>
        level.GetHeldItemData()?.IsHoldingBlueprint(level, seedPack) == true;
    public static bool IsHoldingClassicBlueprint(this LevelEngine level, int index) =>
        level.GetHeldItemData()?.IsHoldingClassicBlueprint(index) == true;
    public static bool IsHoldingConveyorBlueprint(this LevelEngine level, int index) =>
        level.GetHeldItemData()?.IsHoldingConveyorBlueprint(index) == true;

    public static Entity? GetHoldingEntity(this LevelEngine level) => level.GetHeldItemData()?.GetHoldingEntity(level);
    public static bool IsHoldingEntity(this LevelEngine level, Entity? entity) => level.GetHoldingEntity() == entity;
}
