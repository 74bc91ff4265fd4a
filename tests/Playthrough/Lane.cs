namespace Lumo.Playthrough;

/// <summary>How a lane stands, as a player sees it at a glance.</summary>
public sealed class Lane
{
    // Higher up, ordinary shots pass below.
    private const float HEAD_HEIGHT = 50;

    private readonly float homeX;

    /// <param name="judge">What he makes of a contraption against an enemy, or against any when there is none: a dispenser counts 1.</param>
    public Lane(LevelEngine level, int index, float homeX, Func<NamespaceID, NamespaceID?, bool, float> judge)
    {
        this.homeX = homeX;
        Index = index;
        FrontColumn = level.GetMaxColumnCount();
        Holes = Enumerable.Range(0, FrontColumn).Count(column => level.GetGrid(column, index)?.IsCloud() == true);
        var machines = new List<NamespaceID>();
        foreach (var entity in level.EnumerateEntities())
        {
            if (entity.GetLane() != index || entity.IsDead)
                continue;
            // What grew on its place shoots for several.
            if (entity.Type == EntityTypes.PLANT && entity.IsFriendlyEntity())
                machines.AddRange(Enumerable.Repeat(entity.GetDefinitionID(), 1 + Drivenser.GetUpgradeLevel(entity)));
            else if (entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS && entity.IsHostileEntity())
                Count(entity);
        }
        Machines = machines;
        Ground.Judge(machines, isHigh: false, judge);
        Sky.Judge(machines, isHigh: true, judge);
        Shooters = machines.Count(machine => Experience.IsShooter(level, machine));
        if (Enemies > 0)
            FrontColumn = Math.Clamp(level.GetColumn(MathF.Min(Ground.FrontX, Sky.FrontX)), 0, FrontColumn);
    }

    public int Index { get; }
    public int Ghosts { get; private set; }

    /// <summary>The kinds of all contraptions that stand here.</summary>
    public IReadOnlyList<NamespaceID> Machines { get; }

    /// <summary>Cells where nothing can stand.</summary>
    public int Holes { get; }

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

    private void Count(Entity enemy)
    {
        (enemy.GetRelativeY() > HEAD_HEIGHT ? Sky : Ground).Count(enemy);
        if (enemy.IsEntityOf(VanillaEnemyID.ghost))
            Ghosts++;
    }
}
