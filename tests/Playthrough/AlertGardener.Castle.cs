namespace Lumo.Playthrough;

// What he knows of the third chapter's cards.
public sealed partial class AlertGardener
{
    private const int ENOUGH_SHOTS = 2;
    // It takes a quarter of everybody's.
    private const float WORTH_AN_EARTHQUAKE = 8000;
    private const int ENOUGH_BOWLS = 2;
    private const float WORTH_AN_APPLE = 500;
    private const int WORTH_BREAKING = 2;
    private const int BITING = 3;
    private const int BITING_FOR_A_BOSS = 2;
    private const float REACH = 80;

    private static readonly NamespaceID[] archers = Craft.Enemies("skeleton", "skeleton_mage");

    private static Dictionary<string, Craft> Castle => new()
    {
        ["golden_apple"] = new(6, static (gardener, card, lane) => gardener.Trap(card, lane, TRAP_LEAD, WORTH_AN_APPLE)) { Against = Craft.Sturdy },
        ["thunder_drum"] = new(5, static (gardener, card, lane) =>
            gardener.IsSettled && lane.Shooters > 0 && !gardener.Level.EntityExists(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN - 1, LAST_SHOOTER_COLUMN) : null)
        {
            IsSavedFor = true,
            Enough = 1,
            Press = static (gardener, _, _) => gardener.Level.FindEntities(IsEnemy).Count(gardener.IsOnLawn) >= CROWDED,
            Evoke = static (gardener, _, _) => gardener.Level.FindEntities(IsEnemy).Where(gardener.IsOnLawn)
                .Sum(static enemy => enemy.GetMaxHealth()) >= WORTH_AN_EARTHQUAKE,
        },
        ["stone_shield"] = new(3, static (gardener, card, lane) => gardener.Cover(card, lane)),
        // It gathers starshards behind the others, and breaks when they are needed.
        ["giant_bowl"] = new(4, static (gardener, card, lane) =>
            gardener.IsSettled && !lane.IsUrgent && gardener.CountMachines(card) < ENOUGH_BOWLS ? gardener.hand.Plant(card, lane.Index, 0, 0) : null)
        {
            IsSavedFor = true,
            Break = static (gardener, bowl, _) => gardener.Level.GetStarshardCount() == 0 && GiantBowl.GetPointCount(bowl) >= WORTH_BREAKING,
        },
        // What all bite gives it back to all.
        ["lightning_orb"] = new(0)
        {
            Evoke = static (gardener, orb, _) => gardener.CountBiting(orb)
                >= (gardener.Level.EntityExists(static entity => entity.Type == EntityTypes.BOSS && IsEnemy(entity)) ? BITING_FOR_A_BOSS : BITING),
        },
        // For the ghost that is in it.
        ["devourer"] = new(2)
        {
            Evoke = static (_, _, _) => true,
        },
        ["hellfire"] = new(6, static (gardener, card, lane) =>
            lane.Shooters >= ENOUGH_SHOTS && !lane.Machines.Contains(card) && gardener.HasPlenty
                ? gardener.hand.Plant(card, lane.Index, LAST_SMALL_COLUMN, LAST_SHOOTER_COLUMN + 1) : null),
    };

    // An orb lives on what is shot at it. Elsewhere, stone costs less.
    protected override IEnumerable<NamespaceID> GetWalls(Lane lane) => base.GetWalls(lane)
        .OrderBy(wall => wall == VanillaContraptionID.lightningOrb && !lane.Ground.Kinds.Keys.Any(archers.Contains));

    // Over the foremost who shoots: the first to be bitten, and to be blown up.
    private Move? Cover(NamespaceID kind, Lane lane)
    {
        if (!HasPlenty || lane.Danger <= 0)
            return null;
        for (var column = LAST_SMALL_COLUMN; column >= FIRST_SHOOTER_COLUMN; column--)
        {
            if (Level.GetGrid(column, lane.Index)?.GetMainEntity() is { } machine && GetCost(machine.GetDefinitionID()) > 0)
                return hand.Plant(kind, lane.Index, column, column);
        }
        return null;
    }

    // With a starshard, a ghost comes out of it that minds no armor. It only needs something to stand on.
    private Move? Haunt(Lane lane)
    {
        if (!lane.IsUrgent || Level.GetStarshardCount() < 1 || !hand.IsReady(VanillaContraptionID.devourer) || lane.FrontColumn >= Level.GetMaxColumnCount())
            return null;
        return Level.FindEntities(entity => entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.IsFriendlyEntity() && entity.GetLane() == lane.Index)
            .OrderBy(entity => GetCost(entity.GetDefinitionID())).ThenByDescending(static entity => entity.Position.X)
            .Select(entity => hand.Plant(VanillaContraptionID.devourer, lane.Index, entity.GetColumn(), entity.GetColumn()))
            .FirstOrDefault(static move => move is not null);
    }

    private int CountBiting(Entity wall) => Level.GetEntityCount(enemy => IsEnemy(enemy) && enemy.GetLane() == wall.GetLane()
        && enemy.Position.X > wall.Position.X && enemy.Position.X < wall.Position.X + REACH);
}
