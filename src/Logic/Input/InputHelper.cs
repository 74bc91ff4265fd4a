/*
 * Converts between a pointer's single number and its pair of type and button, and answers whether
 * a pointer is pressed, held or released and where it is. Everything is read from State at the
 * time of the call, so State has to be set before the first query. The sign of the number decides
 * the path: negative ones ask for a mouse button, the others search the current touches for a
 * finger. Nothing is remembered between frames.
 */
namespace Lumo.Logic.Input;

/// <summary>
/// Pointers by one number: a mouse button is the complement of its number (left -1, right -2, middle -3), a finger its own.
/// </summary>
public static class InputHelper
{
    /// <summary>Where the state of this frame is read from; set once at start-up.</summary>
    public static IInputState State { get; set; } = null!;

    /// <summary>
    /// The complement is used instead of a minus sign because button 0 would stay 0 when negated
    /// and collide with finger 0.
    /// </summary>
    public static int GetPointerIdByButtonAndType(int button, int type) => type == PointerTypes.MOUSE ? ~button : button;
    public static bool IsPointerMouse(int pointerId) => pointerId < 0;
    /// <summary>
    /// The complement undoes itself: -3 gives button 2. A finger's number, such as 4, comes back
    /// unchanged.
    /// </summary>
    public static int GetPointerButton(int pointerId) => pointerId < 0 ? ~pointerId : pointerId;
    public static int GetPointerType(int pointerId) => pointerId >= 0 ? PointerTypes.TOUCH : PointerTypes.MOUSE;
    public static PointerData GetPointerDataFromPointerId(int pointerId) => new(GetPointerButton(pointerId), GetPointerType(pointerId));
    public static PointerInteractionData GetPointerInteractionParamsFromPointerId(int pointerId, PointerInteraction interaction) =>
        new(GetPointerDataFromPointerId(pointerId), interaction);

    public static bool IsPointerDown(int pointerId) => IsPointerOfPhase(pointerId, PointerPhase.Press);
    public static bool IsPointerHolding(int pointerId) => IsPointerOfPhase(pointerId, PointerPhase.Hold);
    public static bool IsPointerUp(int pointerId) => IsPointerOfPhase(pointerId, PointerPhase.Release);
    /// <summary>
    /// For a touch, the button is taken as the finger's number here and in the next two methods,
    /// while GetPointerPosition with type and button takes it as a place in the list.
    /// </summary>
    public static bool IsPointerDown(int type, int button) => IsPointerDown(GetPointerIdByButtonAndType(button, type));
    public static bool IsPointerHolding(int type, int button) => IsPointerHolding(GetPointerIdByButtonAndType(button, type));
    public static bool IsPointerUp(int type, int button) => IsPointerUp(GetPointerIdByButtonAndType(button, type));

    /// <summary>
    /// A finger that is missing from the current touches is in no phase, so even Release is false
    /// for it. A phase other than these three gives false as well.
    /// </summary>
    public static bool IsPointerOfPhase(int pointerId, PointerPhase phase)
    {
        if (IsPointerMouse(pointerId))
        {
            var button = GetPointerButton(pointerId);
            return phase switch
            {
                PointerPhase.Press => State.GetMouseButtonDown(button),
                PointerPhase.Hold => State.GetMouseButton(button),
                PointerPhase.Release => State.GetMouseButtonUp(button),
                _ => false,
            };
        }

        // The phase is compared only if the touch was found. Began counts as Press alone, so a
        // finger is not yet holding in the frame in which it lands.
        return TryGetTouch(pointerId, out var touch) && phase switch
        {
            PointerPhase.Press => touch.phase == TouchPhase.Began,
            PointerPhase.Hold => touch.phase is TouchPhase.Moved or TouchPhase.Stationary,
            PointerPhase.Release => IsLifted(touch),
            _ => false,
        };
    }

    /// <summary>
    /// A finger that is not touching gives Zero, which cannot be told apart from a real touch at
    /// the origin.
    /// </summary>
    public static Vector2 GetPointerPosition(int pointerId)
    {
        if (IsPointerMouse(pointerId))
            return State.MousePosition;
        return TryGetTouch(pointerId, out var touch) ? touch.position : Vector2.Zero;
    }

    /// <summary>For touches, the button is the place in the list of current touches, not the finger's number.</summary>
    public static Vector2 GetPointerPosition(int type, int button)
    {
        // An unknown type also gets the mouse position here, whereas TryGetPointerPosition returns
        // false for it.
        if (type != PointerTypes.TOUCH)
            return State.MousePosition;
        // The returned bool can be ignored because the position is Zero on failure.
        TryGetPointerPosition(type, button, out var position);
        return position;
    }

    /// <summary>
    /// Unlike GetPointerPosition, this reports a missing pointer through its return value. The
    /// mouse always succeeds, whatever the button, as its buttons share one position.
    /// </summary>
    public static bool TryGetPointerPosition(int type, int button, out Vector2 position)
    {
        position = Vector2.Zero;
        if (type == PointerTypes.MOUSE)
        {
            position = State.MousePosition;
            return true;
        }

        var touches = State.Touches;
        // With two touches, only 0 and 1 pass. The list can be shorter than in the frame before,
        // so an index kept from then may fail here.
        if (type != PointerTypes.TOUCH || button < 0 || button >= touches.Count)
            return false;
        position = touches[button].position;
        return true;
    }

    /// <summary>
    /// An iterator that reads State when it is enumerated, not when it is called, so go through it
    /// in the frame it is meant for. It yields the place in the list: with fingers 5 and 7 touching
    /// and 7 lifted, the number is 1, which suits GetPointerPosition with type and button but is
    /// not a finger's number.
    /// </summary>
    public static IEnumerable<PointerPositionParams> GetTouchUps()
    {
        var touches = State.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            if (IsLifted(touches[i]))
                yield return new PointerPositionParams(PointerTypes.TOUCH, i, touches[i].position);
        }
    }

    /// <summary>
    /// Yields one entry or none, as a sequence like that of GetTouchUps, and likewise reads State
    /// only when enumerated.
    /// </summary>
    public static IEnumerable<PointerPositionParams> GetMouseUps(int button)
    {
        if (State.GetMouseButtonUp(button))
            yield return new PointerPositionParams(PointerTypes.MOUSE, button, State.MousePosition);
    }

    /// <summary>
    /// A cancelled touch counts as lifted too, so a press that the system interrupts still gets its
    /// release.
    /// </summary>
    private static bool IsLifted(Touch touch) => touch.phase is TouchPhase.Ended or TouchPhase.Canceled;

    /// <summary>
    /// Searches by number because a finger's number is not its place: fingers 5 and 7 stand at
    /// places 0 and 1. On failure the touch is a default value and must not be used.
    /// </summary>
    private static bool TryGetTouch(int fingerId, out Touch touch)
    {
        foreach (var candidate in State.Touches)
        {
            if (candidate.fingerId != fingerId)
                continue;
            touch = candidate;
            return true;
        }

        touch = default;
        return false;
    }
}
