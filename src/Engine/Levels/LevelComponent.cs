namespace Lumo.Engine.Levels;

/// <summary>The base of level components.</summary>
public abstract class LevelComponent(LevelEngine level, NamespaceID id) : ILevelComponent
{
    private readonly NamespaceID id = id;

    public LevelEngine Level { get; } = level;

    public NamespaceID GetID() => id;
    public virtual void PostAttach(LevelEngine level) { }
    public virtual void PostDetach(LevelEngine level) { }
    public virtual void OnStart() { }
    public virtual void Update() { }
    public abstract ISerializableLevelComponent ToSerializable();
    public abstract void InitFromSerializable(ISerializableLevelComponent seri);
    public abstract void LoadFromSerializable(ISerializableLevelComponent seri);
}
