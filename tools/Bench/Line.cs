namespace Lumo.Bench;

/// <summary>The line that a figure should keep to.</summary>
internal sealed record Line(double Value, bool IsFloor)
{
    public static Line AtLeast(double value) => new(value, true);
    public static Line AtMost(double value) => new(value, false);

    public bool Holds(double figure) => IsFloor ? figure >= Value : figure <= Value;
    public override string ToString() => $"{Value:#,0.##} or {(IsFloor ? "more" : "less")}";
}
