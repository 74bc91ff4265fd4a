/*
 * Wraps the generic GetDefinition and GetDefinitions of IGameContent, so that callers name a kind
 * of definition without passing its key. Each method pairs one constant of LogicDefinitionTypes
 * with the class expected under it, and the two must be changed together. A lookup by ID accepts
 * null and may return null, so callers check the result; LogicGameExt turns such a null into other
 * text. Mod implements IGameContent too, so the same call works on a single mod, where it searches
 * only that mod's own definitions.
 */
using System.Collections.Immutable;

namespace Lumo.Logic.Modding;

/// <summary>Finds the framework's kinds of definitions by their identifier.</summary>
public static class LogicGameDefinitionsExt
{
    /// <summary>
    /// Held items and their behaviours are searched under separate keys, so the ID alone does not
    /// say which of the two is meant.
    /// </summary>
    public static HeldItemDefinition? GetHeldItemDefinition(this IGameContent provider, NamespaceID? heldType) =>
        provider.GetDefinition<HeldItemDefinition>(LogicDefinitionTypes.HELD_ITEM, heldType);
    public static HeldItemBehaviourDefinition? GetHeldItemBehaviourDefinition(this IGameContent provider, NamespaceID? heldType) =>
        provider.GetDefinition<HeldItemBehaviourDefinition>(LogicDefinitionTypes.HELD_ITEM_BEHAVIOUR, heldType);
    public static ArtifactDefinition? GetArtifactDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<ArtifactDefinition>(LogicDefinitionTypes.ARTIFACT, defRef);
    /// <summary>
    /// The array is immutable, so a caller can keep it or walk through it without content that is
    /// added later changing it.
    /// </summary>
    public static ImmutableArray<ArtifactDefinition> GetAllArtifactDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<ArtifactDefinition>(LogicDefinitionTypes.ARTIFACT);
    public static SeedOptionDefinition? GetSeedOptionDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<SeedOptionDefinition>(LogicDefinitionTypes.SEED_OPTION, id);
    /// <summary>
    /// NoteDefinition seals GetDefinitionType to this same constant, so no subclass of it can
    /// report a kind that this lookup would miss.
    /// </summary>
    public static NoteDefinition? GetNoteDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<NoteDefinition>(LogicDefinitionTypes.NOTE, id);
    public static ImmutableArray<NoteDefinition> GetAllNoteDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<NoteDefinition>(LogicDefinitionTypes.NOTE);
    public static IZombieLayoutDefinition? GetIZombieLayoutDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<IZombieLayoutDefinition>(LogicDefinitionTypes.I_ZOMBIE_LAYOUT, id);
    public static ArmorSlotDefinition? GetArmorSlotDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<ArmorSlotDefinition>(LogicDefinitionTypes.ARMOR_SLOT, id);
    public static ImmutableArray<ArmorSlotDefinition> GetAllArmorSlotDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<ArmorSlotDefinition>(LogicDefinitionTypes.ARMOR_SLOT);
    /// <summary>
    /// ErrorMessageDefinition serves two kinds, so the type argument does not separate them: this
    /// key limits the search to seed errors. GetBlueprintErrorMessage reads the Message of what is
    /// found here.
    /// </summary>
    public static ErrorMessageDefinition? GetSeedErrorDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<ErrorMessageDefinition>(LogicDefinitionTypes.SEED_ERROR, id);
    /// <summary>
    /// Differs from the seed errors only in its key. A mix-up of the two would still compile, and
    /// the ID would be searched among the wrong messages.
    /// </summary>
    public static ErrorMessageDefinition? GetGridErrorDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<ErrorMessageDefinition>(LogicDefinitionTypes.GRID_ERROR, id);
    public static GridLayerDefinition? GetGridLayerDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<GridLayerDefinition>(LogicDefinitionTypes.GRID_LAYER, id);
    public static EntityCounterDefinition? GetEntityCounterDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<EntityCounterDefinition>(LogicDefinitionTypes.ENTITY_COUNTER, id);
    public static CommandDefinition? GetCommandDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<CommandDefinition>(LogicDefinitionTypes.COMMAND, id);
    public static ImmutableArray<CommandDefinition> GetAllCommandDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<CommandDefinition>(LogicDefinitionTypes.COMMAND);
    /// <summary>
    /// Gives the part of a blueprint that only an entity's has, such as its own name and tooltip.
    /// BlueprintText asks for it with the ID that it also gives to GetSeedDefinition, so both
    /// definitions have to carry the same ID.
    /// </summary>
    public static EntitySeedDefinition? GetEntitySeedDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<EntitySeedDefinition>(LogicDefinitionTypes.ENTITY_SEED, id);
    public static ShapeDefinition? GetShapeDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<ShapeDefinition>(LogicDefinitionTypes.SHAPE, id);
    public static ImmutableArray<ShapeDefinition> GetAllShapeDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<ShapeDefinition>(LogicDefinitionTypes.SHAPE);
    public static OptionWidgetDefinition? GetOptionWidgetDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<OptionWidgetDefinition>(LogicDefinitionTypes.OPTION_WIDGET, id);
    public static ImmutableArray<OptionWidgetDefinition> GetAllOptionWidgetDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<OptionWidgetDefinition>(LogicDefinitionTypes.OPTION_WIDGET);
    public static MapElementDefinition? GetMapElementDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<MapElementDefinition>(LogicDefinitionTypes.MAP_ELEMENT, id);
    public static ImmutableArray<MapElementDefinition> GetAllMapElementDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<MapElementDefinition>(LogicDefinitionTypes.MAP_ELEMENT);
    /// <summary>
    /// As with held items, the behaviour has a key of its own, apart from MAP_ELEMENT.
    /// </summary>
    public static MapElementBehaviourDefinition? GetMapElementBehaviourDefinition(this IGameContent provider, NamespaceID? id) =>
        provider.GetDefinition<MapElementBehaviourDefinition>(LogicDefinitionTypes.MAP_ELEMENT_BEHAVIOUR, id);
    public static ImmutableArray<MapElementBehaviourDefinition> GetAllMapElementBehaviourDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<MapElementBehaviourDefinition>(LogicDefinitionTypes.MAP_ELEMENT_BEHAVIOUR);
}
