namespace Lumo.Host.Components;

/// <summary>A service of the level screen that only keeps what it is told.</summary>
public abstract class TestComponent(LevelEngine level, string name) : LevelComponent(level, new NamespaceID(GameSetup.NAMESPACE, name))
{
    public override ISerializableLevelComponent ToSerializable() => new Nothing();
    public override void InitFromSerializable(ISerializableLevelComponent seri) { }
    public override void LoadFromSerializable(ISerializableLevelComponent seri) { }

    public class Nothing : ISerializableLevelComponent;
}
