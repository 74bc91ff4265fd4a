using Lumo.Vanilla.GameContent.Pickups;

namespace Lumo.Playthrough;

// What he does with cards that are more than shooters. Each chapter's cards have a file of their own.
public sealed partial class AlertGardener
{
    private const float LEAST_GAIN = 0.1f;
    // Whoever has that much health is worth a trap.
    private const float STURDY_ENEMY = 700;
    private const float WORTH_A_BOMB = 2500;
    private const float SURELY = 0.8f;
    private const int AT_HOME = 2;
    private const int CROWDED = 6;
    // So many before one machine are worth more than a shot at the first of them.
    private const int QUEUE = 3;
    private const int ENOUGH_PRODUCERS = 5;
    private const int WAVES_AHEAD = 2;
    // What stays for an answer while he keeps the price of a bomb.
    private const float CHANGE = 50;
    private const float SPARE = 300;

    private static readonly Dictionary<string, Craft> crafts =
        new(new[] { Halloween, Dream, Castle, Mausoleum, Ship, Palace }.SelectMany(static cards => cards));

    /// <summary>What he knows of a card, or nothing of those that just shoot or stand there.</summary>
    public static Craft? Find(NamespaceID card) => crafts.GetValueOrDefault(card.Path);

    // What he has no room for he keeps no longer, and a pot makes more of it.
    protected override bool IsWorthAStarshard(Lane lane) =>
        FindPot() is null ? lane.IsUrgent || (!LacksStarshards && lane.Danger > 0) : lane.IsUrgent && lane.FrontColumn <= FIRST_SHOOTER_COLUMN;

    // Blueprints that lie on the lawn cost nothing, and soon vanish.
    private Move? LayOut(Lane[] lanes)
    {
        foreach (var blueprint in Level.FindEntities(static entity => entity.IsBlueprintPickup()))
        {
            if (BlueprintPickup.GetSeedEntityID(blueprint) is not { } kind || !Experience.IsShooter(Level, kind))
                continue;
            foreach (var lane in lanes.OrderByDescending(static lane => lane.Danger > 0).ThenBy(static lane => lane.Ground.Power))
            {
                for (var column = FIRST_SHOOTER_COLUMN; column <= LAST_SMALL_COLUMN; column++)
                {
                    if (Level.GetGrid(column, lane.Index)?.CanPlaceBlueprint(BlueprintPickup.GetBlueprintID(blueprint), out _) == true)
                        return Move.Lay(blueprint, column, lane.Index);
                }
                if (FindSmall(lane, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) is { } small && Level.CanUsePickaxe())
                    return Move.Dig(small);
            }
        }
        return null;
    }

    private Move? UseCards(Lane[] lanes)
    {
        foreach (var kind in hand.Kinds)
        {
            if (Find(kind)?.Plant is { } plant && hand.IsReady(kind)
                && lanes.Select(lane => plant(this, kind, lane)).FirstOrDefault(static move => move is not null) is { } move)
                return move;
        }
        return PressButtons(lanes) ?? AimMachines();
    }

    // Some ask where to.
    private Move? AimMachines()
    {
        if (!hand.Kinds.Any(static kind => Find(kind)?.Aim is not null))
            return null;
        foreach (var machine in Level.FindEntities(static entity => entity.Type == EntityTypes.PLANT && !entity.IsDead && entity.IsFriendlyEntity()))
        {
            if (Find(machine.GetDefinitionID())?.Aim?.Invoke(this, machine) is { } cell)
                return Move.Aim(machine, cell.Column, cell.Lane);
        }
        return null;
    }

    // Some wait for the red button, and some for the pickaxe.
    private Move? PressButtons(Lane[] lanes) =>
        FindReady(lanes, static craft => craft.Press, static machine => machine.CanTrigger()) is { } waiting ? Move.Trigger(waiting)
        : Level.CanUsePickaxe() && FindReady(lanes, static craft => craft.Break, static _ => true) is { } full ? Move.Dig(full)
        : null;

    protected override Move? Evoke(Lane[] lanes) =>
        Level.GetStarshardCount() > 0 && Level.CanUseStarshard()
        && FindReady(lanes, static craft => craft.Evoke, static machine => machine.CanEvoke()) is { } best
            ? Move.Evoke(best) : Haunt(lanes[0]) ?? base.Evoke(lanes);

    // One of whom he knows that its time has come.
    private Entity? FindReady(Lane[] lanes, Func<Craft, Func<AlertGardener, Entity, Lane, bool>?> getTime, Func<Entity, bool> isAble)
    {
        foreach (var lane in lanes)
        {
            foreach (var kind in lane.Machines.Distinct())
            {
                if (Find(kind) is { } craft && getTime(craft) is { } isTime
                    && FindMachines(kind, lane).FirstOrDefault(machine => isAble(machine) && isTime(this, machine, lane)) is { } machine)
                    return machine;
            }
        }
        return null;
    }

