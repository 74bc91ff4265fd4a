namespace Lumo.Engine.Levels;

/// <summary>A reusable part of a stage's rules. It is shared by all levels: what it remembers lies in level properties.</summary>
public abstract class StageBehaviour
{
    private readonly List<PropertyModifier> modifiers = [];

    /// <param name="stageDef">The stage that the behaviour is made for, from which a derived class may read its settings.</param>
    protected StageBehaviour(StageDefinition stageDef)
    {
    }

    public virtual void Setup(LevelEngine level) { }
    public virtual void Start(LevelEngine level) { }
    public virtual void Update(LevelEngine level) { }
    public virtual void PrepareForBattle(LevelEngine level) { }
    public virtual void PostWave(LevelEngine level, int wave) { }
    public virtual void PostHugeWaveEvent(LevelEngine level) { }
    public virtual void PostFinalWaveEvent(LevelEngine level) { }
    public virtual void PostEnemySpawned(Entity entity) { }

    public PropertyModifier[] GetModifiers() => [.. modifiers];

    /// <summary>Changes a level property for as long as the stage is the level's.</summary>
    public void AddModifier(PropertyModifier modifier) => modifiers.Add(modifier);

    public static bool LevelHasBehaviour<T>(LevelEngine level) where T : StageBehaviour => level.StageDefinition?.HasBehaviour<T>() == true;
}
