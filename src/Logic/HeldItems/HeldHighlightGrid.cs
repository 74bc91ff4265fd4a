namespace Lumo.Logic.HeldItems;

/// <summary>A cell whose section from start to end lights up: green when the item may be used there, red when not.</summary>
public readonly record struct HeldHighlightGrid(LawnGrid grid, bool valid, float rangeStart, float rangeEnd)
{
    public static HeldHighlightGrid Green(LawnGrid grid, float start, float end) => new(grid, true, start, end);
    public static HeldHighlightGrid Red(LawnGrid grid) => new(grid, false, 0, 1);
}
