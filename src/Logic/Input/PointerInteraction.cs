namespace Lumo.Logic.Input;

/// <summary>What a pointer does to a thing on the screen.</summary>
public enum PointerInteraction
{
    Hover = 0,
    Enter = 1,
    Stay = 2,
    Exit = 3,
    Down = 4,
    Hold = 5,
    Up = 6,
    Click = 7,
    BeginDrag = 8,
    Drag = 9,
    EndDrag = 10,
    Drop = 11,
    Streak = 12,
    Release = 13,
    Key = 100,
}
