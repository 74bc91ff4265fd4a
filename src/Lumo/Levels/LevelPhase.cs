namespace Lumo.Levels;

/// <summary>How far a level has come. A pause changes nothing about that.</summary>
public enum LevelPhase
{
    /// <summary>There is nothing to play: not yet, or because the level's file could not be read.</summary>
    Empty = 0,

    /// <summary>Stories, a look at the enemies, the choice of blueprints. It comes again between two rounds.</summary>
    Preparation = 1,
    Battle = 2,

    /// <summary>The battle runs out, and takes no more orders.</summary>
    Won = 3,
    Lost = 4,
}
