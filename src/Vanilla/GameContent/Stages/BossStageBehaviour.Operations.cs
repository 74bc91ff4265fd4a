namespace Lumo.Vanilla.GameContent.Stages;

public abstract partial class BossStageBehaviour
{
    protected const int CHAPTER_HALF_WAVE = 10;

    private const int FIGHT_WAVE_TIME = 200;

    public void RunBossWave(LevelEngine level) => level.GetStageBehaviour<WaveStageBehaviour>()?.RunBossWave(level);

    public void ClearEnemies(LevelEngine level)
    {
        foreach (var enemy in level.FindEntities(static entity => entity.Type == EntityTypes.ENEMY && !entity.IsDead && entity.IsHostileEntity()))
            enemy.Die(new DamageEffectList(VanillaDamageEffects.NO_REVIVAL), (Entity?)null);
    }

    public void EnterLevelEnemiesClearedState(LevelEngine level)
    {
        if (!level.HasBuff<LevelEnemiesClearedBuff>())
            level.AddBuff<LevelEnemiesClearedBuff>();
    }

    public void ExitLevelEnemiesClearedState(LevelEngine level) => level.RemoveBuffs<LevelEnemiesClearedBuff>();

    public Vector3 GetClearPickupPosition(LevelEngine level, Entity? target)
    {
        if (target is not null)
            return target.Position;
        var (x, z) = (level.GetLawnCenterX(), level.GetLawnCenterZ());
        return new Vector3(x, level.GetGroundY(x, z), z);
    }

    public Entity? SpawnClearPickup(LevelEngine level, Entity? target) => ClearPickup.Produce(level, GetClearPickupPosition(level, target), null);

    public void DisableUIAndInput(LevelEngine level)
    {
        level.ResetHeldItem();
        level.SetUIAndInputDisabled(true);
    }

    public static bool IsHostileBoss(Entity entity) => entity.Type == EntityTypes.BOSS && entity.IsHostileEntity();
    public static bool IsAliveHostileBoss(Entity entity) => IsHostileBoss(entity) && entity.ExistsAndAlive();

    /// <summary>Over the chapter's second half, but not in its last wave, hangs the sign of what comes.</summary>
    protected static void SpawnOmen(LevelEngine level, int wave, NamespaceID effectID, Vector3 position)
    {
        if (wave > CHAPTER_HALF_WAVE && wave < level.GetTotalWaveCount() && !level.EntityExists(effectID))
            level.Spawn(effectID, position, null);
    }

    /// <summary>The first wave of a fight comes soon.</summary>
    protected static void ResetFightWaveTimer(LevelEngine level)
    {
        if (level.HasBehaviour<WaveStageBehaviour>())
            WaveStageBehaviour.GetWaveTimer(level)?.ResetTime(FIGHT_WAVE_TIME);
    }
}
