using Lumo.Vanilla.GameContent.Contraptions.Chapter5;

namespace Lumo.Playthrough;

// What he does with the cards of the later chapters.
public sealed partial class AlertGardener
{
    // So many before one machine are worth more than a shot at the first of them.
    private const int QUEUE = 3;
    private const int MOST_BARRELS = 3;
    private const int LANES_PER_BEACON = 2;
    private const int MOST_GRAVES = 2;
    private const int WAVES_AHEAD = 2;
    // What stays for an answer while he keeps the price of a bomb.
    private const float CHANGE = 50;
    // First he makes something of what stands there.
    private const float NOT_YET = 0.8f;
    private const float SPARE = 300;

    private Move? UseLateCard(NamespaceID kind, Use use, Lane lane) => use switch
    {
        Use.Gaze => lane.Shooters > 0 && lane.Enemies >= QUEUE && !lane.Machines.Contains(kind)
            ? hand.Plant(kind, lane.Index, LAST_SMALL_COLUMN, FIRST_SHOOTER_COLUMN) : null,
        Use.Grave => IsSettled && !lane.IsUrgent && lane.Shooters > 0 && !lane.Machines.Contains(kind)
            ? hand.Plant(kind, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null,
        Use.Bait => CountQueue(lane) >= QUEUE && lane.FrontColumn > FIRST_SHOOTER_COLUMN
            ? hand.Plant(kind, lane.Index, lane.FrontColumn - TRAP_LEAD, lane.FrontColumn - TRAP_LEAD, swims: false) : null,
        Use.Spring => lane.IsUrgent && lane.Ground.Enemies > 0 && lane.FrontColumn > FIRST_SHOOTER_COLUMN && lane.FrontColumn < Level.GetMaxColumnCount()
            ? hand.Plant(kind, lane.Index, lane.FrontColumn - TRAP_LEAD, FIRST_SHOOTER_COLUMN) : null,
        Use.Barrel => WantsProducers && IsSettled && Level.GetEntityCount(entity => entity.IsEntityOf(kind) && !entity.IsDead) < MOST_BARRELS
            ? hand.Plant(kind, lane.Index, 0, 0, swims: false) : null,
        Use.Beacon => IsSettled && lane.Index % LANES_PER_BEACON == 1 && !lane.IsUrgent && !lane.Machines.Contains(kind)
            ? hand.Plant(kind, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null,
        Use.Gust => lane.IsUrgent && lane.FrontColumn <= LAST_SHOOTER_COLUMN && lane.Enemies >= QUEUE && !lane.Machines.Contains(kind)
            ? hand.Plant(kind, lane.Index, FIRST_SHOOTER_COLUMN, 0) : null,
        Use.Sweep => lane.Ground.Enemies >= QUEUE && lane.Machines.Count <= CROWDED && Level.GetStarshardCount() < Level.GetStarshardSlotCount()
            ? hand.Plant(kind, lane.Index, 0, LAST_SMALL_COLUMN) : null,
        Use.Sky => lane.Sky.Enemies > 0 && !lane.Machines.Contains(kind) ? hand.Plant(kind, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null,
        _ => null,
    };

    // Some wait for the red button.
    private Move? PressButtons(Lane[] lanes)
    {
        foreach (var lane in lanes)
        {
            if (FindMachine(VanillaContraptionID.woodenFan, lane) is { } fan && fan.CanTrigger() && lane.Enemies > 0)
                return Move.Trigger(fan);
            if (FindMachine(VanillaContraptionID.transfenser, lane) is { } shooter && shooter.CanTrigger()
                && Transfenser.IsShooterMode(shooter) == CountQueue(lane) > QUEUE)
                return Move.Trigger(shooter);
        }
        return null;
    }

    /// <summary>Whether he keeps his energy for something better: a bomb before a great wave, or what is worth more the sooner it stands.</summary>
    private bool IsSaving => !Level.IsConveyorMode() && hand.Kinds.Any(kind => hand.IsCharged(kind) && Craft.Find(kind)?.Use switch
    {
        Use.Bomb => hasTrigger && IsGreatWaveNear && Level.Energy < GetCost(kind) + CHANGE,
        Use.Grave or Use.Beacon => IsSettled && Level.Energy < GetCost(kind) && Level.GetEntityCount(entity => entity.IsEntityOf(kind) && !entity.IsDead) < MOST_GRAVES,
        _ => false,
    });

    private bool IsGreatWaveNear => Level.GetWavesPerFlag() is > 0 and var waves && (Level.CurrentWave + WAVES_AHEAD) % waves < WAVES_AHEAD;

    private int GetCost(NamespaceID kind) => Level.Content.GetEntityDefinition(kind)!.GetCost();

    private int CountQueue(Lane lane) => Level.GetEntityCount(enemy => IsEnemy(enemy) && enemy.GetLane() == lane.Index && enemy.GetColumn() < Level.GetMaxColumnCount());

    private Entity? FindMachine(NamespaceID kind, Lane lane) =>
        Level.FindFirstEntity(entity => entity.IsEntityOf(kind) && !entity.IsDead && entity.IsFriendlyEntity() && entity.GetLane() == lane.Index);

    // Who has what goes on top of a machine wants the machine for what it becomes.
    private NamespaceID GetAim(NamespaceID kind) =>
        hand.Kinds.FirstOrDefault(other => Level.Content.GetEntityDefinition(other)?.GetUpgradeFromEntity() == kind && Experience.IsShooter(Level, other)) ?? kind;
}
