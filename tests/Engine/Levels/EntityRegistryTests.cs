namespace Lumo.Engine.Tests.Levels;

public class EntityRegistryTests
{
    private static readonly PropertyKey<float> markKey = EngineEntityProps.GRAVITY;

    private readonly TestBehaviour behaviour = new("anything");
    private readonly TestEntity walker;
    private readonly TestEntity flower = new("flower", EntityTypes.PLANT);
    private readonly LevelEngine level;

    public EntityRegistryTests()
    {
        walker = new TestEntity("walker", EntityTypes.ENEMY, behaviour);
        level = new TestGame(walker, flower).CreateLevel();
    }

    [Fact]
    public void A_spawn_can_be_found_before_it_is_initialised_and_is_enabled_last()
    {
        var steps = new List<string>();
        string State(Entity entity) =>
            $"found {level.EntityExists(entity.ID)}, health {entity.Health}, mark {entity.GetProperty(markKey)}, "
            + $"counted {level.HasLevelObjectReference(entity)}";
        behaviour.InitAction = entity => steps.Add($"init: {State(entity)}");
        level.OnEntitySpawn += entity => steps.Add($"spawn: {State(entity)}");
        level.PostEntityEnabled += entity => steps.Add($"enabled: {State(entity)}");
        var param = new SpawnParams { EntityParent = level.Spawn(flower, default, null) };
        steps.Clear();
        param.SetProperty(markKey, 3);
        param.OnApply += entity => steps.Add($"apply: {State(entity)}");

        var spawned = level.Spawn(walker, new Vector3(1, 2, 3), null, param);

        Assert.Equal(
            [
                "apply: found False, health 0, mark 3, counted False", "spawn: found True, health 0, mark 3, counted False",
                "init: found True, health 100, mark 3, counted False", "enabled: found True, health 100, mark 3, counted True",
            ],
            steps);
        Assert.Equal((2, new Vector3(1, 2, 3), param.EntityParent), (spawned.ID, spawned.Position, spawned.Parent));
    }

    [Fact]
    public void An_unknown_entity_costs_neither_an_identifier_nor_a_draw()
    {
        var twin = new TestGame(walker, flower).CreateLevel();
        var errors = LogEntries.During(() => Assert.Null(level.Spawn(new NamespaceID("test", "nobody"), default, null)));
        Assert.Equal(["Trying to spawn an entity with a missing entity definition test:nobody."], errors);

        var (spawned, expected) = (level.Spawn(walker, default, null), twin.Spawn(walker, default, null));
        Assert.Equal((expected.ID, expected.InitSeed), (spawned.ID, spawned.InitSeed));
    }

    [Fact]
    public void An_entity_that_removes_itself_while_it_is_initialised_is_never_counted_or_announced()
    {
        behaviour.InitAction = entity => entity.Remove();
        var enabled = 0;
        level.PostEntityEnabled += _ => enabled++;
        var spawned = level.Spawn(walker, default, null);
        Assert.Equal((false, false, 0), (level.HasLevelObjectReference(spawned), level.EntityExists(spawned.ID), enabled));
    }

    [Fact]
    public void An_entity_that_its_spawn_parameters_remove_never_lives()
    {
        var param = new SpawnParams();
        param.OnApply += entity => entity.Remove();
        var spawned = level.Spawn(walker, default, null, param);
        Assert.False(level.EntityExists(spawned.ID));
    }

    [Fact]
    public void Queries_see_the_living_in_the_order_of_their_identifiers()
    {
        Entity[] all = [.. new[] { walker, flower, walker, flower, walker }.Select(definition => level.Spawn(definition, default, null))];
        all[2].Remove();

        Assert.Equal([all[0], all[1], all[3], all[4]], level.GetEntities());
        Assert.Equal([all[0], all[4]], level.GetEntities(EntityTypes.ENEMY));
        Assert.Equal([all[0], all[1], all[3], all[4]], level.GetEntities(EntityTypes.PLANT, EntityTypes.ENEMY));
        Assert.Equal([all[1], all[3]], level.FindEntities(flower.GetID()));
        Assert.Equal([all[0], all[4]], level.FindEntities(walker));
        Assert.Empty(level.FindEntities((NamespaceID?)null));
        Assert.Equal((2, 0), (level.GetEntityCount(flower), level.GetEntityCount(new NamespaceID("test", "nobody"))));
        List<Entity> results = [all[2]];
        level.FindEntitiesNonAlloc(entity => entity.Type == EntityTypes.PLANT, results);
        Assert.Equal([all[2], all[1], all[3]], results);
    }

    [Theory]
    [InlineData(new[] { 3f, 1, 1 }, 3, 1)]
    [InlineData(new[] { 3f, 3, 1 }, 3, 2)]
    [InlineData(new float[0], null, null)]
    public void Of_equal_extremes_the_last_wins(float[] marks, int? least, int? most)
    {
        foreach (var mark in marks)
            level.Spawn(walker, default, null).SetProperty(markKey, mark);
        Assert.Equal(least, (int?)level.FindFirstEntityWithTheLeast(_ => true, entity => entity.GetProperty(markKey))?.ID);
        Assert.Equal(most, (int?)level.FindFirstEntityWithTheMost(_ => true, entity => entity.GetProperty(markKey))?.ID);
    }
}
