namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The last enemy leaves a chest. It should have stayed closed.</summary>
public class LockedChestStageBehaviour(StageDefinition stageDef) : BossStageBehaviour(stageDef)
{
    private const float HOUSE_BORDER_X = 220;
    private const int STORM_FADE_TIME = 30;

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        SpawnOmen(level, wave, VanillaEffectID.soulStorm, level.GetLawnCenter() with { X = 0 });
    }

    protected override void FinalWaveUpdate(LevelEngine level)
    {
        if (level.HasNoAliveEnemy())
            StartAfterFinalWave(level);
        if (level.GetFirstAliveEnemy() is { } enemy)
            level.SetLastEnemyPosition(enemy.Position);
    }

    protected override void AfterFinalWaveUpdate(LevelEngine level)
    {
        base.AfterFinalWaveUpdate(level);
        foreach (var storm in level.FindEntities(VanillaEffectID.soulStorm))
        {
            if (storm.Timeout < 0)
                storm.Timeout = STORM_FADE_TIME;
        }

        if (level.EntityExists(IsAliveHostileBoss))
        {
            ExitLevelEnemiesClearedState(level);
            level.WaveState = VanillaLevelStates.STATE_BOSS_FIGHT;
            level.SetProgressBarToBoss(VanillaProgressBarID.lockedChest);
            return;
        }

        EnterLevelEnemiesClearedState(level);
        if (!level.EntityExists(VanillaPickupID.lockedChestPickup))
            LockedChestPickup.Produce(level, GetChestPosition(level), null);
    }

    protected override void BossFightWaveUpdate(LevelEngine level)
    {
        base.BossFightWaveUpdate(level);
        if (FightUpdate(level))
            return;
        level.WaveState = VanillaLevelStates.STATE_AFTER_BOSS;
        level.StopMusic();
        if (!level.IsFirstAdventure())
            SpawnClearPickup(level, level.FindFirstEntity(VanillaBossID.lockedChest));
    }

    protected override void AfterBossWaveUpdate(LevelEngine level)
    {
        base.AfterBossWaveUpdate(level);
        ClearEnemies(level);
        EnterLevelEnemiesClearedState(level);
        if (!level.IsFirstAdventure() || level.IsCleared)
            return;
        if (level.EntityExists(static entity => IsHostileBoss(entity) && !entity.IsDead))
        {
            // The chest has changed its mind.
            ExitLevelEnemiesClearedState(level);
            level.WaveState = VanillaLevelStates.STATE_BOSS_FIGHT;
        }
        else if (!level.EntityExists(IsHostileBoss) && !level.EntityExists(VanillaPickupID.lockedChestPickup))
        {
            DisableUIAndInput(level);
            level.Clear();
        }
    }

    private static Vector3 GetChestPosition(LevelEngine level)
    {
        var last = level.GetLastEnemyPosition();
        if (last.X > HOUSE_BORDER_X)
            return last;
        var x = level.GetEnemySpawnX();
        var z = level.GetEntityLaneZ((level.GetMaxLaneCount() + 1) / 2);
        return new Vector3(x, level.GetGroundY(x, z), z);
    }
}
