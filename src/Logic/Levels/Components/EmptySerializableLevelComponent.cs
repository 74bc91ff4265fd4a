namespace Lumo.Logic.Levels.Components;

/// <summary>What is saved of a component that remembers nothing.</summary>
public sealed class EmptySerializableLevelComponent : ISerializableLevelComponent;
