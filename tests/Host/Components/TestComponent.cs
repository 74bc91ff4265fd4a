namespace Lumo.Host.Components;

/// <summary>A service of the level screen that only keeps what it is told.</summary>
public abstract class TestComponent(LevelEngine level, string name) : LogicLevelComponent(level, new NamespaceID(GameSetup.NAMESPACE, name));
