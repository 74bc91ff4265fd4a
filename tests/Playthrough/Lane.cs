using Lumo.Vanilla.GameContent.Contraptions.Chapter6;

namespace Lumo.Playthrough;

/// <summary>How a lane stands, as a player sees it at a glance.</summary>
public sealed class Lane
{
    // Higher up, ordinary shots pass below.
    private const float HEAD_HEIGHT = 50;
    private const int NOWHERE = -1;

    private readonly float homeX;

    /// <param name="judge">What he makes of a contraption against an enemy, or against any when there is none: a dispenser counts 1.</param>
    public Lane(LevelEngine level, int index, float homeX, Func<NamespaceID, NamespaceID?, bool, float> judge)
    {
        this.homeX = homeX;
        Index = index;
        FrontColumn = level.GetMaxColumnCount();
        Holes = Enumerable.Range(0, FrontColumn).Count(column => level.GetGrid(column, index)?.IsCloud() == true);
        var machines = new List<NamespaceID>();
        var helpers = new List<NamespaceID>();
        var pads = level.FindEntities(static entity => entity.IsEntityOf(VanillaContraptionID.forcePad) && !entity.IsDead);
        LeadsAway = pads.Any(pad => pad.GetLane() == index && GetLaneBehind(pad) != index);
        foreach (var entity in level.EnumerateEntities())
        {
            if (entity.IsDead)
                continue;
            if (entity.Type == EntityTypes.PLANT && entity.IsFriendlyEntity())
            {
                // What grew on its place shoots for several.
                if (entity.GetLane() == index)
                    machines.AddRange(Enumerable.Repeat(entity.GetDefinitionID(), 1 + Drivenser.GetUpgradeLevel(entity)));
                // It shoots into three lanes.
                else if (entity.IsEntityOf(VanillaContraptionID.triplenser) && Math.Abs(entity.GetLane() - index) == 1)
                    helpers.Add(VanillaContraptionID.dispenser);
            }
            else if (entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS && entity.IsHostileEntity() && FindGoal(entity, pads) == index)
            {
                Count(entity);
            }
        }
        Machines = machines;
        helpers.AddRange(machines);
        Ground.Judge(helpers, isHigh: false, judge);
        Sky.Judge(helpers, isHigh: true, judge);
        Shooters = helpers.Count(machine => Experience.IsShooter(level, machine));
        if (Enemies > 0)
            FrontColumn = Math.Clamp(level.GetColumn(MathF.Min(Ground.FrontX, Sky.FrontX)), 0, FrontColumn);
    }

    public int Index { get; }
    public int Ghosts { get; private set; }

    /// <summary>The kinds of all contraptions that stand here.</summary>
    public IReadOnlyList<NamespaceID> Machines { get; }

    /// <summary>Whether a force pad sends away those who walk here.</summary>
    public bool LeadsAway { get; }

    /// <summary>Cells where nothing can stand.</summary>
    public int Holes { get; }

    /// <summary>Those who came in behind the machines, and walk away from the house.</summary>
    public int Behind { get; private set; }

    public int FrontColumn { get; private set; }
    public int Shooters { get; }
    public Threat Ground { get; } = new();
    public Threat Sky { get; } = new();

    public int Enemies => Ground.Enemies + Sky.Enemies;
    public float Danger => MathF.Max(Ground.GetDanger(homeX), Sky.GetDanger(homeX));
    public bool IsUrgent => Ground.IsUrgent(homeX) || Sky.IsUrgent(homeX);

    /// <summary>Whether those who fly are the greater worry. Who has seen some knows that there will be more.</summary>
    public bool LooksUp(bool expectsFliers) =>
        Sky.Enemies > 0 ? Sky.GetDanger(homeX) > Ground.GetDanger(homeX) : expectsFliers && Sky.Power < 1 && Ground.Power >= 1;

    // Whoever has a pad before him will be somewhere else.
    private static int FindGoal(Entity enemy, Entity[] pads) =>
        pads.FirstOrDefault(pad => pad.GetLane() == enemy.GetLane() && pad.Position.X < enemy.Position.X
            && !enemy.Definition.IsFlyingEnemy() && !enemy.IgnoreForcePad()) is { } pad
            ? GetLaneBehind(pad) : enemy.GetLane();

    // Who came without a boat falls where there is no ground.
    private static int GetLaneBehind(Entity pad)
    {
        var lane = pad.GetLane() + ForcePad.GetPadDirection(pad) switch
        {
            ForcePad.DIRECTION_DOWN => 1,
            ForcePad.DIRECTION_UP => -1,
            _ => 0,
        };
        return pad.Level.GetGrid(pad.GetColumn(), lane)?.IsCloud() == true && !pad.Level.IsAirLane(pad.GetLane()) ? NOWHERE : lane;
    }

    private void Count(Entity enemy)
    {
        if (!enemy.IsFacingLeft())
        {
            Behind++;
            return;
        }
        (enemy.GetRelativeY() > HEAD_HEIGHT ? Sky : Ground).Count(enemy);
        if (enemy.IsEntityOf(VanillaEnemyID.ghost))
            Ghosts++;
    }
}
