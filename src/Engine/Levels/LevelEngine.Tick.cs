namespace Lumo.Engine.Levels;

public partial class LevelEngine
{
    private readonly ArrayBuffer<Entity> entityUpdateBuffer = new(2048);
    private long levelTime;

    /// <summary>
    /// One tick. Cells, entities and stage behaviours look after their own errors; any other error ends the tick where it is, and the
    /// level's time stands still.
    /// </summary>
    public void Update()
    {
        entityTrash.Clear();
        UpdateSeedPacks();
        UpdateComponents();
        UpdateDelayedEnergyEntities();
        UpdateGrids();
        UpdateEntities();
        collisionSystem.Update();
        buffs.Update();
        AreaDefinition.Update(this);
        StageDefinition.Update(this);
        Triggers.RunCallback(LevelCallbacks.POST_LEVEL_UPDATE, new LevelCallbackParams(this));
        levelTime++;
    }

    /// <summary>The ticks since the level began.</summary>
    public long GetLevelTime() => levelTime;

    /// <summary>For hosts that let time pass without a tick.</summary>
    public void AddLevelTime() => levelTime++;

    /// <summary>Whether this is one of the ticks that come at intervals.</summary>
    public bool IsTimeInterval(long interval, long offset = 0) => (interval == 0 ? levelTime : levelTime % interval) == offset;

    /// <summary>Rounded up.</summary>
    public int GetSecondTicks(float second) => (int)MathF.Ceiling(TPS * second);

    private void UpdateSeedPacks()
    {
        var rechargeSpeed = this.GetRechargeSpeed();
        UpdateClassicSeedPacks(rechargeSpeed);
        UpdateConveyorSeedPacks(rechargeSpeed);
    }

    // Over a copy: what is spawned now waits for the next tick, and what is removed now still gets this one.
    private void UpdateEntities()
    {
        entityUpdateBuffer.Clear();
        foreach (var entity in entities)
            entityUpdateBuffer.Add(entity);
        for (var i = 0; i < entityUpdateBuffer.Count; i++)
            entityUpdateBuffer[i].Update();
    }
}
