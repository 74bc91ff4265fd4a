namespace Lumo.Playthrough;

/// <summary>
/// A careful player of no great skill: makes energy first, answers each lane that its enemies would get through, and spends what is left on
/// more of the same. He makes one move at a time and needs a moment for each.
/// </summary>
public sealed class Gardener(StageGame game)
{
    private const int TICKS_PER_MOVE = 9;
    private const int FURNACES = 8;
    private const int FIRST_SHOOTER_COLUMN = 2;
    private const int LAST_SHOOTER_COLUMN = 5;
    private const int WALL_COLUMN = 6;
    // What a dispenser does to an enemy that walks, for each unit of the way; and how much more than enough is safe.
    private const float DAMAGE_PER_DISTANCE = 0.9f;
    private const float SAFETY = 1.5f;

    private static readonly NamespaceID[] shooters = [VanillaContraptionID.dispenser];
    private static readonly NamespaceID[] producers = [VanillaContraptionID.furnace];

    private LevelEngine Level => game.Level;

    /// <summary>Looks at the lawn, and makes a move if there is something to do.</summary>
    public void Act()
    {
        if (Level.GetLevelTime() % TICKS_PER_MOVE == 0 && Choose() is { } move)
            game.Play(move);
    }

    private Move? Choose()
    {
        if (Level.StageDefinition is TutorialStageBase)
            return Collect() ?? new Pupil(game).Choose();
        var lanes = Enumerable.Range(0, Level.GetMaxLaneCount()).Select(Look).OrderByDescending(static lane => lane.Danger).ToArray();
        return Collect() ?? Evoke(lanes[0]) ?? Defend(lanes) ?? Invest(lanes);
    }

    private Move? Collect() =>
        Level.FindFirstEntity(static entity => entity.Type == EntityTypes.PICKUP && !entity.IsCollected() && !entity.NoCollect() && entity.CanCollect())
            is { } pickup ? Move.Collect(pickup) : null;

    private Move? Evoke(Lane lane)
    {
        if (lane.Danger <= 0 || Level.GetStarshardCount() < 1 || !Level.CanUseStarshard())
            return null;
        var best = Level.FindFirstEntity(entity => IsMine(entity, shooters) && entity.GetLane() == lane.Index && entity.CanEvoke());
        return best is null ? null : Move.Evoke(best);
    }

    // The lane where most would get through comes first.
    private Move? Defend(Lane[] lanes)
    {
        foreach (var lane in lanes.TakeWhile(static lane => lane.Danger > 0))
        {
            var near = Level.GetEntityColumnX(FIRST_SHOOTER_COLUMN + 1);
            var move = lane.FrontX < near
                ? Plant(VanillaContraptionID.mineTNT, lane, lane.FrontColumn - 2, 0) ?? Plant(VanillaContraptionID.obsidian, lane, lane.FrontColumn - 1, 0)
                : null;
            move ??= Plant(VanillaContraptionID.dispenser, lane, FIRST_SHOOTER_COLUMN, Math.Min(LAST_SHOOTER_COLUMN, lane.FrontColumn - 1))
                ?? Plant(VanillaContraptionID.obsidian, lane, lane.FrontColumn - 1, FIRST_SHOOTER_COLUMN);
            if (move is not null)
                return move;
            // Nothing to spare for others until this lane is safe.
            if (lane.Shooters == 0)
                return null;
        }
        return null;
    }

    private Move? Invest(Lane[] lanes)
    {
        var furnaces = Level.GetEntityCount(static entity => IsMine(entity, producers));
        if (furnaces < FURNACES)
        {
            foreach (var column in new[] { 0, 1 })
            {
                foreach (var lane in lanes.OrderBy(static lane => lane.Danger))
                {
                    if (Plant(VanillaContraptionID.furnace, lane, column, column) is { } furnace)
                        return furnace;
                }
            }
            // Shooters only from what the furnaces leave.
            if (Level.Energy < 150 || furnaces < 3)
                return null;
        }
        foreach (var lane in lanes.OrderBy(static lane => lane.Shooters))
        {
            if (lane.Shooters > 0 && Plant(VanillaContraptionID.obsidian, lane, WALL_COLUMN, WALL_COLUMN) is { } wall)
                return wall;
            if (Plant(VanillaContraptionID.dispenser, lane, FIRST_SHOOTER_COLUMN, LAST_SHOOTER_COLUMN) is { } shooter)
                return shooter;
        }
        return null;
    }

    /// <summary>Plants on the first free cell between two columns.</summary>
    private Move? Plant(NamespaceID id, Lane lane, int from, int to)
    {
        var slot = Level.GetSeedPackIndex(id);
        if (slot < 0 || !Level.GetSeedPackAt(slot).CanPick())
            return null;
        var step = from <= to ? 1 : -1;
        for (var column = from; column != to + step; column += step)
        {
            if (Level.GetGrid(column, lane.Index)?.CanPlaceBlueprint(id, out _) == true)
                return Move.Plant(slot, column, lane.Index);
        }
        return null;
    }

    private Lane Look(int index)
    {
        var lane = new Lane { Index = index, FrontX = float.MaxValue, FrontColumn = Level.GetMaxColumnCount() };
        foreach (var entity in Level.EnumerateEntities())
        {
            if (entity.GetLane() != index || entity.IsDead)
                continue;
            if (IsMine(entity, shooters))
                lane.Shooters++;
            if (entity.Type != EntityTypes.ENEMY || !entity.IsHostileEntity())
                continue;
            lane.Health += entity.Health + (entity.GetMainArmor()?.Health ?? 0);
            if (entity.Position.X < lane.FrontX)
                (lane.FrontX, lane.FrontColumn) = (entity.Position.X, Math.Clamp(entity.GetColumn(), 0, Level.GetMaxColumnCount()));
        }
        var way = MathF.Max(0, lane.FrontX - Level.GetEntityColumnX(FIRST_SHOOTER_COLUMN));
        lane.Danger = lane.Health * SAFETY - lane.Shooters * way * DAMAGE_PER_DISTANCE;
        return lane;
    }

    private static bool IsMine(Entity entity, NamespaceID[] kinds) =>
        entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.IsFriendlyEntity() && kinds.Contains(entity.GetDefinitionID());

    private struct Lane
    {
        public int Index;
        public int Shooters;
        public float Health;
        public float FrontX;
        public int FrontColumn;
        /// <summary>The health that would get through.</summary>
        public float Danger;
    }
}
