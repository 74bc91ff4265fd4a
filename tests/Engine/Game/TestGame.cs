/*
 * Gathers definitions and triggers and builds levels from them. The constructor registers the
 * fixed definitions and then the test's own; CreateLevel starts a new level and Restore rebuilds
 * one from a record. Levels of one game share Content and Triggers, but each gets its own
 * collision system.
 */
namespace Lumo.Engine.Tests.Game;

/// <summary>A game of a few definitions. It always has a lawn of 5 lanes and 9 columns, a stage without rules and a difficulty.</summary>
public sealed class TestGame
{
    public static readonly NamespaceID LAWN = new("test", "lawn");
    public static readonly NamespaceID PEACE = new("test", "peace");
    public static readonly NamespaceID NORMAL = new("test", "normal");

    public TestGame(params Definition[] definitions)
    {
        Add(new TestArea(LAWN.Path));
        Add(new TestStage(PEACE.Path));
        Add(new TestGrid("grass"));
        Add(new DifficultyDefinition(NORMAL.SpaceName, NORMAL.Path));
        Add(definitions);
    }

    public DefinitionGroup Content { get; } = new();
    public TestTriggers Triggers { get; } = new();

    public void Add(params Definition[] definitions)
    {
        foreach (var definition in definitions)
        {
            Content.Add(definition);
            // A TestEntity brings its behaviours along, so tests need not add them; other
            // definitions bring none.
            foreach (var behaviour in (definition as TestEntity)?.Behaviours ?? [])
                Content.Add(behaviour);
        }
        // Runs over the whole content on each call, so definitions added earlier can also pick up
        // the new ones.
        foreach (var definition in Content.GetDefinitions().OfType<ICachedDefinition>())
            definition.CacheContents(Content);
    }

    /// <summary>A level that is ready for its first tick.</summary>
    public LevelEngine CreateLevel(int seed = 1, NamespaceID? stage = null)
    {
        var level = new LevelEngine(Content, Triggers, CreateCollisionSystem());
        level.SetDifficulty(NORMAL);
        level.Init(LAWN, stage ?? PEACE, new LevelOption { RightFaction = 1, MaxEnergy = 9990 }, seed);
        level.Setup();
        level.Start();
        return level;
    }

    /// <summary>
    /// Skips Init, Setup and Start, as the state comes from the record.
    /// </summary>
    public LevelEngine Restore(SerializableLevel saved) =>
        LevelEngine.CreateFromSerializable(saved, Content, Triggers, CreateCollisionSystem());

    public static BuiltinCollisionSystem CreateCollisionSystem() =>
        new(new QuadTreeParams { size = new Rect(-200, -200, 1600, 1200), maxObjects = 8, collapseObjects = 4, maxDepth = 6 });
}
