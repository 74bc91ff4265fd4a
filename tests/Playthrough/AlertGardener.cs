namespace Lumo.Playthrough;

/// <summary>
/// Weighs each machine against those who really come, and knows what the others are good for: a lamp for ghosts, a trap for giants, spikes
/// before a wall. Buys no more energy than the night can use.
/// </summary>
public sealed partial class AlertGardener(StageGame game) : Gardener(game)
{
    // What a shot does to somebody who cannot be seen.
    private const float IN_THE_DARK = 0.1f;
    // First he makes something of what stands there.
    private const float NOT_YET = 0.8f;

    private readonly NamespaceID[] expected = [.. Experience.FindEnemies(game.Level)];

    // A furnace pays for itself sooner. Sensors come between, for what is left.
    protected override IEnumerable<NamespaceID> Producers => base.Producers.Reverse();

    protected override Move? Answer(Lane[] lanes)
    {
        Lane[] kept = [.. lanes.Where(static lane => !lane.LeadsAway)];
        if ((LayOut(lanes) ?? UseCards(lanes) ?? SetOff(lanes) ?? PlantSmallShooter(kept)) is { } move)
            return move;
        foreach (var lane in lanes.Where(static lane => lane.IsUrgent))
        {
            if (Defend(lane) is { } defence)
                return defence;
            // He saves for those whom nobody stops. A wall gives him time.
            if (lane.Shooters == 0 && !HasPlenty && !lane.Machines.Any(IsWall))
                return null;
        }
        if ((BuildReactor() ?? Produce(lanes)) is { } producer)
            return producer;
        return (WantsProducers && !HasPlenty) || IsSaving ? null
            : lanes.Where(static lane => lane.Danger > 0).Select(Defend).FirstOrDefault(static made => made is not null)
                ?? Strengthen(kept) ?? Improve(kept) ?? ClearBelt(lanes);
    }

    // Whoever stands at a wall is shot at for as long as it holds.
    protected override Move? Defend(Lane lane) =>
        (lane.Shooters > 0 && lane.Ground.Enemies > 0 && !HasWall(lane) && lane.FrontColumn > LAST_SHOOTER_COLUMN
            ? PlantWall(lane, Math.Min(WALL_COLUMN + lane.Holes, lane.FrontColumn - 1), LAST_SHOOTER_COLUMN) : null) ?? base.Defend(lane);

    protected override float Judge(NamespaceID contraption, NamespaceID? enemy, bool isHigh)
    {
        // In each lane it does what a dispenser does.
        if (contraption == VanillaContraptionID.triplenser)
            return Judge(VanillaContraptionID.dispenser, enemy, isHigh);
        if (GetFuelPower(contraption) is { } power)
            return power;
        return enemy is null ? GetPower(contraption, isHigh)
            : Experience.GetPower(Level, contraption, enemy, isHigh) * (enemy == VanillaEnemyID.ghost && !HasLamp ? IN_THE_DARK : 1);
    }

    // What adds most to those who stand there already, against those who come.
    protected override IEnumerable<NamespaceID> GetShooters(Lane lane)
    {
        var archers = LooksUp(lane) ? GetShooters(lane, lane.Sky) : [];
        // Who has nothing against those who fly still minds the others.
        return archers.Length > 0 ? archers : GetShooters(lane, lane.Ground);
    }

    private NamespaceID[] GetShooters(Lane lane, Threat threat) =>
        [.. hand.Kinds.Select(kind => (Kind: kind, Gain: GetGain(lane, threat, kind))).Where(static choice => choice.Gain > LEAST_GAIN)
            .OrderByDescending(static choice => choice.Gain).ThenBy(choice => GetCost(choice.Kind)).Select(static choice => choice.Kind)];

    private bool HasLamp => hand.Kinds.Contains(VanillaContraptionID.glowstone);

    private float GetGain(Lane lane, Threat threat, NamespaceID kind)
    {
        if (Find(kind) is { Shoots: false } || (Find(kind) is { IsForLater: true } && !IsSettled))
            return 0;
        var isHigh = threat == lane.Sky;
        var aim = GetAim(kind);
        var gain = Threat.GetPower([.. lane.Machines, aim], threat.Kinds, isHigh, Judge) - Threat.GetPower(lane.Machines, threat.Kinds, isHigh, Judge);
        return gain * (aim == kind ? 1 : NOT_YET);
    }

    // Who has what goes on top of a machine wants the machine for what it becomes.
    private NamespaceID GetAim(NamespaceID kind) =>
        hand.Kinds.FirstOrDefault(other => Level.Content.GetEntityDefinition(other)?.GetUpgradeFromEntity() == kind && Experience.IsShooter(Level, other))
            ?? kind;
}
