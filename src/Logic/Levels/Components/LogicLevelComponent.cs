namespace Lumo.Logic.Levels.Components;

/// <summary>The base of components that are saved with nothing, unless they say otherwise.</summary>
public abstract class LogicLevelComponent(LevelEngine level, NamespaceID id) : LevelComponent(level, id)
{
    public override ISerializableLevelComponent ToSerializable() => new EmptySerializableLevelComponent();

    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
    }

    public override void LoadFromSerializable(ISerializableLevelComponent seri)
    {
    }
}
