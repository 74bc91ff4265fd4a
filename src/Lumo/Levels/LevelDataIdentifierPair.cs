namespace Lumo.Levels;

/// <summary>One mod as it is now, and as it was when a level was saved.</summary>
public readonly record struct LevelDataIdentifierPair(LevelDataIdentifier lhs, LevelDataIdentifier rhs);
