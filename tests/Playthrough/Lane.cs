namespace Lumo.Playthrough;

/// <summary>How a lane stands, as a player sees it at a glance.</summary>
public sealed class Lane
{
    // What a dispenser's shots take from an enemy while it walks one unit, and how much more than enough feels safe.
    private const float DAMAGE_PER_DISTANCE = 1.1f;
    private const float SAFETY = 1.4f;
    // Nobody plants in the very last moment.
    private const float MARGIN = 60;

    private readonly float way;

    public Lane(LevelEngine level, int index, float homeX)
    {
        Index = index;
        FrontX = float.MaxValue;
        FrontColumn = level.GetMaxColumnCount();
        foreach (var entity in level.EnumerateEntities())
        {
            if (entity.GetLane() == index && !entity.IsDead)
                Count(entity);
        }
        if (Enemies > 0)
            FrontColumn = Math.Clamp(level.GetColumn(FrontX), 0, FrontColumn);
        way = MathF.Max(0, FrontX - homeX);
    }

    public int Index { get; }
    public int Enemies { get; private set; }
    public int Ghosts { get; private set; }
    public float Health { get; private set; }
    public float FrontX { get; private set; }
    public int FrontColumn { get; private set; }

    /// <summary>Shooters, where one that is weak and reaches only a few cells counts for little.</summary>
    public float Shooters { get; private set; }

    /// <summary>The health that would get through.</summary>
    public float Danger => Health * SAFETY - Shooters * way * DAMAGE_PER_DISTANCE;

    /// <summary>Whether one more shooter would come too late if it came any later.</summary>
    public bool IsUrgent => Danger > 0 && Health * SAFETY > (Shooters + 1) * MathF.Max(0, way - MARGIN) * DAMAGE_PER_DISTANCE;

    private void Count(Entity entity)
    {
        if (entity.Type == EntityTypes.PLANT && entity.IsFriendlyEntity())
        {
            var id = entity.GetDefinitionID();
            Shooters += Gardener.Shooters.Contains(id) ? 1 : id == Gardener.SmallShooter ? 0.25f : 0;
        }
        if (entity.Type != EntityTypes.ENEMY || !entity.IsHostileEntity())
            return;
        Enemies++;
        if (entity.IsEntityOf(VanillaEnemyID.ghost))
            Ghosts++;
        Health += entity.Health + (entity.GetMainArmor()?.Health ?? 0);
        FrontX = MathF.Min(FrontX, entity.Position.X);
    }
}
