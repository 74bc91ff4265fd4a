namespace Lumo.Platform.Widgets;

/// <summary>What a box asks for along one side: the least it can do with, what it would like, and its share of what is left over.</summary>
public readonly record struct LayoutSize(float Minimum, float Preferred, float Flexible = 0)
{
    /// <summary>Room enough for both.</summary>
    public static LayoutSize Max(LayoutSize a, LayoutSize b) =>
        new(Math.Max(a.Minimum, b.Minimum), Math.Max(a.Preferred, b.Preferred), Math.Max(a.Flexible, b.Flexible));
}
