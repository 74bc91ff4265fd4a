/*
 * Plays the cry of a random enemy at intervals that shrink as the crowd grows. UpdateEnemyCry is
 * meant to run once per tick: it now and then recounts the enemies that have a cry, and compares
 * the timer with the resulting interval.
 */
namespace Lumo.Levels;

// The more enemies there are, the more often one of them is heard.
public sealed partial class LevelController
{
    public const int MinEnemyCryCount = 1;
    public const int MaxEnemyCryCount = 20;

    /// <summary>In ticks.</summary>
    public const int MinCryInterval = 60;
    public const int MaxCryInterval = 300;

    private const int COUNT_INTERVAL = 7;

    private readonly List<Entity> cryingEnemies = [];
    private FrameTimer cryTimer = new(MaxCryInterval);
    private int maxCryTime = MaxCryInterval;

    private void UpdateEnemyCry()
    {
        if (level.IsTimeInterval(COUNT_INTERVAL))
        {
            // One enemy or none gives 0 and so 300 ticks, 20 or more give 1 and so 60. With 10 it
            // is 9 / 19, which makes 186 ticks.
            var share = Math.Clamp((GetCrySoundEnemies().Count - MinEnemyCryCount) / (float)(MaxEnemyCryCount - MinEnemyCryCount), 0, 1);
            maxCryTime = (int)(MaxCryInterval - (MaxCryInterval - MinCryInterval) * share);
        }
        cryTimer.Run(1);
        // The timer's own length stays at 300; a shorter interval takes effect at once, even in
        // the middle of a wait.
        if (cryTimer.MaxFrame - cryTimer.Frame < maxCryTime)
            return;
        cryTimer.Reset();
        var enemies = GetCrySoundEnemies();
        if (enemies.Count == 0)
            return;
        var enemy = enemies[rng.Next(enemies.Count)];
        enemy.PlayCrySound(enemy.GetCrySound()!);
    }

    /// <summary>
    /// Hands out the one shared list, which the next call empties and fills again, so no caller may
    /// keep it.
    /// </summary>
    private List<Entity> GetCrySoundEnemies()
    {
        cryingEnemies.Clear();
        foreach (var enemy in level.EnumerateEntities(EntityTypes.ENEMY))
        {
            if (NamespaceID.IsValid(enemy.GetCrySound()))
                cryingEnemies.Add(enemy);
        }
        return cryingEnemies;
    }

    private void WriteToSerializable_Cry(SerializableLevelController seri) => (seri.maxCryTime, seri.cryTimer) = (maxCryTime, cryTimer);
    private void ReadFromSerializable_Cry(SerializableLevelController seri) => (maxCryTime, cryTimer) = (seri.maxCryTime, seri.cryTimer ?? cryTimer);
}
