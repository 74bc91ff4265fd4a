/*
 * Pairs each engine kind with its definition class, so callers need neither the kind's string nor
 * a cast. Each method passes its constant and class to the content's generic look-up, and keeps
 * nothing itself. The string picks the list and the class filters it, so the two must agree: with
 * DefinitionGroup as the content, a wrong pair yields null or an empty array, not an error.
 * Look-ups by identifier come first; those by class alone, at the end, go through
 * GetDefinitionByType.
 */
using System.Collections.Immutable;

namespace Lumo.Engine.Definitions;

/// <summary>Typed look-ups of the engine's definitions.</summary>
public static class ContentProviderHelper
{
    /// <summary>
    /// With DefinitionGroup, both a null reference and an unknown identifier give null, so an
    /// optional reference can be passed unchecked, but the result must be tested.
    /// </summary>
    public static EntityDefinition? GetEntityDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<EntityDefinition>(EngineDefinitionTypes.ENTITY, defRef);
    /// <summary>
    /// DefinitionGroup answers in the order of adding, and with an empty array if the kind has no
    /// definitions. The array is immutable, so definitions added later show only in a new call.
    /// </summary>
    public static ImmutableArray<EntityDefinition> GetAllEntityDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<EntityDefinition>(EngineDefinitionTypes.ENTITY);

    /// <summary>
    /// A kind apart from the entities: DefinitionGroup keeps one list for each kind, so an entity
    /// and a behaviour may share an identifier without hiding each other.
    /// </summary>
    public static EntityBehaviourDefinition? GetEntityBehaviourDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<EntityBehaviourDefinition>(EngineDefinitionTypes.ENTITY_BEHAVIOUR, defRef);

    public static SeedDefinition? GetSeedDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<SeedDefinition>(EngineDefinitionTypes.SEED, defRef);

    public static RechargeDefinition? GetRechargeDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<RechargeDefinition>(EngineDefinitionTypes.RECHARGE, defRef);

    /// <summary>
    /// DamageResult finds its shell again through this when it is loaded; if nothing is found, the
    /// result simply has no shell.
    /// </summary>
    public static ShellDefinition? GetShellDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<ShellDefinition>(EngineDefinitionTypes.SHELL, defRef);

    public static PlacementDefinition? GetPlacementDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<PlacementDefinition>(EngineDefinitionTypes.PLACEMENT, defRef);

    public static AreaDefinition? GetAreaDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<AreaDefinition>(EngineDefinitionTypes.AREA, defRef);
    public static ImmutableArray<AreaDefinition> GetAllAreaDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<AreaDefinition>(EngineDefinitionTypes.AREA);

    public static StageDefinition? GetStageDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<StageDefinition>(EngineDefinitionTypes.STAGE, defRef);
    public static ImmutableArray<StageDefinition> GetAllStageDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<StageDefinition>(EngineDefinitionTypes.STAGE);

    public static GridDefinition? GetGridDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<GridDefinition>(EngineDefinitionTypes.GRID, defRef);
    public static ImmutableArray<GridDefinition> GetAllGridDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<GridDefinition>(EngineDefinitionTypes.GRID);

    public static BuffDefinition? GetBuffDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<BuffDefinition>(EngineDefinitionTypes.BUFF, defRef);
    public static ImmutableArray<BuffDefinition> GetAllBuffDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<BuffDefinition>(EngineDefinitionTypes.BUFF);

    public static ArmorDefinition? GetArmorDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<ArmorDefinition>(EngineDefinitionTypes.ARMOR, defRef);
    public static ImmutableArray<ArmorDefinition> GetAllArmorDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<ArmorDefinition>(EngineDefinitionTypes.ARMOR);

    /// <summary>
    /// Null for a miss fits the find function of DefinitionBehaviours.Cache, which leaves such
    /// behaviours out and reports their identifiers.
    /// </summary>
    public static ArmorBehaviourDefinition? GetArmorBehaviourDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<ArmorBehaviourDefinition>(EngineDefinitionTypes.ARMOR_BEHAVIOUR, defRef);

    public static SpawnDefinition? GetSpawnDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<SpawnDefinition>(EngineDefinitionTypes.SPAWN, defRef);
    public static ImmutableArray<SpawnDefinition> GetAllSpawnDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<SpawnDefinition>(EngineDefinitionTypes.SPAWN);

    public static DifficultyDefinition? GetDifficultyDefinition(this IGameContent provider, NamespaceID? defRef) =>
        provider.GetDefinition<DifficultyDefinition>(EngineDefinitionTypes.DIFFICULTY, defRef);
    public static ImmutableArray<DifficultyDefinition> GetAllDifficultyDefinitions(this IGameContent provider) =>
        provider.GetDefinitions<DifficultyDefinition>(EngineDefinitionTypes.DIFFICULTY);

    /// <summary>The first definition of a class, for callers that do not know its identifier.</summary>
    public static T? GetDefinitionByType<T>(this IGameContent provider, string type) where T : Definition =>
        provider.GetDefinitions<T>(type) is [var first, ..] ? first : null;
    /// <summary>
    /// Subclasses match too, since DefinitionList filters by OfType. If a buff of class Derived is
    /// added before one of its base class Base, asking for Base gives the Derived one.
    /// </summary>
    public static T? GetBuffDefinition<T>(this IGameContent provider) where T : BuffDefinition =>
        provider.GetDefinitionByType<T>(EngineDefinitionTypes.BUFF);
    /// <summary>
    /// Null if no armor is of that class. DefinitionList keeps the filtered array for each class,
    /// so repeated calls do not search again until a definition is added.
    /// </summary>
    public static T? GetArmorDefinition<T>(this IGameContent provider) where T : ArmorDefinition =>
        provider.GetDefinitionByType<T>(EngineDefinitionTypes.ARMOR);
}
