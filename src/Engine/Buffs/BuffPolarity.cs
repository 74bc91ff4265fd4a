namespace Lumo.Engine.Buffs;

/// <summary>Whether a buff is good for its target.</summary>
public static class BuffPolarity
{
    public const int UTILITY = 0;
    public const int POSITIVE = 1;
    public const int NEGATIVE = 2;
    public const int MIXED = 3;
}
