/*
 * Passes the events of a level on to the rules of its stage. Each event method first lets
 * RunBehaviours call the behaviours in the order they were added, then calls the matching virtual
 * hook, which a derived class overrides. An exception from a behaviour is logged and stops there,
 * while one from the hook reaches the caller. The level comes in with each call and is not kept
 * here.
 */
namespace Lumo.Engine.Levels;

/// <summary>The rules of one level: its behaviours, each asked in order, and its own hooks after them.</summary>
public abstract class StageDefinition : Definition
{
    /// <summary>
    /// Duplicates are not filtered out: a behaviour added twice runs twice in each event and gives
    /// its modifiers twice.
    /// </summary>
    private readonly List<StageBehaviour> behaviours = [];

    protected StageDefinition(string nsp, string name) : base(nsp, name)
    {
        // These defaults are set before the body of a derived constructor runs, so a stage can
        // replace them there.
        SetProperty(EngineStageProps.WAVES_PER_FLAG, 10);
        SetProperty(EngineLevelProps.RECHARGE_SPEED, 1f);
    }

    public sealed override string GetDefinitionType() => EngineDefinitionTypes.STAGE;

    public virtual void OnSetup(LevelEngine level) { }
    public virtual void OnStart(LevelEngine level) { }
    public virtual void OnUpdate(LevelEngine level) { }
    public virtual void OnPrepareForBattle(LevelEngine level) { }
    public virtual void OnPostWave(LevelEngine level, int wave) { }
    public virtual void OnPostHugeWave(LevelEngine level) { }
    public virtual void OnPostFinalWave(LevelEngine level) { }
    public virtual void OnPostEnemySpawned(Entity entity) { }

    public void AddBehaviour(StageBehaviour behaviour) => behaviours.Add(behaviour);
    public bool HasBehaviour(StageBehaviour behaviour) => behaviours.Contains(behaviour);
    public bool HasBehaviour<T>() where T : StageBehaviour => GetBehaviour<T>() is not null;
    /// <summary>
    /// Matches derived types as well; when several fit, the one added first is returned.
    /// </summary>
    public T? GetBehaviour<T>() where T : StageBehaviour => behaviours.OfType<T>().FirstOrDefault();
    /// <summary>
    /// Builds a new array at each call, grouped by behaviour, so changing it leaves the stage as it
    /// was.
    /// </summary>
    public PropertyModifier[] GetModifiers() => [.. behaviours.SelectMany(behaviour => behaviour.GetModifiers())];

    public void Setup(LevelEngine level)
    {
        RunBehaviours(nameof(Setup), level, static (behaviour, level) => behaviour.Setup(level));
        OnSetup(level);
    }

    public void Start(LevelEngine level)
    {
        RunBehaviours(nameof(Start), level, static (behaviour, level) => behaviour.Start(level));
        OnStart(level);
    }

    public void Update(LevelEngine level)
    {
        RunBehaviours(nameof(Update), level, static (behaviour, level) => behaviour.Update(level));
        OnUpdate(level);
    }

    public void PrepareForBattle(LevelEngine level)
    {
        RunBehaviours(nameof(PrepareForBattle), level, static (behaviour, level) => behaviour.PrepareForBattle(level));
        OnPrepareForBattle(level);
    }

    public void PostWave(LevelEngine level, int wave)
    {
        // The lambda is static and can capture nothing, so level and wave travel together in a
        // tuple.
        RunBehaviours(nameof(PostWave), (level, wave), static (behaviour, args) => behaviour.PostWave(args.level, args.wave));
        OnPostWave(level, wave);
    }

    public void PostHugeWaveEvent(LevelEngine level)
    {
        RunBehaviours(nameof(PostHugeWaveEvent), level, static (behaviour, level) => behaviour.PostHugeWaveEvent(level));
        OnPostHugeWave(level);
    }

    public void PostFinalWaveEvent(LevelEngine level)
    {
        RunBehaviours(nameof(PostFinalWaveEvent), level, static (behaviour, level) => behaviour.PostFinalWaveEvent(level));
        OnPostFinalWave(level);
    }

    public void PostEnemySpawned(Entity entity)
    {
        RunBehaviours(nameof(PostEnemySpawned), entity, static (behaviour, entity) => behaviour.PostEnemySpawned(entity));
        OnPostEnemySpawned(entity);
    }

    // One faulty behaviour must not keep the others, or the stage itself, from theirs.
    private void RunBehaviours<T>(string pass, T args, Action<StageBehaviour, T> action)
    {
        // The list must not change during a pass: after an AddBehaviour from inside a behaviour,
        // the enumerator throws here, outside the try, and the hook is not reached.
        foreach (var behaviour in behaviours)
        {
            try
            {
                action(behaviour, args);
            }
            catch (Exception exception)
            {
                Log.LogError($"关卡行为{behaviour}在执行{pass}时出现错误：{exception}");
            }
        }
    }
}
