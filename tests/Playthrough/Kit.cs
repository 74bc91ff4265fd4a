namespace Lumo.Playthrough;

/// <summary>Which blueprints a player takes along, when he has seen the lawn and who waits beside it.</summary>
public static class Kit
{
    // Whoever begins with that much soon lacks room, not energy.
    private const int RICHES = 1000;

    public static IEnumerable<NamespaceID> Choose(LevelEngine level, IReadOnlyList<NamespaceID> owned)
    {
        var enemies = Experience.FindEnemies(level).ToArray();
        var water = Enumerable.Range(0, level.GetMaxLaneCount()).Any(lane => level.IsWaterGrid(0, lane));

        NamespaceID?[] wanted =
        [
            VanillaContraptionID.furnace,
            Best(level, owned, isHigh: false, perEnergy: true),
            water ? VanillaContraptionID.lilyPad : null,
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

    // Some stand on another machine.
    private static IEnumerable<NamespaceID?> FindStrongest(LevelEngine level, IEnumerable<NamespaceID> owned)
    {
        var strongest = owned.MaxBy(id => Experience.GetPower(level, id, isHigh: false))!;
        return [level.Content.GetEntityDefinition(strongest)?.GetUpgradeFromEntity(), strongest, VanillaContraptionID.tnt];
    }

    private static NamespaceID? Best(LevelEngine level, IEnumerable<NamespaceID> owned, bool isHigh, bool perEnergy) => owned
        // What stands on another machine is no beginning.
        .Where(id => level.Content.GetEntityDefinition(id)?.GetUpgradeFromEntity() is null)
        .Select(id => (ID: id, Cost: level.Content.GetEntityDefinition(id)?.GetCost() ?? 0, Power: Experience.GetPower(level, id, isHigh)))
        .Where(static tool => tool.Cost > 0 && tool.Power > 0)
        .OrderByDescending(tool => perEnergy ? tool.Power / tool.Cost : tool.Power)
        .Select(static tool => tool.ID).FirstOrDefault();
}
