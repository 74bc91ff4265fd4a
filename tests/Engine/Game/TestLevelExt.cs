namespace Lumo.Engine.Tests.Game;

public static class TestLevelExt
{
    /// <summary>Spawns an entity of the test's on the ground of the first cell.</summary>
    public static Entity Spawn(this LevelEngine level, string name, Entity? spawner = null) =>
        level.Spawn(new NamespaceID("test", name), level.GetEntityGridPosition(0, 0), spawner)!;

    public static void Update(this LevelEngine level, int ticks)
    {
        for (var i = 0; i < ticks; i++)
            level.Update();
    }
}
