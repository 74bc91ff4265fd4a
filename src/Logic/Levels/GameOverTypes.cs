namespace Lumo.Logic.Levels;

/// <summary>How a level was lost.</summary>
public static class GameOverTypes
{
    public const int ENEMY = 0;
    public const int NO_ENEMY = 1;
    public const int INSTANT = 2;
}
