namespace Lumo.Engine.Callbacks;

/// <summary>For events of a whole level.</summary>
public record struct LevelCallbackParams(LevelEngine level);
