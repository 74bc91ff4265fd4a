namespace Lumo.Engine.Levels;

/// <summary>What a component keeps in a saved level.</summary>
public interface ISerializableLevelComponent;
