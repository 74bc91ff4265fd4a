namespace Lumo.Logic.Levels.Components;

/// <summary>The dialogues of the level.</summary>
public interface ITalkComponent : ILevelComponent, ITalkController;
