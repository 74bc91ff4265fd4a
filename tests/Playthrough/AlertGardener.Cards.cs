namespace Lumo.Playthrough;

// What he does with cards that are more than shooters.
public sealed partial class AlertGardener
{
    private const float LEAST_GAIN = 0.1f;
    // Whoever has that much health is worth a trap.
    private const float STURDY_ENEMY = 700;
    private const float WORTH_A_MINE = 300;
    private const float WORTH_A_BOMB = 2500;
    private const float SURELY = 0.8f;
    private const int AT_HOME = 2;
    private const int TRAP_LEAD = 1;
    // A mine must first be ready.
    private const int MINE_LEAD = 3;
    private const int CROWDED = 6;
    private const int ENOUGH_SHOTS = 2;
    private const int ENOUGH_PRODUCERS = 5;
    // As many as he can feed.
    private const int MOST_BURNERS = 2;
    // What a furnace full of souls does.
    private const float BURNING = 1.8f;

    private Move? UseCards(Lane[] lanes)
    {
        foreach (var kind in hand.Kinds)
        {
            if (Craft.Find(kind) is { } craft && hand.IsReady(kind)
                && lanes.Select(lane => UseCard(kind, craft.Use, lane)).FirstOrDefault(static move => move is not null) is { } move)
                return move;
        }
        return Drum() ?? PressButtons(lanes);
    }

    // Lamps and bombs have ways of their own.
    private Move? UseCard(NamespaceID kind, Use use, Lane lane) => use switch
    {
        Use.Trap => Trap(kind, lane),
        Use.Guard => IsHeld(lane) && HasPlenty && !lane.Machines.Contains(kind) ? hand.Plant(kind, lane.Index, WALL_COLUMN - 1, WALL_COLUMN - 1) : null,
        Use.Spikes => IsHeld(lane) && (HasPlenty || lane.Ground.Enemies >= QUEUE) ? hand.Plant(kind, lane.Index, WALL_COLUMN + 1, WALL_COLUMN + 1) : null,
        Use.Pad => lane.Shooters > 0 && Craft.Find(kind)!.Helps(Level, expected) && !lane.Machines.Contains(kind)
            ? hand.Plant(kind, lane.Index, WALL_COLUMN - 1, LAST_SHOOTER_COLUMN + 1) : null,
        Use.Torch => lane.Shooters >= ENOUGH_SHOTS && !lane.Machines.Contains(kind) && HasPlenty
            ? hand.Plant(kind, lane.Index, LAST_SMALL_COLUMN, LAST_SHOOTER_COLUMN + 1) : null,
        Use.Drum => HasPlenty && lane.Shooters >= ENOUGH_SHOTS && !Level.EntityExists(kind) ? hand.Plant(kind, lane.Index, LAST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null,
        Use.Silk => IsSettled && Level.GetStarshardCount() < Level.GetStarshardSlotCount() && !lane.IsUrgent
            ? hand.Plant(kind, lane.Index, FIRST_SHOOTER_COLUMN - 1, 0) : null,
        Use.Cover => HasPlenty && lane.Danger > 0 ? hand.Plant(kind, lane.Index, WALL_COLUMN, FIRST_SHOOTER_COLUMN) : null,
        Use.Burner => Burn(kind, lane),
        _ => UseLateCard(kind, use, lane),
    };

    // Where it takes most from those who come. Armour does not help against it.
    protected override Move? SetOff(Lane[] lanes)
    {
        if (!hasTrigger)
            return null;
        foreach (var bomb in hand.Kinds.Where(kind => IsBomb(kind) && hand.IsReady(kind)))
        {
            var reach = Level.Content.GetEntityDefinition(bomb)!.GetProperty(VanillaEntityProps.RANGE);
            var enemies = Level.FindEntities(enemy => IsEnemy(enemy) && enemy.GetColumn() < Level.GetMaxColumnCount());
            var aims = from enemy in enemies
                       let hit = enemies.Where(other => (other.Position - enemy.Position).Magnitude < reach * SURELY).Sum(GetHealth)
                       where hit >= (Level.Energy >= SPARE ? WORTH_A_MINE : enemy.GetColumn() <= AT_HOME ? STURDY_ENEMY : WORTH_A_BOMB)
                       orderby hit descending
                       from aside in new[] { 0, -1, 1 }
                       select hand.SetOff(bomb, enemy.GetLane() + aside, enemy.GetColumn());
            if (aims.FirstOrDefault(static move => move is not null) is { } move)
                return move;
        }
        return null;
    }

    private static float GetHealth(Entity enemy) => enemy.Health + (enemy.GetMainArmor()?.Health ?? 0);

    private Move? Trap(NamespaceID kind, Lane lane)
    {
        var isMine = kind == VanillaContraptionID.mineTNT;
        if (lane.Ground.Enemies == 0 || lane.Danger <= 0 || lane.FrontColumn >= Level.GetMaxColumnCount() || FindFirst(lane) is not { } first
            || GetHealth(first) < (isMine ? WORTH_A_MINE : STURDY_ENEMY))
            return null;
        var column = lane.FrontColumn - (isMine ? MINE_LEAD : TRAP_LEAD);
        return column >= FIRST_SHOOTER_COLUMN ? hand.Plant(kind, lane.Index, column, column, swims: false) : null;
    }

    // It eats what stands before it, so it gets what costs nothing.
    private Move? Burn(NamespaceID kind, Lane lane)
    {
        var burner = Level.FindFirstEntity(entity => entity.IsEntityOf(kind) && !entity.IsDead && entity.GetLane() == lane.Index);
        if (burner is not null && SoulFurnace.GetFuel(burner) <= SoulFurnace.REFUEL_THRESOLD)
            return hand.Plant(VanillaContraptionID.smallDispenser, lane.Index, burner.GetColumn() + 1, burner.GetColumn() + 1);
        return burner is null && lane.Danger > 0 && IsSettled && hand.Kinds.Contains(VanillaContraptionID.smallDispenser)
            && Level.GetEntityCount(entity => entity.IsEntityOf(kind) && !entity.IsDead) < MOST_BURNERS
            ? hand.Plant(kind, lane.Index, LAST_SHOOTER_COLUMN, LAST_SHOOTER_COLUMN) : null;
    }

    private Move? Drum() => Level.FindFirstEntity(VanillaContraptionID.thunderDrum) is { } drum && drum.CanTrigger()
        && Level.FindEntities(IsEnemy).Count(enemy => enemy.GetColumn() < Level.GetMaxColumnCount()) >= CROWDED
            ? Move.Trigger(drum) : null;

    // First comes what pays for the rest.
    private bool IsSettled => !WantsProducers || Level.GetEntityCount(static entity => IsProducer(entity)) >= ENOUGH_PRODUCERS;

    private bool IsHeld(Lane lane) => lane.Shooters > 0 && HasWall(lane);

    private Entity? FindFirst(Lane lane) =>
        Level.FindEntities(enemy => IsEnemy(enemy) && enemy.GetLane() == lane.Index).MinBy(static enemy => enemy.Position.X);

    private static float? GetFuelPower(NamespaceID contraption) => contraption == VanillaContraptionID.soulFurnace ? BURNING : null;
}
