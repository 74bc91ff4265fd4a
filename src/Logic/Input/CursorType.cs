namespace Lumo.Logic.Input;

/// <summary>How the mouse cursor looks.</summary>
public enum CursorType
{
    Arrow = 0,
    Point = 1,
    Drag = 2,
    Move = 3,
    Empty = 4,
}
