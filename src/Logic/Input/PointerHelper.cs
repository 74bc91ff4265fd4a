namespace Lumo.Logic.Input;

/// <summary>Whether a pointer's action counts for the thing in hand: a left press of the mouse, or the lifting of a finger.</summary>
public static class PointerHelper
{
    public static bool IsInvalidReleaseAction(this PointerInteractionData data) => data.pointer.type switch
    {
        PointerTypes.MOUSE => data.interaction != PointerInteraction.Down,
        PointerTypes.TOUCH => data.interaction != PointerInteraction.Release,
        _ => false,
    };

    public static bool IsInvalidClickButton(this PointerInteractionData data) =>
        data.pointer.type == PointerTypes.MOUSE && data.pointer.button != MouseButtons.LEFT;

    public static bool IsPointerDownOrDrag(this PointerInteractionData data) => data.pointer.type switch
    {
        PointerTypes.MOUSE => data.interaction == PointerInteraction.Down,
        PointerTypes.TOUCH => data.interaction is PointerInteraction.Drag or PointerInteraction.Release,
        _ => false,
    };
}
