namespace Lumo.Engine.Buffs;

/// <summary>How plainly a buff shows.</summary>
public static class BuffClarity
{
    public const int LOW = 0;
    public const int MEDIUM = 1;
    public const int HIGH = 2;
}
