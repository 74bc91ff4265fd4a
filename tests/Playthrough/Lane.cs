namespace Lumo.Playthrough;

/// <summary>How a lane stands, as a player sees it at a glance.</summary>
public sealed class Lane
{
    // Higher up, ordinary shots pass below.
    private const float HEAD_HEIGHT = 50;

    private readonly float homeX;

    public Lane(LevelEngine level, int index, float homeX)
    {
        this.homeX = homeX;
        Index = index;
        FrontColumn = level.GetMaxColumnCount();
        Holes = Enumerable.Range(0, FrontColumn).Count(column => level.GetGrid(column, index)?.IsCloud() == true);
        foreach (var entity in level.EnumerateEntities())
        {
            if (entity.GetLane() == index && !entity.IsDead)
                Count(entity);
        }
        if (Enemies > 0)
            FrontColumn = Math.Clamp(level.GetColumn(MathF.Min(Ground.FrontX, Sky.FrontX)), 0, FrontColumn);
    }

    public int Index { get; }
    public int Ghosts { get; private set; }

    /// <summary>Cells where nothing can stand.</summary>
    public int Holes { get; }

    public int FrontColumn { get; private set; }
    public int Shooters { get; private set; }
    public Threat Ground { get; } = new();
    public Threat Sky { get; } = new();

    public int Enemies => Ground.Enemies + Sky.Enemies;
    public float Danger => MathF.Max(Ground.GetDanger(homeX), Sky.GetDanger(homeX));
    public bool IsUrgent => Ground.IsUrgent(homeX) || Sky.IsUrgent(homeX);

    /// <summary>Whether those who fly are the greater worry. Who has seen some knows that there will be more.</summary>
    public bool LooksUp(bool expectsFliers) =>
        Sky.Enemies > 0 ? Sky.GetDanger(homeX) > Ground.GetDanger(homeX) : expectsFliers && Sky.Power < 1 && Ground.Power >= 1;

    private void Count(Entity entity)
    {
        if (entity.Type == EntityTypes.PLANT && entity.IsFriendlyEntity())
        {
            var (level, id) = (entity.Level, entity.GetDefinitionID());
            Ground.Power += Experience.GetPower(level, id, isHigh: false);
            Sky.Power += Experience.GetPower(level, id, isHigh: true);
            if (Experience.IsShooter(level, id))
                Shooters++;
        }
        if (entity.Type is not (EntityTypes.ENEMY or EntityTypes.BOSS) || !entity.IsHostileEntity())
            return;
        (entity.GetRelativeY() > HEAD_HEIGHT ? Sky : Ground).Count(entity);
        if (entity.IsEntityOf(VanillaEnemyID.ghost))
            Ghosts++;
    }
}
