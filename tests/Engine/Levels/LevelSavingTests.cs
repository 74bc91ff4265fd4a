namespace Lumo.Engine.Tests.Levels;

public class LevelSavingTests
{
    private static readonly NamespaceID unknownID = new("test", "unknown");

    private readonly TestEntity walker = new("walker", EntityTypes.ENEMY);
    private readonly TestGame game;
    private readonly LevelEngine level;

    public LevelSavingTests()
    {
        game = new TestGame(walker, new StepSeed("card"));
        level = game.CreateLevel();
    }

    public static TheoryData<Action<SerializableLevel>, string> BrokenSaves => new()
    {
        { saved => saved.stageDefinitionID = null, "Missing serialization property SerializableLevel.stageDefinitionID." },
        { saved => saved.areaDefinitionID = new NamespaceID("test", "a b"), "Missing serialization property SerializableLevel.areaDefinitionID." },
        { saved => saved.difficulty = null, "Missing serialization property SerializableLevel.difficulty." },
        { saved => saved.Option = null, "Missing serialization property SerializableLevel.Option." },
        { saved => saved.stageDefinitionID = unknownID, "Trying to set a missing stage definition test:unknown to the LevelEngine." },
        { saved => saved.areaDefinitionID = unknownID, "Trying to set a missing area definition test:unknown to the LevelEngine." },
        { saved => saved.entities!.Add(saved.entities[0]), "An item with the same key has already been added. Key: 1" },
        { saved => saved.grids![0]!.layerEntityLists = new() { ["soil"] = [1] }, "Invalid NamespaceID soil." },
    };

    [Theory]
    [MemberData(nameof(BrokenSaves), DisableDiscoveryEnumeration = true)]
    public void A_broken_save_is_refused(Action<SerializableLevel> damage, string message)
    {
        level.Spawn(walker, default, null);
        var saved = level.ToSerializable();
        damage(saved);
        Assert.Equal(message, Assert.ThrowsAny<Exception>(() => game.Restore(saved)).Message);
    }

    [Fact]
    public void What_no_longer_exists_is_left_out()
    {
        var (first, second) = (level.Spawn(walker, default, null), level.Spawn(walker, default, null));
        level.AddEnergyDelayed(first, 10);
        level.AddEnergyDelayed(second, 20);
        level.SetSeedSlotCount(2);
        level.InsertSeedPackAt(0, level.CreateSeedPack(new NamespaceID("test", "card"))!);
        level.InsertSeedPackAt(1, level.CreateSeedPack(new NamespaceID("test", "card"))!);
        level.AddConveyorSeedPack(new NamespaceID("test", "card"));
        var saved = level.ToSerializable();
        saved.entities![0].definitionID = unknownID;
        saved.seedPacks![0]!.seedID = unknownID;
        saved.conveyorSeedPacks![0]!.seedID = unknownID;

        LevelEngine restored = null!;
        var errors = LogEntries.During(() => restored = game.Restore(saved));

        Assert.Equal(["Trying to deserialize an entity with missing definition test:unknown."], errors);
        Assert.Equal([second.ID], restored.GetEntities().Select(entity => entity.ID));
        Assert.Equal((30, 20), (restored.Energy, restored.GetDelayedEnergy()));
        Assert.Equal([null, 2], restored.GetAllSeedPacks().Select(pack => pack?.ID));
        Assert.Equal((0, 3), (restored.GetConveyorSeedPackCount(), restored.Spawn(walker, default, null).ID));
    }

    [Fact]
    public void A_missing_generator_begins_anew_from_the_seed()
    {
        level.GetRoundRNG().Next();
        var saved = level.ToSerializable();
        saved.spawnRandom = null;
        var restored = game.Restore(saved);
        Assert.Equal(new RandomGenerator(level.Seed).Next(), restored.GetSpawnRNG().Next());
        Assert.Equal(level.GetRoundRNG().Next(), restored.GetRoundRNG().Next());
    }

    [Fact]
    public void Removed_entities_come_back_into_the_trash()
    {
        var removed = level.Spawn(walker, default, null);
        removed.Remove();
        var restored = game.Restore(level.ToSerializable());
        var copy = restored.FindEntityByID(removed.ID)!;
        Assert.Equal((true, false, false), (copy.Removed, restored.EntityExists(copy.ID), restored.HasLevelObjectReference(copy)));
        restored.Update();
        Assert.Null(restored.FindEntityByID(removed.ID));
    }

    [Fact]
    public void Components_find_their_saves_by_name()
    {
        level.AddComponent(new StepComponent(level, "sound") { Text = "drums" });
        level.AddComponent(new StepComponent(level, "light") { Text = "dusk" });
        var saved = level.ToSerializable();
        var restored = game.Restore(saved);
        StepComponent[] components = [new(restored, "light"), new(restored, "fresh") { Text = "new" }];
        foreach (var component in components)
            restored.AddComponent(component);
        restored.InitComponentsFromSerializable(saved);
        restored.LoadComponentsFromSerializable(saved);
        Assert.Equal(["dusk", "new"], components.Select(component => component.Text));

        level.AddComponent(new StepComponent(level, "sound"));
        Assert.Throws<ArgumentException>(level.ToSerializable);
    }
}