    // Where it takes most from those who come. Armour does not help against it.
    protected override Move? SetOff(Lane[] lanes)
    {
        if (!hasTrigger)
            return null;
        foreach (var bomb in hand.Kinds.Where(kind => IsBomb(kind) && hand.IsReady(kind)))
        {
            var reach = Level.Content.GetEntityDefinition(bomb)!.GetProperty(VanillaEntityProps.RANGE);
            var enemies = Level.FindEntities(enemy => IsEnemy(enemy) && IsOnLawn(enemy));
            var aims = from enemy in enemies
                       let hit = enemies.Where(other => (other.Position - enemy.Position).Magnitude < reach * SURELY).Sum(GetHealth)
                       where hit >= (Level.Energy >= SPARE ? WORTH_A_MINE : enemy.GetColumn() <= AT_HOME ? STURDY_ENEMY : WORTH_A_BOMB)
                       orderby hit descending
                       // Where they stand among machines, there is room behind them.
                       from beyond in new[] { 0, 1 }
                       from aside in new[] { 0, -1, 1 }
                       select hand.SetOff(bomb, enemy.GetLane() + aside, enemy.GetColumn() + beyond);
            if (aims.FirstOrDefault(static move => move is not null) is { } move)
                return move;
        }
        return null;
    }

    /// <summary>In the way of somebody whom it is worth.</summary>
    private Move? Trap(NamespaceID kind, Lane lane, int lead, float worth)
    {
        if (lane.Ground.Enemies == 0 || lane.Danger <= 0 || lane.FrontColumn >= Level.GetMaxColumnCount()
            || FindFirst(lane) is not { } first || GetHealth(first) < worth)
            return null;
        var column = lane.FrontColumn - lead;
        return column >= FIRST_SHOOTER_COLUMN ? hand.Plant(kind, lane.Index, column, column, swims: false) : null;
    }

    /// <summary>Whether he keeps his energy for something better: a bomb before a great wave, or what is worth more the sooner it stands.</summary>
    private bool IsSaving => !Level.IsConveyorMode() && hand.Kinds.Any(kind => hand.IsCharged(kind) && Find(kind)?.IsSavedFor == true && (IsBomb(kind)
        ? hasTrigger && IsGreatWaveNear && Level.Energy < GetCost(kind) + CHANGE
        : IsSettled && HasPlace(kind) && Level.Energy < GetCost(kind) && CountMachines(kind) < Find(kind)!.Enough));

    // What goes on top of a machine comes after it.
    private bool HasPlace(NamespaceID kind) => Level.Content.GetEntityDefinition(kind)?.GetUpgradeFromEntity() is not { } below || Level.EntityExists(below);

    private bool IsGreatWaveNear => Level.GetWavesPerFlag() is > 0 and var waves && (Level.CurrentWave + WAVES_AHEAD) % waves < WAVES_AHEAD;

    // First comes what pays for the rest.
    private bool IsSettled => !WantsProducers || Level.GetEntityCount(static entity => IsProducer(entity)) >= ENOUGH_PRODUCERS;

    private bool LacksStarshards => Level.GetStarshardCount() < Level.GetStarshardSlotCount();

    private bool IsHeld(Lane lane) => lane.Shooters > 0 && HasWall(lane);

    private bool IsOnLawn(Entity enemy) => enemy.GetColumn() < Level.GetMaxColumnCount();

    private int GetCost(NamespaceID kind) => Level.Content.GetEntityDefinition(kind)!.GetCost();

    private int CountQueue(Lane lane) => Level.GetEntityCount(enemy => IsEnemy(enemy) && enemy.GetLane() == lane.Index && IsOnLawn(enemy));

    private int CountMachines(NamespaceID kind) => Level.GetEntityCount(entity => entity.IsEntityOf(kind) && !entity.IsDead);

    private Entity? FindFirst(Lane lane) =>
        Level.FindEntities(enemy => IsEnemy(enemy) && enemy.GetLane() == lane.Index).MinBy(static enemy => enemy.Position.X);

    private Entity? FindMachine(NamespaceID kind, Lane lane) =>
        Level.FindFirstEntity(entity => entity.IsEntityOf(kind) && !entity.IsDead && entity.IsFriendlyEntity() && entity.GetLane() == lane.Index);

    private IEnumerable<Entity> FindMachines(NamespaceID kind, Lane lane) =>
        Level.FindEntities(entity => entity.IsEntityOf(kind) && !entity.IsDead && entity.IsFriendlyEntity() && entity.GetLane() == lane.Index);

    private static float GetHealth(Entity enemy) => enemy.Health + (enemy.GetMainArmor()?.Health ?? 0);
}
