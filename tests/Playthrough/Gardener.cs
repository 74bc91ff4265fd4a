namespace Lumo.Playthrough;

/// <summary>
/// A careful player of no great skill: makes energy first, answers each lane just before its enemies would get through, and spends what is
/// left on more of the same. He makes one move at a time and needs a moment for each. Others, who play by other plans, have his hands.
/// </summary>
public partial class Gardener(StageGame game)
{
    private const int TICKS_PER_MOVE = 9;
    // Two clicks, and a look at where to.
    private const int TICKS_PER_PLANT = 21;
    private const int TICKS_PER_CLICK = 5;
    private const int PRODUCERS = 9;
    // From the house to the far edge: energy, shooters, those that cost nothing, and walls.
    protected const int FIRST_SHOOTER_COLUMN = 2;
    protected const int LAST_SHOOTER_COLUMN = 3;
    protected const int LAST_SMALL_COLUMN = 5;
    protected const int WALL_COLUMN = 6;
    protected const int NEAR = 2;
    // Whoever has that much need not save.
    private const float PLENTY = 150;
    // For what a boss breaks.
    private const float RESERVE = 3000;
    private const int LAMP_COLUMN = 4;
    // How much less than another a contraption can do before it has to go.
    private const float WEAK = 0.6f;

    private static readonly NamespaceID[] producers = [VanillaContraptionID.moonlightSensor, VanillaContraptionID.furnace];

    protected readonly Hand hand = new(game.Level);
    private readonly NamespaceID[] lessons = [.. Experience.FindLessons(game.Level)];
    protected readonly bool hasTrigger = Story.HasTrigger(game.Level.StageID);
    private bool knowsFliers;
    private long nextMove;
    private (NamespaceID Kind, int Lane, int Column)? successor;

    /// <summary>What makes energy, the better liked first.</summary>
    protected virtual IEnumerable<NamespaceID> Producers => producers;

    protected LevelEngine Level => game.Level;
    protected bool HasPlenty => Level.Energy >= PLENTY || Level.IsConveyorMode();

    protected bool WantsProducers => hand.Kinds.Any(producers.Contains) && Level.GetEntityCount(static entity => IsMine(entity, producers)) < PRODUCERS;

    /// <summary>Looks at the lawn, and makes a move if there is something to do.</summary>
    public void Act()
    {
        if (Level.GetLevelTime() >= nextMove && Level.GetLevelTime() % TICKS_PER_MOVE == 0 && Choose() is { } move)
        {
            game.Play(move);
            nextMove = Level.GetLevelTime() + (move.Kind == MoveKind.Plant ? TICKS_PER_PLANT : TICKS_PER_MOVE);
        }
        else if (Level.GetLevelTime() % TICKS_PER_CLICK == 0 && Level.EntityExists(VanillaEffectID.crushingWalls))
        {
            game.Play(new(MoveKind.Click));
        }
    }

    private Move? Choose()
    {
        if (Level.StageDefinition is TutorialStageBase)
            return Collect() ?? new Pupil(Level).Choose();
        var home = Level.GetEntityColumnX(FIRST_SHOOTER_COLUMN);
        var lanes = Level.GetAllLanes().Select(lane => new Lane(Level, lane, home, Judge)).OrderByDescending(static lane => lane.Danger).ToArray();
        // A spider that climbs a wall comes down again.
        knowsFliers |= lanes.Any(lane => lane.Sky.Kinds.Keys.Any(kind => Level.Content.GetEntityDefinition(kind)?.IsLowEnemy() != true));
        if (successor is var (kind, at, column))
        {
            successor = null;
            if (hand.Plant(kind, at, column, column) is { } successorMove)
                return successorMove;
        }
        return Strike() ?? Collect() ?? Evoke(lanes) ?? Answer(lanes);
    }

    /// <summary>What he plants, now that he has seen how the lanes stand: the most dangerous one comes first.</summary>
    protected virtual Move? Answer(Lane[] lanes)
    {
        if ((SetOff(lanes) ?? PlantSmallShooter(lanes)) is { } move)
            return move;
        foreach (var lane in lanes.Where(static lane => lane.IsUrgent))
        {
            // Nothing to spare for others until this lane is safe.
            var defence = Defend(lane) ?? (lane.Ground.Power + lane.Sky.Power == 0 ? Replace(lane) : null);
            if (defence is not null || (lane.Shooters == 0 && !HasPlenty))
                return defence;
        }
        if (Produce(lanes) is { } producer)
            return producer;
        // What is bought now would be missing for the next one.
        if (WantsProducers && !HasPlenty)
            return null;
        return lanes.Where(static lane => lane.Danger > 0).Select(Defend).FirstOrDefault(static move => move is not null)
            ?? Strengthen(lanes) ?? Improve(lanes) ?? ClearBelt(lanes);
    }

