namespace Lumo.Logic.Options;

/// <summary>How the command block chooses what it copies.</summary>
public static class CommandBlockModes
{
    public const int MANUAL = 0;
    public const int PREVIOUS = 1;
    public const int COUNT = 2;
}
