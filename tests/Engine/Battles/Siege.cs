/*
 * Drives the test battle from the level's clock: Setup prepares the card slots, then Update
 * conveys cards, spawns walkers and switches the rain on and off. What is random comes from the
 * level, so that battles with one seed can be compared.
 */
namespace Lumo.Engine.Tests.Battles;

/// <summary>Sends walkers without end, and cards against them. Every now and then it rains.</summary>
public class Siege(StageDefinition stage) : StageBehaviour(stage)
{
    /// <summary>
    /// The numbers are Count and MinCount.
    /// </summary>
    private static readonly IConveyorPoolEntry[] pool = [new PoolEntry("shooter", 4, 1), new PoolEntry("wall", 2, 0)];

    public override void Setup(LevelEngine level)
    {
        // The slots must exist before a card can go into slot 1.
        level.SetSeedSlotCount(3);
        level.InsertSeedPackAt(1, level.CreateSeedPack(new NamespaceID("test", "wall"))!);
        level.ResetAllRechargeProgress();
    }

    public override void Update(LevelEngine level)
    {
        if (level.IsTimeInterval(25))
            level.ConveyRandomSeedPack(pool);
        if (level.IsTimeInterval(35, 5))
            SpawnWalker(level);
        if (level.IsTimeInterval(160, 40))
            level.AddBuff<RainBuff>();
        // Within each period of 160 the rain starts at 40 and stops at 130, so it lasts 90 ticks.
        if (level.IsTimeInterval(160, 130))
            level.RemoveBuffs<RainBuff>();
    }

    private static void SpawnWalker(LevelEngine level)
    {
        level.CurrentWave++;
        var lane = level.GetRandomEnemySpawnLane();
        // The lane is drawn first, since it decides Z; X varies between 1000 and 1060, right of
        // the shooters.
        var position = new Vector3(1000 + level.GetSpawnRNG().Next(0f, 60f), 0, level.GetEntityLaneZ(lane));
        var param = new SpawnParams();
        param.SetProperty(EngineEntityProps.FACTION, level.Option.RightFaction);
        var walker = level.Spawn(new NamespaceID("test", "walker"), position, null, param)!;
        level.AddSpawnedEnemyID(walker.Definition.GetID());
    }

    private sealed class PoolEntry(string name, int count, int minCount) : IConveyorPoolEntry
    {
        public NamespaceID ID { get; } = new("test", name);
        public int Count => count;
        public int MinCount => minCount;
    }
}