    private Move? Collect() => game.FindPickup() is { } pickup ? Move.Collect(pickup) : null;

    protected Move? Produce(Lane[] lanes)
    {
        if (!WantsProducers)
            return null;
        foreach (var producer in Producers)
        {
            if (producer == VanillaContraptionID.moonlightSensor && Level.IsDay())
                continue;
            for (var column = 0; column < FIRST_SHOOTER_COLUMN; column++)
            {
                foreach (var lane in lanes.Where(static lane => lane.Behind == 0).OrderBy(static lane => lane.Danger))
                {
                    if (hand.Plant(producer, lane.Index, column, column, swims: false) is { } move)
                        return move;
                }
            }
        }
        return null;
    }

    protected Move? Strengthen(Lane[] lanes)
    {
        foreach (var lane in lanes.OrderBy(static lane => lane.Shooters))
        {
            if (lane.Shooters > 0 && !HasWall(lane) && PlantWall(lane, WALL_COLUMN + lane.Holes, WALL_COLUMN + lane.Holes) is { } wall)
                return wall;
            if (Defend(lane) is { } shooter)
                return shooter;
        }
        return null;
    }

    // When the lawn is full and there is energy to spare.
    protected Move? Improve(Lane[] lanes) => !HasPlenty || (Level.IsBossRevenge() && Level.Energy < RESERVE)
        ? null
        : lanes.OrderByDescending(LooksUp).ThenBy(static lane => lane.Ground.Power).Select(Replace).FirstOrDefault(static move => move is not null);

    // The weak make room for the strong, and where nobody shoots, whatever is in the way does.
    private Move? Replace(Lane lane)
    {
        if (!Level.CanUsePickaxe())
            return null;
        var lesson = GetLessons(lane).FirstOrDefault(hand.IsReady);
        if ((lesson ?? GetShooters(lane).FirstOrDefault(kind => hand.IsReady(kind) && StandsAlone(kind))) is not { } strong)
            return null;
        var most = lesson is null ? GetUse(strong) * WEAK : float.MaxValue;
        var weak = Level.GetEntities().Where(entity => entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.IsFriendlyEntity()
                && entity.GetLane() == lane.Index && entity.GetColumn() >= FIRST_SHOOTER_COLUMN && entity.GetColumn() <= LAST_SMALL_COLUMN + lane.Holes
                && !lessons.Contains(entity.GetDefinitionID()) && entity.GetGrid()?.GetMainEntity() == entity
                && !hand.IsFireplace(entity.GetColumn(), lane.Index)
                && GetUse(entity.GetDefinitionID()) is var use && use < most && (use > 0 || lane.Shooters == 0))
            .MinBy(entity => GetUse(entity.GetDefinitionID()));
        if (weak is null)
            return null;
        successor = (strong, lane.Index, weak.GetColumn());
        return Move.Dig(weak);
    }

    /// <summary>Plants there, and where all is full, in place of something that cost nothing.</summary>
    protected Move? Insert(NamespaceID kind, Lane lane, int from, int to)
    {
        if (hand.Plant(kind, lane.Index, from, to) is { } move)
            return move;
        if (!hand.IsReady(kind) || !Level.CanUsePickaxe() || FindSmall(lane, Math.Min(from, to), Math.Max(from, to)) is not { } small)
            return null;
        successor = (kind, lane.Index, small.GetColumn());
        return Move.Dig(small);
    }

    protected Entity? FindSmall(Lane lane, int from, int to) => Level.FindFirstEntity(entity =>
        entity.IsEntityOf(VanillaContraptionID.smallDispenser) && !entity.IsDead
        && entity.GetLane() == lane.Index && entity.GetColumn() >= from && entity.GetColumn() <= to);

    // What goes on another machine finds no place where one was dug up.
    private bool StandsAlone(NamespaceID kind) => GetBase(kind) is null;

    // What nobody needs would keep out what comes after it. What is put on a contraption disturbs a wall the least.
    protected Move? ClearBelt(Lane[] lanes) => hand.BeltCount < FULL_BELT ? null : hand.Kinds.Where(kind => !IsBomb(kind))
        .SelectMany(kind => lanes.Select(lane => hand.Plant(kind, lane.Index, WALL_COLUMN, IsTool(kind) ? WALL_COLUMN : 0)))
        .FirstOrDefault(static move => move is not null);

    protected static bool IsProducer(Entity entity) => IsMine(entity, producers);

    private static bool IsMine(Entity entity, NamespaceID[] kinds) =>
        entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.IsFriendlyEntity() && kinds.Contains(entity.GetDefinitionID());
}
