namespace Lumo.Logic.Tests.Battles;

/// <summary>Lets waves bring the enemy of the same name.</summary>
public class TestSpawn : LogicSpawnDefinition
{
    public TestSpawn(string name, int points, int weight, int fromWave = 0) : base(GameSetup.NAMESPACE, name)
    {
        SetProperty(LogicSpawnProps.SPAWN_ENTITY, GetID());
        SetProperty(LogicSpawnProps.SPAWN_LEVEL, points);
        SetProperty(LogicSpawnProps.WEIGHT_BASE, weight);
        SetProperty(LogicSpawnProps.MIN_SPAWN_WAVE, fromWave);
        SetBehaviours(new SpawnInLevelBehaviour(), new SpawnPreviewBehaviour(), new SpawnEndlessBehaviour());
    }
}
