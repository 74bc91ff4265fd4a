namespace Lumo.Playthrough;

// What he does with cards that are more than shooters.
public sealed partial class AlertGardener
{
    private const float LEAST_GAIN = 0.1f;
    // Whoever has that much health is worth a trap.
    private const float STURDY_ENEMY = 700;
    private const float WORTH_A_MINE = 300;
    private const int TRAP_LEAD = 1;
    // A mine must first be ready.
    private const int MINE_LEAD = 3;
    private const int CROWDED = 6;
    private const int ENOUGH_SHOTS = 2;
    private const int FIRST_LIT_LANE = 1;
    private const int LANES_PER_LAMP = 3;
    private const int GHOSTS_COME = 2;
    // What a furnace full of souls does.
    private const float BURNING = 1.5f;

    private Move? UseCards(Lane[] lanes)
    {
        foreach (var kind in hand.Kinds)
        {
            if (Craft.Find(kind) is { } craft && hand.IsReady(kind)
                && lanes.Select(lane => UseCard(kind, craft.Use, lane)).FirstOrDefault(static move => move is not null) is { } move)
                return move;
        }
        return Drum();
    }

    private Move? UseCard(NamespaceID kind, Use use, Lane lane) => use switch
    {
        Use.Lamp => Lamp(kind, lane),
        Use.Trap => Trap(kind, lane),
        Use.Guard => IsHeld(lane) && HasPlenty && !lane.Machines.Contains(kind) ? hand.Plant(kind, lane.Index, WALL_COLUMN - 1, WALL_COLUMN - 1) : null,
        Use.Spikes => IsHeld(lane) && HasPlenty ? hand.Plant(kind, lane.Index, WALL_COLUMN + 1, WALL_COLUMN + 1) : null,
        Use.Pad => lane.Shooters > 0 && Craft.Find(kind)!.Helps(Level, expected) && !lane.Machines.Contains(kind)
            ? hand.Plant(kind, lane.Index, WALL_COLUMN - 1, LAST_SHOOTER_COLUMN + 1) : null,
        Use.Torch => lane.Shooters >= ENOUGH_SHOTS && !lane.Machines.Contains(kind) && HasPlenty
            ? hand.Plant(kind, lane.Index, LAST_SMALL_COLUMN, LAST_SHOOTER_COLUMN + 1) : null,
        Use.Drum => HasPlenty && lane.Shooters >= ENOUGH_SHOTS && !Level.EntityExists(kind) ? hand.Plant(kind, lane.Index, LAST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null,
        Use.Silk => HasPlenty && Level.GetStarshardCount() < Level.GetStarshardSlotCount() && !lane.IsUrgent
            ? hand.Plant(kind, lane.Index, FIRST_SHOOTER_COLUMN, 0) : null,
        Use.Cover => HasPlenty && lane.Danger > 0 ? hand.Plant(kind, lane.Index, WALL_COLUMN, FIRST_SHOOTER_COLUMN) : null,
        Use.Burner => Burn(kind, lane),
        _ => null,
    };

    // One for each three lanes, before the first of them stands in the dark.
    private Move? Lamp(NamespaceID kind, Lane lane) =>
        lane.Index % LANES_PER_LAMP != FIRST_LIT_LANE || Level.CurrentWave < GHOSTS_COME || !expected.Contains(VanillaEnemyID.ghost) || lane.Machines.Contains(kind)
            ? null : hand.Plant(kind, lane.Index, LAST_SMALL_COLUMN, FIRST_SHOOTER_COLUMN);

    private Move? Trap(NamespaceID kind, Lane lane)
    {
        var isMine = kind == VanillaContraptionID.mineTNT;
        if (lane.Ground.Enemies == 0 || lane.Danger <= 0 || lane.FrontColumn >= Level.GetMaxColumnCount() || FindFirst(lane) is not { } first
            || first.Health + (first.GetMainArmor()?.Health ?? 0) < (isMine ? WORTH_A_MINE : STURDY_ENEMY))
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
        return burner is null && lane.Shooters > 0 && hand.Kinds.Contains(VanillaContraptionID.smallDispenser)
            ? hand.Plant(kind, lane.Index, LAST_SHOOTER_COLUMN, LAST_SHOOTER_COLUMN) : null;
    }

    private Move? Drum() => Level.FindFirstEntity(VanillaContraptionID.thunderDrum) is { } drum && drum.CanTrigger()
        && Level.FindEntities(IsEnemy).Count(enemy => enemy.GetColumn() < Level.GetMaxColumnCount()) >= CROWDED
            ? Move.Trigger(drum) : null;

    private bool IsHeld(Lane lane) => lane.Shooters > 0 && HasWall(lane);

    private Entity? FindFirst(Lane lane) =>
        Level.FindEntities(enemy => IsEnemy(enemy) && enemy.GetLane() == lane.Index).MinBy(static enemy => enemy.Position.X);

    private static float? GetFuelPower(NamespaceID contraption) => contraption == VanillaContraptionID.soulFurnace ? BURNING : null;
}
