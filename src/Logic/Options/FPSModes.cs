namespace Lumo.Logic.Options;

/// <summary>Where the frame rate is shown.</summary>
public static class FPSModes
{
    public const int DISABLED = 0;
    public const int TOP_LEFT = 1;
    public const int TOP_RIGHT = 2;
    public const int BOTTOM_LEFT = 3;
    public const int BOTTOM_RIGHT = 4;
    public const int COUNT = 5;
}
