namespace Lumo.Playthrough;

// What he does against those who come.
public partial class Gardener
{
    private const float STURDY = 2000;
    private const int FULL_BELT = 7;
    // In dispensers.
    private const float ENOUGH = 2;
    // Whom it is worth to blow up, by their health together.
    private const float CROWD = 1200;
    private const int AT_THE_DOOR = 1;
    private const float RICHES = 1000;

    /// <summary>Helps the most dangerous lane with a starshard.</summary>
    protected virtual Move? Evoke(Lane[] lanes)
    {
        var lane = lanes[0];
        if (!IsWorthAStarshard(lane) || Level.GetStarshardCount() < 1 || !Level.CanUseStarshard())
            return null;
        var best = Level.GetEntities()
            .Where(entity => entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.IsFriendlyEntity() && entity.GetLane() == lane.Index
                && GetPower(entity.GetDefinitionID(), LooksUp(lane)) > 0 && entity.CanEvoke() && HasPrey(entity))
            .MaxBy(entity => GetPower(entity.GetDefinitionID(), LooksUp(lane)));
        return best is null ? null : Move.Evoke(best);
    }

    protected virtual bool IsWorthAStarshard(Lane lane) => lane.IsUrgent;

    // A starshard is too good for an empty lane, or for somebody behind.
    private bool HasPrey(Entity shooter) => Level.EntityExists(enemy =>
        IsEnemy(enemy) && enemy.GetLane() == shooter.GetLane() && enemy.Position.X > shooter.Position.X && enemy.GetColumn() < Level.GetMaxColumnCount());

    protected virtual Move? SetOff(Lane[] lanes)
    {
        if (!hasTrigger)
            return null;
        // Who has too much of everything need not wait for a crowd.
        var wastes = hand.BeltCount >= FULL_BELT || Level.Energy >= RICHES;
        foreach (var bomb in hand.Kinds.Where(kind => IsBomb(kind) && hand.IsReady(kind)))
        {
            var reach = Level.Content.GetEntityDefinition(bomb)!.GetProperty(VanillaEntityProps.RANGE);
            foreach (var lane in lanes.Where(lane => (lane.IsUrgent || wastes) && lane.FrontColumn < Level.GetMaxColumnCount()))
            {
                var front = Level.GetEntityGridPosition(lane.FrontColumn, lane.Index);
                var hit = Level.GetEntities().Where(entity => IsEnemy(entity) && (entity.Position - front).Magnitude < reach)
                    .Sum(static entity => entity.Health);
                if (hit < CROWD && lane.FrontColumn > AT_THE_DOOR && !wastes)
                    continue;
                // Beside them will do, when there is no place where they stand.
                var cells = from column in new[] { lane.FrontColumn, lane.FrontColumn + 1 }
                            from aside in new[] { 0, -1, 1 }
                            where (Level.GetEntityGridPosition(column, lane.Index + aside) - front).Magnitude < reach
                            select hand.SetOff(bomb, lane.Index + aside, column);
                if (cells.FirstOrDefault(static move => move is not null) is { } move)
                    return move;
            }
        }
        return null;
    }

    // It costs nothing, so there is always a place for it as long as there is nothing better.
    protected Move? PlantSmallShooter(Lane[] lanes)
    {
        foreach (var lane in lanes.Where(static lane => lane.Ground.Power < ENOUGH && lane.Behind == 0))
        {
            var column = Math.Min(LAST_SMALL_COLUMN, lane.FrontColumn - NEAR);
            if (column > LAST_SHOOTER_COLUMN && hand.Plant(VanillaContraptionID.smallDispenser, lane.Index, column, LAST_SHOOTER_COLUMN + 1) is { } move)
                return move;
        }
        return null;
    }

    protected virtual Move? Defend(Lane lane)
    {
        if (lane.Ghosts > 0 && Light(lane) is { } lamp)
            return lamp;
        if (GetLessons(lane).Select(kind => hand.Plant(kind, lane.Index, LAST_SMALL_COLUMN, FIRST_SHOOTER_COLUMN))
            .FirstOrDefault(static move => move is not null) is { } lesson)
            return lesson;
        var last = Math.Min((lane.Shooters < 2 ? LAST_SHOOTER_COLUMN : LAST_SMALL_COLUMN) + lane.Holes, lane.FrontColumn - NEAR);
        foreach (var shooter in last >= FIRST_SHOOTER_COLUMN ? GetShooters(lane) : [])
        {
            if (hand.Plant(shooter, lane.Index, FIRST_SHOOTER_COLUMN, last) is { } move)
                return move;
        }
        if (lane.Enemies == 0)
            return null;
        if (lane.FrontColumn > FIRST_SHOOTER_COLUMN + NEAR)
            return hand.Plant(VanillaContraptionID.mineTNT, lane.Index, lane.FrontColumn - NEAR - 1, FIRST_SHOOTER_COLUMN, swims: false);
        // Behind the last wall nobody could shoot. Who comes that far is for the cart.
        return lane.FrontColumn > AT_THE_DOOR ? PlantWall(lane, lane.FrontColumn - 1, 1) ?? MakeRoom(lane) : null;
    }

