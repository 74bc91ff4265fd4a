/*
 * Numbers the mouse buttons; PointerHelper accepts a mouse click with LEFT only.
 */
namespace Lumo.Logic.Input;

public static class MouseButtons
{
    public const int LEFT = 0;
    public const int RIGHT = 1;
    public const int MIDDLE = 2;
}
