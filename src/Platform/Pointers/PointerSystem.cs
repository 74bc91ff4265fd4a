using Lumo.Platform.Input;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Pointers;

/// <summary>
/// Follows the mouse and the fingers, and tells the things under them. Widgets and colliders compete: what is drawn on top is
/// touched. A tree shares one of it: Tree.Share&lt;PointerSystem&gt;().
/// </summary>
public sealed partial class PointerSystem
{
    private const int MOUSE_BUTTONS = 3;
    private const float DOUBLE_CLICK = 0.4f;
    private const float SAME_PLACE = 0.01f;

    private readonly List<IPointerRaycaster> raycasters = [];
    private readonly List<PointerHit> hits = [];
    private readonly PointerEvent[] mouse = [new(-1), new(-2), new(-3)];
    private readonly List<PointerEvent> touches = [];

    /// <summary>What was pressed last, and how long ago.</summary>
    private PointerHit pressed;
    private float sincePress;

    /// <summary>How far a press may slip before it is a drag, as a share of the screen's height.</summary>
    public float DragDistance { get; set; } = 0.011f;

    /// <summary>Told of every press, wherever it lands, before the thing under it hears: for what closes when one presses elsewhere.</summary>
    public Action<PointerEvent>? OnPress { get; set; }

    /// <summary>Told of every click on something, before that hears of it.</summary>
    public Action<PointerEvent, SceneObject>? OnClick { get; set; }

    /// <summary>What the player does, as it was last taken.</summary>
    public InputState Input { get; private set; } = InputState.Current;

    /// <summary>The left mouse button's record, which also tells what the mouse is over.</summary>
    public PointerEvent Mouse => mouse[0];

    public void Add(IPointerRaycaster raycaster) => raycasters.Add(raycaster);
    public void Remove(IPointerRaycaster raycaster) => raycasters.Remove(raycaster);

    /// <summary>The record of a pointer that lives now: always for mouse buttons, for fingers while they touch.</summary>
    public PointerEvent? Find(int pointerId) =>
        pointerId is < 0 and >= -MOUSE_BUTTONS ? mouse[-1 - pointerId] : touches.Find(t => t.PointerId == pointerId);

    /// <summary>Everything that lies under a pointer's position, the topmost first.</summary>
    public void Raycast(PointerEvent pointer, List<PointerHit> found)
    {
        found.Clear();
        for (var i = 0; i < raycasters.Count; i++)
            raycasters[i].Raycast(pointer, found);
        // A few hits, mostly in order.
        for (var i = 1; i < found.Count; i++)
        {
            var hit = found[i];
            var place = i;
            for (; place > 0 && Compare(hit, found[place - 1]) > 0; place--)
                found[place] = found[place - 1];
            found[place] = hit;
        }
    }

    /// <summary>Takes what the player did in this frame, so many seconds after the last.</summary>
    public void Update(InputState input, float seconds)
    {
        Input = input;
        sincePress += seconds;
        UpdateMouse(input);
        foreach (var touch in input.Touches)
            UpdateTouch(touch);
    }

    /// <summary>Whether a pointer has moved too far since its press to click anything.</summary>
    public bool HasSlipped(PointerEvent pointer) => Vector2.Distance(pointer.Position, pointer.PressPosition) >= DragDistance * Camera.ScreenSize.Y;

    /// <summary>Ends the press for who got it, as something else moves with the pointer: the list it stands in, or all that lies around it.</summary>
    public static void LetGo(PointerEvent pointer)
    {
        var pressed = pointer.PressedObject;
        (pointer.PressedObject, pointer.ClickedObject) = (null, null);
        Send<IPointerUpHandler>(pressed, pointer, static (h, p) => h.OnPointerUp(p), true);
    }

    private static int Compare(in PointerHit a, in PointerHit b)
    {
        if (Ignores(a, b) != Ignores(b, a))
            return Ignores(a, b) ? 1 : -1;
        var cameras = (a.Camera?.Depth ?? 0).CompareTo(b.Camera?.Depth ?? 0);
        if (cameras != 0)
            return cameras;
        var order = a.Order.CompareTo(b.Order);
        return order != 0 ? order : DrawOrder.Compare(a.Object, b.Object);
    }

    private static bool Ignores(in PointerHit hit, in PointerHit other) => other.Layer >= 0 && (hit.Raycaster.BlockingMask >> other.Layer & 1) == 0;
}
