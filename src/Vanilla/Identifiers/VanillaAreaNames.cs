namespace Lumo.Vanilla.Identifiers;

public static class VanillaAreaNames
{
    public const string day = "day";
    public const string halloween = "halloween";
    public const string dream = "dream";
    public const string castle = "castle";
    public const string mausoleum = "mausoleum";
    public const string mausoleumMinigame = "mausoleum_minigame";
    public const string ship = "ship";
    public const string palace = "palace";
}
