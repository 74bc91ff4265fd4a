namespace Lumo.Logic.Levels.Components;

/// <summary>The dialogues of the level.</summary>
public interface ITalkComponent : ILevelComponent, ITalkController
{
    /// <summary>Whether a talk that was begun has not come to its end. False after the level was left in the middle of it.</summary>
    bool IsTelling { get; }
}
