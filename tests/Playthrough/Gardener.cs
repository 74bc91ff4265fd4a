namespace Lumo.Playthrough;

/// <summary>
/// A careful player of no great skill: makes energy first, answers each lane just before its enemies would get through, and spends what is
/// left on more of the same. He makes one move at a time and needs a moment for each.
/// </summary>
public sealed class Gardener(StageGame game)
{
    public static readonly NamespaceID[] Shooters = [VanillaContraptionID.silvenser, VanillaContraptionID.dispenser];
    public static readonly NamespaceID SmallShooter = VanillaContraptionID.smallDispenser;

    private const int TICKS_PER_MOVE = 9;
    private const int PRODUCERS = 9;
    // From the house to the far edge: energy, shooters, those that cost nothing, and walls.
    private const int FIRST_SHOOTER_COLUMN = 2;
    private const int LAST_SHOOTER_COLUMN = 3;
    private const int LAST_SMALL_COLUMN = 5;
    private const int WALL_COLUMN = 6;
    private const int NEAR = 2;
    // Whoever has that much need not save.
    private const float PLENTY = 150;
    private const int LAMP_COLUMN = 4;

    private static readonly NamespaceID[] producers = [VanillaContraptionID.moonlightSensor, VanillaContraptionID.furnace];
    private static readonly NamespaceID[] walls = [VanillaContraptionID.obsidian];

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
        var home = Level.GetEntityColumnX(FIRST_SHOOTER_COLUMN);
        var lanes = Level.GetAllLanes().Select(lane => new Lane(Level, lane, home)).OrderByDescending(static lane => lane.Danger).ToArray();
        if ((Collect() ?? Evoke(lanes[0]) ?? PlantSmallShooter(lanes)) is { } move)
            return move;
        foreach (var lane in lanes.Where(static lane => lane.IsUrgent))
        {
            // Nothing to spare for others until this lane is safe.
            var defence = Defend(lane);
            if (defence is not null || (lane.Shooters == 0 && Level.Energy < PLENTY))
                return defence;
        }
        return Produce(lanes) ?? lanes.Where(static lane => lane.Danger > 0).Select(Defend).FirstOrDefault(static move => move is not null) ?? Strengthen(lanes);
    }

    private Move? Collect() =>
        Level.FindFirstEntity(static entity => entity.Type == EntityTypes.PICKUP && !entity.IsCollected() && !entity.NoCollect() && entity.CanCollect())
            is { } pickup ? Move.Collect(pickup) : null;

    private Move? Evoke(Lane lane)
    {
        if (!lane.IsUrgent || Level.GetStarshardCount() < 1 || !Level.CanUseStarshard())
            return null;
        var best = Level.FindFirstEntity(entity => IsMine(entity, Shooters) && entity.GetLane() == lane.Index && entity.CanEvoke());
        return best is null ? null : Move.Evoke(best);
    }

    // It costs nothing, so there is always a place for it.
    private Move? PlantSmallShooter(Lane[] lanes)
    {
        foreach (var lane in lanes)
        {
            var column = Math.Min(LAST_SMALL_COLUMN, lane.FrontColumn - NEAR);
            if (column > LAST_SHOOTER_COLUMN && Plant(SmallShooter, lane, column, LAST_SHOOTER_COLUMN + 1) is { } move)
                return move;
        }
        return null;
    }

    private Move? Defend(Lane lane)
    {
        if (lane.Ghosts > 0 && Light(lane) is { } lamp)
            return lamp;
        var last = Math.Min(lane.Shooters < 2 ? LAST_SHOOTER_COLUMN : LAST_SMALL_COLUMN, lane.FrontColumn - NEAR);
        foreach (var shooter in last >= FIRST_SHOOTER_COLUMN ? Shooters : [])
        {
            if (Plant(shooter, lane, FIRST_SHOOTER_COLUMN, last) is { } move)
                return move;
        }
        if (lane.Enemies == 0)
            return null;
        if (lane.FrontColumn > FIRST_SHOOTER_COLUMN + NEAR)
            return Plant(VanillaContraptionID.mineTNT, lane, lane.FrontColumn - NEAR - 1, FIRST_SHOOTER_COLUMN);
        return Plant(VanillaContraptionID.obsidian, lane, lane.FrontColumn - 1, 1) ?? MakeRoom(lane);
    }

    // An archer before a wall that nobody shoots back at would stay there for ever.
    private Move? MakeRoom(Lane lane)
    {
        if (lane.Shooters > 0 || Level.Energy < PLENTY)
            return null;
        return Shooters.Append(SmallShooter).Select(shooter => Plant(shooter, lane, 0, FIRST_SHOOTER_COLUMN - 1)).FirstOrDefault(static move => move is not null)
            ?? (Level.FindFirstEntity(entity => IsMine(entity, producers) && entity.GetLane() == lane.Index) is { } producer ? Move.Dig(producer) : null);
    }

    // In the dark, shots go through a ghost.
    private Move? Light(Lane lane) =>
        Level.EntityExists(entity => entity.IsEntityOf(VanillaContraptionID.glowstone) && Math.Abs(entity.GetLane() - lane.Index) <= 1)
            ? null
            : Plant(VanillaContraptionID.glowstone, lane, LAMP_COLUMN, FIRST_SHOOTER_COLUMN);

    private Move? Produce(Lane[] lanes)
    {
        if (Level.GetEntityCount(static entity => IsMine(entity, producers)) >= PRODUCERS)
            return null;
        foreach (var producer in producers)
        {
            if (producer == VanillaContraptionID.moonlightSensor && Level.IsDay())
                continue;
            for (var column = 0; column < FIRST_SHOOTER_COLUMN; column++)
            {
                foreach (var lane in lanes.OrderBy(static lane => lane.Danger))
                {
                    if (Plant(producer, lane, column, column) is { } move)
                        return move;
                }
            }
        }
        return null;
    }

    private Move? Strengthen(Lane[] lanes)
    {
        foreach (var lane in lanes.OrderBy(static lane => lane.Shooters))
        {
            if (lane.Shooters > 0 && !HasWall(lane) && Plant(VanillaContraptionID.obsidian, lane, WALL_COLUMN, WALL_COLUMN) is { } wall)
                return wall;
            if (Defend(lane) is { } shooter)
                return shooter;
        }
        return null;
    }

    private bool HasWall(Lane lane) => Level.GetEntityCount(entity => IsMine(entity, walls) && entity.GetLane() == lane.Index) > 0;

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

    private static bool IsMine(Entity entity, NamespaceID[] kinds) =>
        entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.IsFriendlyEntity() && kinds.Contains(entity.GetDefinitionID());
}
