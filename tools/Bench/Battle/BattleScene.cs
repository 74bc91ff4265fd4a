namespace Lumo.Bench.Battle;

/// <summary>A running battle of small definitions of its own.</summary>
internal sealed class BattleScene
{
    public const string NAMESPACE = "bench";

    private readonly DefinitionGroup content = new();
    private readonly TriggerSystem triggers = new();

    static BattleScene()
    {
        PropertyMapper.InitPropertyMaps(NAMESPACE, typeof(BattleScene).Assembly.GetTypes());
        Log.Written += (type, text, exception) => throw new InvalidOperationException($"{type}: {text}", exception);
    }

    public BattleScene(Crowd crowd)
    {
        Definition[] definitions =
        [
            new Garden(), new Grass(), new Siege(crowd), new Shooting(), new Walking(crowd.Settled), new Flying(crowd.Settled),
            new Fading(crowd.Settled), new Chilled(crowd.Settled), new Cheered(),
            new Kind("defender", EntityTypes.PLANT, new(48, 48, 48), Shooting.ID),
            new Kind("walker", EntityTypes.ENEMY, new(32, 64, 32), Walking.ID),
            new Kind("shot", EntityTypes.PROJECTILE, new(16, 16, 16), Flying.ID),
            new Kind("spark", EntityTypes.EFFECT, new(32, 32, 32), Fading.ID),
        ];
        foreach (var definition in definitions)
            content.Add(definition);
        foreach (var definition in definitions.OfType<ICachedDefinition>())
            definition.CacheContents(content);

        Level = new LevelEngine(content, triggers, Collisions = NewCollisionSystem());
        Level.SetDifficulty(new NamespaceID(NAMESPACE, "normal"));
        Level.Init(new(NAMESPACE, "garden"), new(NAMESPACE, "siege"), new LevelOption { MaxEnergy = 9990 }, 1);
        Level.Setup();
        Level.Start();
    }

    public LevelEngine Level { get; private set; }
    public ICollisionSystem Collisions { get; private set; }

    public void Tick(int times)
    {
        for (var i = 0; i < times; i++)
            Level.Update();
    }

    /// <summary>A tick of the entities alone, with something else in the place of the collision step.</summary>
    public void TickAround(Action collide)
    {
        var entities = Level.GetEntities();
        foreach (var entity in entities)
            entity.UpdatePhysics();
        collide();
        foreach (var entity in entities)
            entity.Definition.Update(entity);
    }

    public byte[] Save() => SaveFile.Write(Level.ToSerializable());

    public void Restore(byte[] file)
    {
        Level.Dispose();
        Level = LevelEngine.CreateFromSerializable(SaveFile.Read(file), content, triggers, Collisions = NewCollisionSystem());
    }

    private static BuiltinCollisionSystem NewCollisionSystem() => new(new(new(0, -500, 1600, 1600), 3, 1, 6));
}
