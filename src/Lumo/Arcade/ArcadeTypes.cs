namespace Lumo.Arcade;

public static class ArcadeTypes
{
    public const string MINIGAME = "minigame";
    public const string PUZZLE = "puzzle";
}
