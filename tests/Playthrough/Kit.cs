/*
 * Builds a wish list from the level and the owned blueprints, in which an earlier place means a
 * greater need. Entries that do not apply are null and drop out, as do those not owned, and a
 * repeated one keeps its first place. Choose and ChooseAnswers then append the other owned
 * blueprints, so free slots still get filled; ChooseHabit returns its short lawn alone. Only
 * ChooseAnswers cuts the result to the slot count itself. The helpers below rate by power, cost
 * and health and give null when nothing qualifies.
 */
namespace Lumo.Playthrough;

/// <summary>Which blueprints a player takes along, when he has seen the lawn and who waits beside it.</summary>
public static class Kit
{
    // Whoever begins with that much soon lacks room, not energy.
    private const int RICHES = 1000;
    /// <summary>
    /// Least maximum health of a wall; exactly this much still counts.
    /// </summary>
    private const float STURDY = 2000;

    public static IEnumerable<NamespaceID> Choose(LevelEngine level, IReadOnlyList<NamespaceID> owned)
    {
        var enemies = Experience.FindEnemies(level).ToArray();

        // Order decides what survives when slots are few, so moving a line changes the kit. The
        // same blueprint may be named twice, as when the best for its energy is also the most
        // powerful, and then takes one place only.
        NamespaceID?[] wanted =
        [
            VanillaContraptionID.furnace,
            Best(level, owned, isHigh: false, perEnergy: true),
            HasWater(level) ? VanillaContraptionID.lilyPad : null,
            Best(level, owned, isHigh: true, perEnergy: true),
            VanillaContraptionID.obsidian,
            .. Experience.FindLessons(level),
            .. level.GetProperty(EngineLevelProps.START_ENERGY) >= RICHES ? FindStrongest(level, owned) : [],
            enemies.Contains(VanillaEnemyID.ghost) ? VanillaContraptionID.glowstone : null,
            level.IsDay() ? null : VanillaContraptionID.moonlightSensor,
            VanillaContraptionID.smallDispenser,
            VanillaContraptionID.mineTNT,
            Best(level, owned, isHigh: false, perEnergy: false),
            VanillaContraptionID.tnt,
            VanillaContraptionID.dispenser,
        ];
        return wanted.OfType<NamespaceID>().Where(owned.Contains).Concat(owned).Distinct();
    }

    /// <summary>For whoever plants the same lawn all through a chapter: what does most for its energy on the first day.</summary>
    public static IEnumerable<NamespaceID> ChooseHabit(LevelEngine level, IReadOnlyList<NamespaceID> owned)
    {
        // Rating the cards of the first day, not the owned ones, keeps the leading shooter from
        // changing whenever a stronger card is won later.
        var first = Story.GetBlueprints(Story.GetFirstDay(level.StageID));
        NamespaceID?[] lawn =
        [
            Best(level, first, isHigh: false, perEnergy: true),
            VanillaContraptionID.smallDispenser,
            VanillaContraptionID.moonlightSensor,
            VanillaContraptionID.obsidian,
            HasWater(level) ? VanillaContraptionID.lilyPad : null,
            VanillaContraptionID.furnace,
        ];
        return lawn.OfType<NamespaceID>().Where(owned.Contains).Distinct();
    }

    /// <summary>For whoever looks who waits beside the lawn, and knows what helps against each of them.</summary>
    public static IEnumerable<NamespaceID> ChooseAnswers(LevelEngine level, IReadOnlyList<NamespaceID> owned)
    {
        var enemies = Experience.FindEnemies(level).ToArray();
        // Only cards with a positive worth that help against these enemies and fit the level
        // remain, worthiest first. The list feeds the kit in three steps: the first that is not
        // new, later the second, and all of them at the end.
        var answers = owned.Where(card => AlertGardener.Find(card) is { Worth: > 0 } craft && craft.Helps(enemies) && craft.Fits(level))
            .OrderByDescending(static card => AlertGardener.Find(card)!.Worth).ToArray();
        // Nobody leaves a new thing at home that may help.
        var news = Story.FindNewCards(level.StageID).Intersect(owned)
            .Where(card => answers.Contains(card) || Experience.IsShooter(level, card) || IsWall(level, card)).ToArray();
        NamespaceID?[] wanted =
        [
            Best(level, owned, enemies, perEnergy: true),
            VanillaContraptionID.furnace,
            HasWater(level) ? VanillaContraptionID.lilyPad : null,
            VanillaContraptionID.smallDispenser,
            .. news.SelectMany(card => WithBase(level, card)),
            .. Experience.FindLessons(level),
            .. level.GetProperty(EngineLevelProps.START_ENERGY) >= RICHES ? FindStrongest(level, owned) : [],
            .. answers.Except(news).Take(1).SelectMany(card => WithBase(level, card)),
            FindWall(level, owned),
            // What is strong comes late.
            VanillaContraptionID.dispenser,
            .. answers.Except(news).Skip(1).Take(1).SelectMany(card => WithBase(level, card)),
            level.IsDay() ? null : VanillaContraptionID.moonlightSensor,
            Best(level, owned, enemies, perEnergy: false),
            .. answers,
        ];
        // The cut comes before the sorting, so sorting changes only the places within the kit and
        // never what is in it. The sort is stable: all but shooters get key 0 and stay in front in
        // wish order, while shooters follow by rising cost, which leaves the dearest last.
        var kit = wanted.OfType<NamespaceID>().Where(owned.Contains).Concat(owned).Distinct().Take(level.GetSeedSlotCount()).ToArray();
        // It copies the last two.
        return kit.Contains(VanillaContraptionID.desirePot)
            ? kit.OrderBy(card => Experience.IsShooter(level, card) ? level.Content.GetEntityDefinition(card)!.GetCost() : 0) : kit;
    }

