/*
 * Describes four cards to the gardener and finds cells for the two that must be pointed. Planting
 * delegates return a move or null, and aiming delegates a cell or null, so a caller can go on to
 * something else. The core has no planting delegate: BuildReactor lays it out over several calls,
 * one move each. Both aims lead their targets through Foresee, because the blow lands some ticks
 * after the order.
 */
namespace Lumo.Playthrough;

// What he knows of the last chapter's cards.
public sealed partial class AlertGardener
{
    // From the order to the blow.
    private const float TICKS_TO_LAND = 100;
    private const float TICKS_TO_SHINE = 45;
    private const int MOST_CANNONS = 2;

    private static Dictionary<string, Craft> Palace => new()
    {
        ["nether_reactor_core"] = new(4) { Needs = VanillaContraptionID.moonlightSensor },
        ["skyward_beacon"] = new(5, static (gardener, card, lane) => gardener.hand.Plant(card, lane.Index, 0, LAST_SMALL_COLUMN))
        {
            IsSavedFor = true,
            Aim = static (gardener, beacon) => gardener.FindCrowd(beacon),
        },
        ["diamond_spikes"] = new(5, static (gardener, card, lane) =>
            gardener.hand.Plant(card, lane.Index, gardener.Level.GetMaxColumnCount() - 1, FIRST_SHOOTER_COLUMN))
        {
            IsSavedFor = true,
            Enough = 5,
        },
        ["brick_cannon"] = new(6, static (gardener, card, lane) =>
            gardener.CountMachines(card) < MOST_CANNONS ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            IsSavedFor = true,
            Aim = static (gardener, cannon) => gardener.FindTarget(cannon),
        },
    };

    // Furnaces at its corners and sensors at its sides, which he wants anyway, make a core work.
    private Move? BuildReactor()
    {
        if (!hand.Kinds.Contains(VanillaContraptionID.netherReactorCore))
            return null;
        // Lanes count from zero, so with five of them 5 / 2 gives lane 2, the middle one.
        var (column, lane) = (FIRST_SHOOTER_COLUMN - 1, Level.GetMaxLaneCount() / 2);
        var ring = NetherReactorCore.diagnoalOffsets.Select(static offset => (Kind: VanillaContraptionID.furnace, Offset: offset))
            .Concat(NetherReactorCore.straightOffsets.Select(static offset => (Kind: VanillaContraptionID.moonlightSensor, Offset: offset)))
            .Select(part => (part.Kind, Column: column + part.Offset.X, Lane: lane + part.Offset.Y)).ToArray();
        // A missing cell or an empty one counts as unfinished, so the core waits for the whole
        // ring.
        if (ring.All(part => Level.GetGrid(part.Column, part.Lane)?.GetMainEntity()?.IsEntityOf(part.Kind) == true))
            return hand.Plant(VanillaContraptionID.netherReactorCore, lane, column, column);
        // Evaluated lazily: trying stops at the first part that can be planted now, furnaces
        // before sensors.
        return ring.Select(part => hand.Plant(part.Kind, part.Lane, part.Column, part.Column, swims: false)).FirstOrDefault(static move => move is not null);
    }

    // The light falls every three seconds. He points again when somewhere else there is more to hit.
    private LawnGrid? FindCrowd(Entity beacon)
    {
        var crowds = Level.FindEntities(enemy => IsEnemy(enemy) && IsOnLawn(enemy)).Select(enemy => Foresee(enemy, TICKS_TO_SHINE)).OfType<LawnGrid>()
            .GroupBy(static cell => cell).ToArray();
        int Hit(LawnGrid? cell) => crowds.FirstOrDefault(crowd => crowd.Key == cell)?.Count() ?? 0;
        // Equal crowds go to the lower column: with three in column 5 and three in column 2, (3,
        // -2) beats (3, -5).
        var best = crowds.MaxBy(static crowd => (crowd.Count(), -crowd.Key.Column))?.Key;
        // Strictly more, so a tie leaves the beam where it is, and with no crowds 0 > 0 gives
        // null.
        return Hit(best) > Hit(SkywardBeacon.GetStrikeGrid(beacon)) ? best : null;
    }

    private LawnGrid? FindTarget(Entity cannon)
    {
        if (!cannon.CanEmptyHandClick())
            return null;
        var enemies = Level.FindEntities(enemy => IsEnemy(enemy) && IsOnLawn(enemy));
        var missile = VanillaProjectileID.Get(VanillaProjectileNames.cannonMissile);
        var reach = Level.Content.GetEntityDefinition(missile)!.GetProperty(VanillaEntityProps.RANGE) * SURELY;
        // Only cells where somebody will be are tried, each scored by the health of all who will
        // then be within reach.
        var aims = from cell in enemies.Select(enemy => Foresee(enemy, TICKS_TO_LAND)).OfType<LawnGrid>().Distinct()
                   let hit = enemies.Where(enemy => (enemy.Position + enemy.Velocity * TICKS_TO_LAND - cell.GetEntityPosition()).Magnitude < reach)
                       .Sum(GetHealth)
                   where hit >= WORTH_A_BOMB / 2
                   orderby hit descending
                   select cell;
        return aims.FirstOrDefault();
    }

    /// <summary>
    /// Only X is led; the lane stays the present one. Null when the cell is off the lawn.
    /// </summary>
    private LawnGrid? Foresee(Entity enemy, float ticks) => Level.GetGrid(Level.GetColumn(enemy.Position.X + enemy.Velocity.X * ticks), enemy.GetLane());
}
