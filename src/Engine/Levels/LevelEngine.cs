namespace Lumo.Engine.Levels;

/// <summary>
/// One battle. The host makes it, attaches its components, then calls <see cref="Init"/>, <see cref="Setup"/> and <see cref="Start"/>,
/// or restores a saved one, and from then on <see cref="Update"/> once a tick.
/// </summary>
public partial class LevelEngine : IBuffTarget, ILevelObject, IDisposable, IModifiablePropertyTarget, IModifierSource, IModifierProvider
{
    private readonly List<ITrigger> addedTriggers = [];

    public LevelEngine(IGameContent contentProvider, IGameTriggerSystem triggers, ICollisionSystem collisionSystem)
    {
        Content = contentProvider;
        Triggers = triggers;
        this.collisionSystem = collisionSystem;
        properties = new PropertyBlock(this, this, buffs);
    }

    public IGameContent Content { get; }
    public IGameTriggerSystem Triggers { get; }

    // Stage, area and option are there from Init or a restore on, which is before anything else may be called.
    public NamespaceID StageID { get; private set; } = null!;
    public StageDefinition StageDefinition { get; private set; } = null!;
    public NamespaceID AreaID { get; private set; } = null!;
    public AreaDefinition AreaDefinition { get; private set; } = null!;
    public LevelOption Option { get; private set; } = null!;
    public NamespaceID? Difficulty { get; private set; }

    /// <summary>The player has cleared this stage before; the host says so.</summary>
    public bool IsRerun { get; set; }

    /// <summary>Ticks in a second.</summary>
    public int TPS => Option.TPS;

    public void SetDifficulty(NamespaceID? difficulty) => Difficulty = difficulty;

    /// <summary>Makes a new level ready. The same seed gives the same battle; 0 stands for a seed drawn by chance.</summary>
    public void Init(NamespaceID areaId, NamespaceID stageId, LevelOption option, int seed)
    {
        Option = option;
        InitRandom(seed);
        ChangeArea(areaId);
        ChangeStage(stageId);
        Energy = this.GetStartEnergy();
        if (AreaDefinition is not null)
            InitGrids(AreaDefinition);
    }

    public void Setup()
    {
        AreaDefinition.Setup(this);
        StageDefinition.Setup(this);
        Triggers.RunCallback(LevelCallbacks.POST_LEVEL_SETUP, new LevelCallbackParams(this));
    }

    public void Start()
    {
        for (var i = 0; i < levelComponents.Count; i++)
            levelComponents[i].OnStart();
        StageDefinition.Start(this);
        Triggers.RunCallback(LevelCallbacks.POST_LEVEL_START, new LevelCallbackParams(this));
    }

    /// <summary>Ends what the level registered outside itself.</summary>
    public void Dispose() => RemoveTriggers(addedTriggers);

    /// <summary>Also in the middle of a level: some stages hand over to their next one.</summary>
    public void ChangeStage(NamespaceID stageId)
    {
        if (Content.GetStageDefinition(stageId) is { } definition)
            SetStage(definition);
        else
            Log.LogException(MissingStage(stageId));
    }

    public void ChangeArea(NamespaceID areaId)
    {
        if (Content.GetAreaDefinition(areaId) is { } definition)
            SetArea(definition);
        else
            Log.LogException(MissingArea(areaId));
    }

    /// <summary>Registers a trigger that ends with the level.</summary>
    public void AddTrigger<T>(Trigger<T> trigger)
    {
        Triggers.AddTrigger(trigger);
        addedTriggers.Add(trigger);
    }

    public void AddTrigger<T>(CallbackType<T> callbackID, Action<T, CallbackResult> action, int priority = 0, object? filter = null) =>
        AddTrigger(new Trigger<T>(callbackID, action, priority, filter));

    public bool RemoveTrigger(ITrigger trigger)
    {
        if (!Triggers.RemoveTrigger(trigger))
            return false;
        addedTriggers.Remove(trigger);
        return true;
    }

    /// <summary>The number of those that were there.</summary>
    public int RemoveTriggers(IEnumerable<ITrigger> triggers) => triggers.ToArray().Count(RemoveTrigger);

    private void SetStage(StageDefinition definition)
    {
        if (StageDefinition is not null)
            modifierLibrary.RemoveModifierCaches(AsSource(StageDefinition.GetModifiers()));
        StageID = definition.GetID();
        StageDefinition = definition;
        properties.ClearFallbackCaches();
        modifierLibrary.AddModifierCaches(AsSource(definition.GetModifiers()));
    }

    private void SetArea(AreaDefinition definition)
    {
        if (AreaDefinition is not null)
            modifierLibrary.RemoveModifierCaches(AsSource(AreaDefinition.GetModifiers()));
        AreaID = definition.GetID();
        AreaDefinition = definition;
        properties.ClearFallbackCaches();
        modifierLibrary.AddModifierCaches(AsSource(definition.GetModifiers()));
    }

    private static MissingDefinitionException MissingStage(NamespaceID? id) =>
        new($"Trying to set a missing stage definition {id} to the LevelEngine.");
    private static MissingDefinitionException MissingArea(NamespaceID? id) =>
        new($"Trying to set a missing area definition {id} to the LevelEngine.");
}
