namespace Lumo.Vanilla.Levels;

// Carts, the end of the game, the end of the last wave.
public static partial class VanillaLevelExt
{
    private const float CART_X_INTERVAL = 20;
    private const int TIP_PRIORITY = 100;
    private const int TIP_TIME = 210;

    /// <summary>Gives each lane without a waiting cart a new one.</summary>
    public static void RefreshCarts(this LevelEngine level)
    {
        if (level.GetCartReference() is { } cartID)
            level.SpawnCarts(cartID, LevelPositions.CART_START_X, CART_X_INTERVAL);
    }

    public static void SpawnCarts(this LevelEngine level, NamespaceID cartID, float x, float xInterval)
    {
        var carts = level.GetEntities(EntityTypes.CART);
        for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
        {
            if (!Array.Exists(carts, cart => cart.GetLane() == lane && cart.State == VanillaCartStates.IDLE))
                level.Spawn(cartID, new Vector3(x - lane * xInterval, 0, level.GetEntityLaneZ(lane)), null);
        }
    }

    public static void CheckGameOver(this LevelEngine level, string? advice = null)
    {
        if (level.IsCleared || level.IsGodMode())
            return;
        if (level.FindFirstEntity(static entity => entity.Position.X < LevelPositions.GetBorderX(false) && entity.CanEntityEnterHouse()) is { } killer)
            level.GameOver(GameOverTypes.ENEMY, killer, advice);
    }

    /// <summary>One line for who plays a stage with rules of its own, as it starts.</summary>
    public static void ShowTip(this LevelEngine level, string text, int time = TIP_TIME) =>
        level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, text, TIP_PRIORITY, time);

    /// <summary>After the last wave: once nobody is left, the reward drops where the last enemy was.</summary>
    public static void CheckClearUpdate(this LevelEngine level)
    {
        if (level.GetFirstAliveEnemy() is { } enemy)
        {
            level.SetLastEnemyPosition(enemy.Position);
            return;
        }

        if (!level.HasNoAliveEnemy() || level.IsAllEnemiesCleared())
            return;
        // Before a boss comes, its stage has counted the last wave already.
        if (level.WaveState != VanillaLevelStates.STATE_AFTER_BOSS)
            level.PostWaveFinished(level.CurrentWave);
        level.SetNoEnergy(true);
        level.SetAllEnemiesCleared(true);
        ClearPickup.Produce(level, level.GetClearPickupPosition(), null);
    }

    private static Vector3 GetClearPickupPosition(this LevelEngine level)
    {
        var position = level.GetLastEnemyPosition();
        if (position.X > LevelPositions.GetBorderX(false))
            return position;
        var x = level.GetEnemySpawnX();
        var middleLane = Math.Min((int)MathF.Ceiling(level.GetMaxLaneCount() * 0.5f), level.GetMaxLaneCount() - 1);
        var z = level.GetEntityLaneZ(middleLane);
        return new Vector3(x, level.GetGroundY(x, z), z);
    }

    public static bool IsDuringHugeWave(this LevelEngine level) =>
        level.WaveState == VanillaLevelStates.STATE_HUGE_WAVE_APPROACHING
        || (level.IsHugeWave(level.CurrentWave)
            && level.WaveState is VanillaLevelStates.STATE_STARTED or VanillaLevelStates.STATE_FINAL_WAVE);

    public static Entity? SpawnFlagZombie(this LevelEngine level, int? lane = null)
    {
        var x = level.GetEnemySpawnX();
        var z = level.GetEntityLaneZ(lane ?? level.GetRandomEnemySpawnLane());
        return level.Spawn(VanillaEnemyID.flagZombie, new Vector3(x, level.GetGroundY(x, z), z), null);
    }

    public static T? GetStageBehaviour<T>(this LevelEngine? level) where T : StageBehaviour => level?.StageDefinition?.GetBehaviour<T>();
}