    /// <summary>What this lane still lacks of it.</summary>
    private IEnumerable<NamespaceID> GetLessons(Lane lane) =>
        lessons.Where(kind => !Level.EntityExists(entity => entity.IsEntityOf(kind) && !entity.IsDead && entity.GetLane() == lane.Index));

    // An archer before a wall that nobody shoots back at would stay there for ever.
    private Move? MakeRoom(Lane lane)
    {
        if (lane.Shooters > 0 || !HasPlenty)
            return null;
        return GetShooters(lane).Select(shooter => hand.Plant(shooter, lane.Index, 0, FIRST_SHOOTER_COLUMN - 1)).FirstOrDefault(static move => move is not null)
            ?? (Level.CanUsePickaxe() && GetShooters(lane).Any(hand.IsReady)
                && Level.FindFirstEntity(entity => IsMine(entity, producers) && entity.GetLane() == lane.Index) is { } producer
                ? Move.Dig(producer) : null);
    }

    // In the dark, shots go through a ghost.
    protected Move? Light(Lane lane) =>
        Level.EntityExists(entity => entity.IsEntityOf(VanillaContraptionID.glowstone) && Math.Abs(entity.GetLane() - lane.Index) <= 1)
            ? null
            : hand.Plant(VanillaContraptionID.glowstone, lane.Index, LAMP_COLUMN, FIRST_SHOOTER_COLUMN);

    protected Move? PlantWall(Lane lane, int from, int to) =>
        GetWalls(lane).Select(wall => hand.Plant(wall, lane.Index, from, to)).FirstOrDefault(static move => move is not null);

    /// <summary>The better liked first.</summary>
    protected virtual IEnumerable<NamespaceID> GetWalls(Lane lane) => hand.Kinds.Where(IsWall);

    protected bool HasWall(Lane lane) => Level.EntityExists(entity =>
        entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.GetLane() == lane.Index && IsWall(entity.GetDefinitionID()));

    /// <summary>The most useful first.</summary>
    protected virtual IEnumerable<NamespaceID> GetShooters(Lane lane) =>
        hand.Kinds.Where(kind => GetPower(kind, LooksUp(lane)) > 0).OrderByDescending(GetUse);

    /// <summary>What he makes of a contraption against an enemy. This one has tried each of them once, against somebody plain.</summary>
    protected virtual float Judge(NamespaceID contraption, NamespaceID? enemy, bool isHigh) => GetPower(contraption, isHigh);

    protected bool LooksUp(Lane lane) => lane.LooksUp(knowsFliers);

    // Of what a stronger one can stand on, what that one does.
    private float GetUse(NamespaceID kind) => hand.Kinds.Where(other => GetBase(other) == kind).Append(kind)
        .Max(other => GetPower(other, false) + (knowsFliers ? GetPower(other, true) : 0));

    private NamespaceID? GetBase(NamespaceID kind) => Level.Content.GetEntityDefinition(kind)?.GetUpgradeFromEntity();

    protected float GetPower(NamespaceID kind, bool isHigh) => Experience.GetPower(Level, kind, isHigh);

    protected bool IsWall(NamespaceID kind) => Level.Content.GetEntityDefinition(kind) is { } definition
        && definition.IsDefensive() && definition.GetProperty(EngineEntityProps.MAX_HEALTH) >= STURDY
        && definition.GetGridLayersToTake()?.Contains(VanillaGridLayers.main) == true;

    private bool IsTool(NamespaceID kind) => Level.Content.GetEntityDefinition(kind)?.GetGridLayersToTake()?.Contains(VanillaGridLayers.tool) == true;

    protected bool IsBomb(NamespaceID kind) => Level.Content.GetEntityDefinition(kind)?.CanInstantTrigger() == true;

    protected static bool IsEnemy(Entity entity) => entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS && !entity.IsDead && entity.IsHostileEntity();
}
