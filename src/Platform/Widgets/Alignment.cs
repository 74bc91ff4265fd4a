namespace Lumo.Platform.Widgets;

/// <summary>Where things lie in room that is larger than they are.</summary>
public enum Alignment
{
    UpperLeft,
    Upper,
    UpperRight,
    Left,
    Center,
    Right,
    LowerLeft,
    Lower,
    LowerRight,
}
