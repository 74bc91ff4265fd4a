namespace Lumo.Logic.Options;

/// <summary>Which numbers a health bar shows.</summary>
public static class HPBarAmountMode
{
    public const int HIDDEN = 0;
    public const int CURRENT_ONLY = 1;
    public const int CURRENT_AND_MAX = 2;
    public const int COUNT = 3;
}
