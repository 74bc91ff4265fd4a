/*
 * Argument bundles for the level callbacks; the CallbackType fields of LogicLevelCallbacks name
 * them as their type arguments. The pre and post events of a wave share one struct, while those of
 * a placement have one each.
 */
namespace Lumo.Logic.Callbacks;

public static partial class LogicLevelCallbacks
{
    public record struct GetBlueprintNotRecommondedParams(LevelEngine level, NamespaceID blueprintID);

    public record struct GetBlueprintWarningsParams(
        LevelEngine level, NamespaceID[] blueprintsForChoose, BlueprintChooseItem[] chosenBlueprints, List<string> warnings);

    public record struct PostBlueprintSelectionParams(LevelEngine level, BlueprintChooseItem[] chosenBlueprints);

    /// <summary>
    /// Blueprint and held data may both be null, so a handler has to check them before use.
    /// </summary>
    public record struct PostUseEntityBlueprintParams(
        PlaceOutput placeOutput, SeedDefinition definition, SeedPack? blueprint, IHeldItemData? heldData);

    /// <summary>
    /// Carries an identifier instead of an entity because it is raised before the placement, which
    /// a handler can still forbid.
    /// </summary>
    public record struct PlaceEntityParams(LawnGrid grid, NamespaceID entityID);

    public record struct PostPlaceEntityParams(LawnGrid grid, Entity entity);

    /// <summary>The points are the budget before anybody changed it.</summary>
    public record struct WaveEnemySpawnParams(LevelEngine level, int wave, float maxPoints);

    public record struct CalculateSpawnPointParams(LevelEngine level, int wave, int flags, LevelSpawnPointParams param);

    public record struct PostHeldItemEventParams(
        LevelEngine level, IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerInteraction);
}
