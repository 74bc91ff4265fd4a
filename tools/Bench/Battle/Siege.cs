namespace Lumo.Bench.Battle;

/// <summary>The stage: replaces what is gone, so that the crowd stays as large as it was.</summary>
internal sealed class Siege(Crowd crowd) : StageDefinition(BattleScene.NAMESPACE, "siege")
{
    public static readonly NamespaceID DEFENDER = new(BattleScene.NAMESPACE, "defender");
    public static readonly NamespaceID WALKER = new(BattleScene.NAMESPACE, "walker");
    public static readonly NamespaceID SHOT = new(BattleScene.NAMESPACE, "shot");
    public static readonly NamespaceID SPARK = new(BattleScene.NAMESPACE, "spark");

    public override void OnStart(LevelEngine level)
    {
        for (var i = 0; i < crowd.Defenders; i++)
            level.Spawn(DEFENDER, level.GetEntityGridPosition(i % Garden.COLUMNS, i / Garden.COLUMNS % Garden.LANES), null);
        for (var i = 0; i < crowd.Walkers; i++)
            Spawn(level, WALKER, Garden.MIDDLE, Garden.RIGHT, 0);
        for (var i = 0; i < crowd.Missiles; i++)
            Spawn(level, i % 3 == 0 ? SPARK : SHOT, Garden.LEFT, Garden.MIDDLE, 20);
    }

    public override void OnUpdate(LevelEngine level)
    {
        while (level.GetEntityCount(WALKER) < crowd.Walkers)
            Spawn(level, WALKER, Garden.RIGHT, Garden.RIGHT, 0);
        while (level.GetEntityCount(SHOT) + level.GetEntityCount(SPARK) < crowd.Missiles)
            Spawn(level, SHOT, Garden.LEFT, Garden.LEFT + Garden.CELL, 20);
    }

    private static void Spawn(LevelEngine level, NamespaceID id, float fromX, float toX, float height)
    {
        var rng = level.GetSpawnRNG();
        level.Spawn(id, new Vector3(rng.Next(fromX, toX), height, level.GetEntityLaneZ(rng.Next(Garden.LANES))), null);
    }
}
