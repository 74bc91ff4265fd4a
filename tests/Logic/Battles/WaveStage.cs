namespace Lumo.Logic.Tests.Battles;

/// <summary>A wave each second, with a huge one at the end of each flag, until the last has come.</summary>
public class WaveStage : SmallStage
{
    public WaveStage(int flags, params SpawnDefinition[] pool) : base("waves")
    {
        SetProperty(EngineStageProps.TOTAL_FLAGS, flags);
        SetProperty(EngineStageProps.WAVES_PER_FLAG, 5);
        SetProperty(LogicStageProps.ENEMY_POOL, [.. pool.Select(spawn => spawn.GetID())]);
        this.SetSpawnPointPower(1);
        this.SetSpawnPointMultiplier(1);
    }

    public override void OnUpdate(LevelEngine level)
    {
        if (level.IsTimeInterval(30) && !level.IsFinalWave(level.CurrentWave))
            level.NextWave();
    }
}
