/*
 * Judges blueprints against the level in two ways: one handler marks a single blueprint as not
 * recommended, the other fills the list of warnings for the whole choice. Both turn blueprint IDs
 * into entity definitions through GetContraption, so blueprints that stand for no entity are left
 * out. The warnings compare what was chosen with what could have been chosen, or with the enemies
 * of the level. They are added to the list that comes with the parameters, not to the callback
 * result.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Tells before a battle what a choice of blueprints lacks.</summary>
[ModGlobalCallbacks]
public class BlueprintRecommendGlobalCallbacks : VanillaGlobalCallbacks
{
    /// <summary>
    /// {0} takes the name of the missing base and {1} that of the upgrade, in the order in which
    /// WarnOfMissingBases passes them.
    /// </summary>
    public const string WARNING_MISSING_UPGRADE_BASE = "你确定想要在没有{0}的情况下使用{1}？";
    public const string WARNING_MISSING_ATTACKER = "你没有选能干掉{0}的器械，确定要继续吗？";
    public const string WARNING_MISSING_PRODUCER = "你没有选能生产能量的器械，确定要继续吗？";
    public const string WARNING_MISSING_AQUATIC = "你确定这关不使用任何水生器械吗？";

    public override void Apply(Mod mod)
    {
        mod.AddTrigger(LogicLevelCallbacks.GET_BLUEPRINT_NOT_RECOMMONDED, GetBlueprintNotRecommondedCallback);
        mod.AddTrigger(LogicLevelCallbacks.GET_BLUEPRINT_WARNINGS, GetBlueprintWarningsCallback);
    }

    private void GetBlueprintNotRecommondedCallback(LogicLevelCallbacks.GetBlueprintNotRecommondedParams param, CallbackResult result)
    {
        // Sets a value only on a yes, so a blueprint that fits the level leaves result as it was.
        if (GetContraption(param.level, param.blueprintID) is { } contraption && IsOutOfPlace(param.level, contraption))
            result.SetFinalValue(true);
    }

    /// <summary>
    /// One reason is enough. Glowstone is tested by its ID and is out of place by day except in the
    /// dream area; an area without tags (null) does not count as waterless.
    /// </summary>
    private static bool IsOutOfPlace(LevelEngine level, EntityDefinition contraption) =>
        (level.IsDay() && contraption.IsNocturnal())
        || (level.IsDay() && contraption.GetID() == VanillaContraptionID.glowstone && level.AreaID != VanillaAreaID.dream)
        || (IsAquatic(contraption) && level.GetAreaTags()?.Contains(LogicAreaTags.noWater) == true);

    private void GetBlueprintWarningsCallback(LogicLevelCallbacks.GetBlueprintWarningsParams param, CallbackResult result)
    {
        var (level, warnings) = (param.level, param.warnings);
        var chosen = GetContraptions(level, param.chosenBlueprints.Select(static item => item.id));
        var available = GetContraptions(level, param.blueprintsForChoose);
        WarnOfMissingBases(param, chosen);
        WarnOfMissingAttackers(level, chosen, warnings);
        if (IsMissing(chosen, available, static contraption => contraption.IsProducer()))
            warnings.Add(Global.Localization.GetText(WARNING_MISSING_PRODUCER));
        if (level.GetAreaTags()?.Contains(LogicAreaTags.water) == true && IsMissing(chosen, available, IsAquatic))
            warnings.Add(Global.Localization.GetText(WARNING_MISSING_AQUATIC));
    }

    /// <summary>
    /// Warns of a base only if the player left it out although it was on offer; a base that cannot
    /// be chosen here brings no warning.
    /// </summary>
    private static void WarnOfMissingBases(LogicLevelCallbacks.GetBlueprintWarningsParams param, List<EntityDefinition> chosen)
    {
        foreach (var upgrade in chosen)
        {
            if (upgrade.IsUpgradeBlueprint() && upgrade.GetUpgradeFromEntity() is { } baseID
                && !param.chosenBlueprints.Any(item => item.id == baseID) && param.blueprintsForChoose.Contains(baseID))
                param.warnings.Add(Global.Localization.GetText(
                    WARNING_MISSING_UPGRADE_BASE, Global.Game.GetEntityName(baseID), Global.Game.GetEntityName(upgrade.GetID())));
        }
    }

    private static void WarnOfMissingAttackers(LevelEngine level, List<EntityDefinition> chosen, List<string> warnings)
    {
        // Starts with the tags the choice can counter and grows with each warning. If the choice
        // covers A and two enemies both carry A and B, A stays silent, B warns at the first enemy,
        // and the second finds B already in the set.
        var covered = chosen.SelectMany(static contraption => contraption.GetCounterTagsFor() ?? []).ToHashSet();
        foreach (var spawnID in level.GetEnemyPool() ?? [])
        {
            foreach (var tag in level.Content.GetSpawnDefinition(spawnID)?.GetCounterTags(level) ?? [])
            {
                // Warned once, it counts as covered.
                if (covered.Add(tag))
                    warnings.Add(Global.Localization.GetText(WARNING_MISSING_ATTACKER, Global.Game.GetEntityCounterName(tag)));
            }
        }
    }

    /// <summary>
    /// True only if the lack could be mended: with no producer chosen and none available it is
    /// false, so the player is not warned in vain.
    /// </summary>
    private static bool IsMissing(List<EntityDefinition> chosen, List<EntityDefinition> available, Predicate<EntityDefinition> condition) =>
        !chosen.Exists(condition) && available.Exists(condition);

    private static bool IsAquatic(EntityDefinition contraption) => contraption.GetPlacementID() == VanillaPlacementID.aquatic;

    private static List<EntityDefinition> GetContraptions(LevelEngine level, IEnumerable<NamespaceID> blueprints) =>
        [.. blueprints.Select(id => GetContraption(level, id)).OfType<EntityDefinition>()];

    /// <summary>
    /// Gives null for an unknown blueprint or one whose seed type is not ENTITY; GetContraptions
    /// drops these nulls with OfType.
    /// </summary>
    private static EntityDefinition? GetContraption(LevelEngine level, NamespaceID blueprintID) =>
        level.Content.GetSeedDefinition(blueprintID) is { } seed && seed.GetSeedType() == SeedTypes.ENTITY
            ? level.Content.GetEntityDefinition(seed.GetSeedEntityID())
            : null;
}