    // Some stand on another machine, or do nothing without one.
    private static NamespaceID?[] WithBase(LevelEngine level, NamespaceID card) =>
        [level.Content.GetEntityDefinition(card)?.GetUpgradeFromEntity(), AlertGardener.Find(card)?.Needs, card];

    /// <summary>
    /// Looks at column 0 of each lane only, so one lane with water there is enough to ask for a
    /// lily pad.
    /// </summary>
    private static bool HasWater(LevelEngine level) => Enumerable.Range(0, level.GetMaxLaneCount()).Any(lane => level.IsWaterGrid(0, lane));

    private static NamespaceID? FindWall(LevelEngine level, IEnumerable<NamespaceID> owned) => owned
        .Where(id => IsWall(level, id)).MaxBy(id => level.Content.GetEntityDefinition(id)!.GetProperty(EngineEntityProps.MAX_HEALTH));

    /// <summary>
    /// The main layer is required so that something sturdy which only goes around or upon another
    /// contraption is not taken for a wall.
    /// </summary>
    private static bool IsWall(LevelEngine level, NamespaceID id) => level.Content.GetEntityDefinition(id) is { } wall && wall.IsDefensive()
        && wall.GetProperty(EngineEntityProps.MAX_HEALTH) >= STURDY && wall.GetGridLayersToTake()?.Contains(VanillaGridLayers.main) == true;

    /// <summary>
    /// Cards with a worth above 0 are left out here, since they reach the kit through the answers.
    /// Power 60 for 100 energy gives 0.6 and beats 150 for 300, which gives 0.5; without perEnergy
    /// the second wins. Asking for a cost above 0 also keeps the division sound.
    /// </summary>
    private static NamespaceID? Best(LevelEngine level, IEnumerable<NamespaceID> owned, NamespaceID[] enemies, bool perEnergy) => owned
        .Where(id => AlertGardener.Find(id) is null or { Worth: 0 } && level.Content.GetEntityDefinition(id)?.GetUpgradeFromEntity() is null)
        .Select(id => (ID: id, Cost: level.Content.GetEntityDefinition(id)?.GetCost() ?? 0, Power: Experience.GetPower(level, id, enemies)))
        .Where(static tool => tool.Cost > 0 && tool.Power > 0)
        .OrderByDescending(tool => perEnergy ? tool.Power / tool.Cost : tool.Power)
        .Select(static tool => tool.ID).FirstOrDefault();

    /// <summary>
    /// Unlike Best, this does not pass over upgrades, so WithBase has to put the machine below in
    /// front of the card.
    /// </summary>
    private static IEnumerable<NamespaceID?> FindStrongest(LevelEngine level, IEnumerable<NamespaceID> owned) =>
        [.. WithBase(level, owned.MaxBy(id => Experience.GetPower(level, id, isHigh: false))!), VanillaContraptionID.tnt];

    /// <summary>
    /// Rates against high or low targets instead of given enemies, and does not ask for a card's
    /// worth. The short recharge is demanded only with perEnergy, so the call for sheer power may
    /// return a slow card.
    /// </summary>
    private static NamespaceID? Best(LevelEngine level, IEnumerable<NamespaceID> owned, bool isHigh, bool perEnergy) => owned
        // What stands on another machine is no beginning, nor is what comes seldom.
        .Where(id => level.Content.GetEntityDefinition(id) is { } card && card.GetUpgradeFromEntity() is null
            && (!perEnergy || card.GetRechargeID() == VanillaRechargeID.shortTime))
        .Select(id => (ID: id, Cost: level.Content.GetEntityDefinition(id)?.GetCost() ?? 0, Power: Experience.GetPower(level, id, isHigh)))
        .Where(static tool => tool.Cost > 0 && tool.Power > 0)
        .OrderByDescending(tool => perEnergy ? tool.Power / tool.Cost : tool.Power)
        .Select(static tool => tool.ID).FirstOrDefault();
}
