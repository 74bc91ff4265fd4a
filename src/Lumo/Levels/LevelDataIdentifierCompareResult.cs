namespace Lumo.Levels;

/// <summary>What has changed in the game since a level was saved.</summary>
/// <param name="missingMismatches">What only the saved level had.</param>
/// <param name="additionalMismatches">What only the game has now.</param>
public readonly record struct LevelDataIdentifierCompareResult(
    LevelDataIdentifierPair[] versionMismatches, LevelDataIdentifier[] missingMismatches, LevelDataIdentifier[] additionalMismatches, bool valid);
