namespace Lumo.Logic.Services;

/// <summary>Where the player comes out of a level.</summary>
public enum LevelExitTarget
{
    MapOrMainmenu = 0,
    Minigame = 1,
    Puzzle = 2,
}
