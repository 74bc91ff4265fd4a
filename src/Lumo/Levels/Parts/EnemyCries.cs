namespace Lumo.Levels.Parts;

/// <summary>Lets enemies be heard: the more there are, the more often one of them cries. Those who eat are always heard.</summary>
public sealed class EnemyCries : LevelControllerPart
{
    public const int MinEnemyCryCount = 1;
    public const int MaxEnemyCryCount = 20;

    /// <summary>In ticks.</summary>
    public const int MinCryInterval = 60;
    public const int MaxCryInterval = 300;

    private const int COUNT_INTERVAL = 7;
    private const int BITE_INTERVAL = 15;

    private static readonly NamespaceID chew = new(Global.BuiltinNamespace, "chew");

    private readonly List<Entity> cryingEnemies = [];
    private readonly List<Entity> eatingEnemies = [];
    private FrameTimer cryTimer = new(MaxCryInterval);
    private int maxCryTime = MaxCryInterval;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += WriteToSerializable_Cry;
        controller.OnLoad += ReadFromSerializable_Cry;
    }

    public override void UpdateLogic() => UpdateCries(Level, Controller.RNG);

    /// <summary>One tick of the battle, whoever shows it.</summary>
    public void UpdateCries(LevelEngine level, RandomGenerator rng)
    {
        UpdateEnemyCry(level, rng);
        UpdateEnemyBites(level);
    }

    private void UpdateEnemyCry(LevelEngine level, RandomGenerator rng)
    {
        if (level.IsTimeInterval(COUNT_INTERVAL))
        {
            var share = Math.Clamp((GetCrySoundEnemies(level).Count - MinEnemyCryCount) / (float)(MaxEnemyCryCount - MinEnemyCryCount), 0, 1);
            maxCryTime = (int)(MaxCryInterval - (MaxCryInterval - MinCryInterval) * share);
        }
        cryTimer.Run(1);
        if (cryTimer.MaxFrame - cryTimer.Frame < maxCryTime)
            return;
        cryTimer.Reset();
        var enemies = GetCrySoundEnemies(level);
        if (enemies.Count == 0)
            return;
        var enemy = enemies[rng.Next(enemies.Count)];
        enemy.PlayCrySound(enemy.GetCrySound()!);
    }

    // Bites do their damage in silence; where several eat, they are heard in turns.
    private void UpdateEnemyBites(LevelEngine level)
    {
        if (!level.IsTimeInterval(BITE_INTERVAL))
            return;
        eatingEnemies.Clear();
        foreach (var enemy in level.EnumerateEntities(EntityTypes.ENEMY))
        {
            if (enemy.State == LogicEnemyStates.MELEE_ATTACK && !enemy.IsDead)
                eatingEnemies.Add(enemy);
        }
        if (eatingEnemies.Count > 0)
            eatingEnemies[(int)(level.GetLevelTime() / BITE_INTERVAL % eatingEnemies.Count)].PlaySound(chew);
    }

    private List<Entity> GetCrySoundEnemies(LevelEngine level)
    {
        cryingEnemies.Clear();
        foreach (var enemy in level.EnumerateEntities(EntityTypes.ENEMY))
        {
            if (NamespaceID.IsValid(enemy.GetCrySound()))
                cryingEnemies.Add(enemy);
        }
        return cryingEnemies;
    }

    private void WriteToSerializable_Cry(SerializableLevelController seri) => (seri.maxCryTime, seri.cryTimer) = (maxCryTime, cryTimer.Clone());
    private void ReadFromSerializable_Cry(SerializableLevelController seri) => (maxCryTime, cryTimer) = (seri.maxCryTime, seri.cryTimer ?? cryTimer);
}
