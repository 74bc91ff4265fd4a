/*
 * Gathers figures about a running level and turns them into an Outcome. Events report lost
 * contraptions and the killer, while Look samples the rest and must run once per tick, because
 * several figures are tick counts that Tell divides by the level's ticks per second. Create it
 * before the first tick, or earlier losses are missed.
 */
namespace Lumo.Playthrough;

/// <summary>Watches a stage and notes how hard its enemies press.</summary>
public sealed class Witness
{
    private const float SPARE_ENERGY = 300;

    private readonly LevelEngine level;
    /// <summary>
    /// IDs in a set, so a cart that stays triggered over many ticks counts once.
    /// </summary>
    private readonly HashSet<long> carts = [];
    /// <summary>
    /// Ticks by kind of boss, added per entity: two of a kind on the lawn for 10 ticks make 20.
    /// </summary>
    private readonly OrderedDictionary<NamespaceID, int> bosses = [];
    private int losses;
    private int lastLosses;
    private int crowd;
    private int spareTicks;
    /// <summary>
    /// Stays null until a boss that counts is seen; Tell then subtracts fightEnd from itself and
    /// gets 0.
    /// </summary>
    private long? fightStart;
    private long fightEnd;
    private float distance;
    private NamespaceID? winner;

    public Witness(LevelEngine level)
    {
        this.level = level;
        distance = level.GetMaxColumnCount();
        level.OnEntityRemove += NoteLoss;
        level.OnGameOver += (_, killer, _) => winner = killer?.GetDefinitionID();
    }

    /// <summary>
    /// A level without waves has no last one; without the first test, 0 &gt;= 0 would make it so.
    /// </summary>
    private bool IsLastWave => level.GetTotalWaveCount() > 0 && level.CurrentWave >= level.GetTotalWaveCount();

    /// <summary>To be called after each tick.</summary>
    public void Look()
    {
        if (level.Energy >= SPARE_ENERGY && !level.IsConveyorMode())
            spareTicks++;
        var enemies = 0;
        foreach (var entity in level.EnumerateEntities())
        {
            if (entity.Type == EntityTypes.CART && entity.IsCartTriggered())
                carts.Add(entity.ID);
            if (!IsEnemy(entity))
                continue;
            enemies++;
            if (entity.Type == EntityTypes.BOSS && !entity.DontCountBossHP())
            {
                fightEnd = level.GetLevelTime();
                fightStart ??= fightEnd;
                bosses[entity.GetDefinitionID()] = bosses.GetValueOrDefault(entity.GetDefinitionID()) + 1;
            }
            // Measured in cells from the left edge of the grid. It can fall below 0 behind that
            // edge, which Tell raises to 0.
            if (IsLastWave)
                distance = MathF.Min(distance, (entity.Position.X - level.GetGridLeftX()) / level.GetGridWidth());
        }
        crowd = Math.Max(crowd, enemies);
    }

    public Outcome Tell(bool won, bool lost) => new(won, lost)
    {
        Seconds = level.GetLevelTime() / (float)level.TPS,
        Waves = level.CurrentWave,
        Carts = carts.Count,
        Losses = losses,
        LastLosses = lastLosses,
        LastDistance = MathF.Max(0, distance),
        Crowd = crowd,
        SpareSeconds = spareTicks / (float)level.TPS,
        FightSeconds = (fightEnd - (fightStart ?? fightEnd)) / (float)level.TPS,
        Bosses = [.. bosses.Select(boss => (boss.Key, boss.Value / (float)level.TPS))],
        Winner = won ? null : winner ?? level.FindFirstEntity(static entity => IsEnemy(entity))?.GetDefinitionID(),
    };

    /// <summary>
    /// The "or" belongs to the type pattern, so a boss and a common enemy alike must be alive and
    /// hostile.
    /// </summary>
    private static bool IsEnemy(Entity entity) => entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS && !entity.IsDead && entity.IsHostileEntity();

    private void NoteLoss(Entity entity)
    {
        // Mines and the like go without being worn down.
        if (entity.Type != EntityTypes.PLANT || !entity.IsDead || entity.Health > 0)
            return;
        losses++;
        if (IsLastWave)
            lastLosses++;
    }
}
