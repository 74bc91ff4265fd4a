namespace Lumo.Logic.Options;

/// <summary>Which layout the screen has.</summary>
public static class ScreenLayouts
{
    public const int AUTO = 0;
    public const int DESKTOP = 1;
    public const int MOBILE = 2;
}
