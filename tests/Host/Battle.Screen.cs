namespace Lumo.Host;

// What would be the screen, the loudspeakers and the player.
public partial class Battle
{
    public Player Player { get; private set; } = null!;
    public TestAdvice Advice { get; private set; } = null!;
    public HeldItemComponent HeldItem { get; private set; } = null!;
    public TestArea Area { get; private set; } = null!;
    public TestUI UI { get; private set; } = null!;
    public TestLogic Logic { get; private set; } = null!;
    public TestSounds Sounds { get; private set; } = null!;
    public TestTalks Talks { get; private set; } = null!;
    public TestMusic Music { get; private set; } = null!;
    public MoneyComponent Money { get; private set; } = null!;
    public TestLight Light { get; private set; } = null!;
    public ArtifactComponent Artifacts { get; private set; } = null!;
    public BlueprintComponent Blueprints { get; private set; } = null!;

    /// <summary>What all held items were told to look like.</summary>
    public TestModel HeldModel { get; } = new();

    /// <summary>What the entity's model was told.</summary>
    public static TestModel ModelOf(Entity entity) => (TestModel)entity.GetModelInterface()!;

    private void AttachComponents()
    {
        Player = new(this);
        Level.OnEntitySpawn += ShowModel;
        // Those of a saved level are there already.
        foreach (var entity in Level.GetEntities())
            ShowModel(entity);

        // In the order in which the real level screen attaches its own.
        Level.AddComponent(Advice = new(Level));
        HeldItem = new(Level, HeldModel);
        HeldItem.OnTaken += (definition, data) => definition.PostSetModel(Level, data, HeldModel);
        Level.AddComponent(HeldItem);
        Level.AddComponent(Area = new(Level));
        Level.AddComponent(UI = new(Level));
        Level.AddComponent(Logic = new(Level));
        Level.AddComponent(Sounds = new(Level));
        Level.AddComponent(Talks = new(Level));
        Level.AddComponent(Music = new(Level));
        Level.AddComponent(Money = new(Level));
        Light = new(Level);
        Level.AddComponent(Content.CreateLight?.Invoke(Level) ?? Light);
        Level.AddComponent(Artifacts = new(Level));
        Level.AddComponent(Blueprints = new(Level));
        Game.Use<IGlobalLevel>(new CurrentLevel(Level));
    }

    private static void ShowModel(Entity entity)
    {
        var model = new TestModel { ModelID = entity.ModelID };
        entity.SetModelInterface(model);
        entity.OnModelInsertionAdded += insertion => model.CreateChildModel(insertion.anchorName, insertion.key, insertion.modelID);
        entity.OnModelInsertionRemoved += insertion => model.RemoveChildModel(insertion.key);
    }

    private sealed class CurrentLevel(LevelEngine level) : IGlobalLevel
    {
        public LevelEngine GetLevel() => level;
        public void InitLevel(NamespaceID areaId, NamespaceID stageId, float introDelay = 0, LevelExitTarget exitTarget = LevelExitTarget.MapOrMainmenu) =>
            throw new NotSupportedException("A test stays in its battle.");
    }
}
