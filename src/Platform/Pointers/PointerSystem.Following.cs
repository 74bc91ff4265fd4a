using Lumo.Platform.Input;
using Lumo.Platform.Rendering;

namespace Lumo.Platform.Pointers;

public sealed partial class PointerSystem
{
    private void UpdateMouse(InputState input)
    {
        // With a finger on the screen, systems move the mouse along with it.
        if (!input.HasMouse || input.Touches.Count > 0)
        {
            foreach (var pointer in mouse)
                Release(pointer, true);
            Leave(Mouse);
            return;
        }
        Move(Mouse, input.MousePosition);
        for (var button = 0; button < MOUSE_BUTTONS; button++)
        {
            var pointer = mouse[button];
            if (button > 0)
                (pointer.Delta, pointer.Position, pointer.Hit) = (Mouse.Delta, Mouse.Position, Mouse.Hit);
            pointer.Scroll = input.Wheel;
            bool isDown = input.GetMouseButtonDown(button), isUp = input.GetMouseButtonUp(button), isHeld = input.GetMouseButton(button);
            // Both in one frame: a button that is held now was released first.
            if (isUp && isHeld)
                Release(pointer, !input.HasFocus);
            if (isDown)
                Press(pointer);
            Drag(pointer);
            if (isUp && !isHeld)
                Release(pointer, !input.HasFocus);
        }
        if (input.Wheel != Vector2.Zero)
            Send<IPointerScrollHandler>(FindHandler<IPointerScrollHandler>(Mouse.Hit.Object), Mouse, static (h, p) => h.OnPointerScroll(p));
    }

    private void UpdateTouch(in Touch touch)
    {
        var pointer = Find(touch.FingerId);
        if (pointer is null)
            touches.Add(pointer = new(touch.FingerId) { Position = touch.Position });
        Move(pointer, touch.Position);
        if (touch.Phase == TouchPhase.Began)
            Press(pointer);
        Drag(pointer);
        if (touch.Phase is not (TouchPhase.Ended or TouchPhase.Canceled))
            return;
        Release(pointer, touch.Phase == TouchPhase.Canceled);
        Leave(pointer);
        touches.Remove(pointer);
    }

    private void Move(PointerEvent pointer, Vector2 position)
    {
        (pointer.Delta, pointer.Position) = (position - pointer.Position, position);
        Raycast(pointer, hits);
        pointer.Hit = hits.Count > 0 ? hits[0] : default;
        Hover(pointer, pointer.Hit.Object);
    }

    private void Leave(PointerEvent pointer)
    {
        pointer.Hit = default;
        Hover(pointer, null);
    }

    /// <summary>Says good-bye to what the pointer left, from the inside out, and greets what it came to, from the outside in.</summary>
    private static void Hover(PointerEvent pointer, Scenes.SceneObject? over)
    {
        var entered = pointer.Entered;
        if (entered.Count > 0 && entered[^1] == over)
            return;
        for (var i = entered.Count - 1; i >= 0; i--)
        {
            var left = entered[i];
            if (left.Holds(over))
                break;
            entered.RemoveAt(i);
            Send<IPointerExitHandler>(left, pointer, static (h, p) => h.OnPointerExit(p), true);
        }
        var known = entered.Count;
        for (var above = over; above is not null && (known == 0 || above != entered[known - 1]); above = above.Parent)
            entered.Insert(known, above);
        for (var i = known; i < entered.Count; i++)
            Send<IPointerEnterHandler>(entered[i], pointer, static (h, p) => h.OnPointerEnter(p));
    }

    private void Press(PointerEvent pointer)
    {
        (pointer.IsPressed, pointer.IsDragging, pointer.PressPosition, pointer.PressHit) = (true, false, pointer.Position, pointer.Hit);
        var hit = pointer.Hit.Object;
        // A button just where the last one lay seems to be still there: "Back" leads out of several pages.
        pointer.IsSecondClick = sincePress < DOUBLE_CLICK && pressed is { IsValid: true, Layer: < 0, Object.IsActive: false }
            && Vector2.Distance(pressed.ScreenPosition, pointer.Position) < DragDistance * Camera.ScreenSize.Y
            && hit is not null && Vector3.Distance(pressed.Object.Position, hit.Position) > SAME_PLACE;
        // Who only listens for releases gets those of presses on it as well.
        pointer.PressedObject = FindHandler<IPointerDownHandler>(hit) ?? FindHandler<IPointerUpHandler>(hit);
        pointer.ClickedObject = pointer.IsSecondClick ? null : FindHandler<IPointerClickHandler>(hit);
        pointer.DraggedObject = FindHandler<IPointerDragHandler>(hit);
        // A press that nobody gets closes nothing: a curtain goes by itself.
        (pressed, sincePress) = ((pointer.PressedObject ?? pointer.ClickedObject) is null ? default : pointer.Hit, 0);
        OnPress?.Invoke(pointer);
        Send<IPointerDownHandler>(pointer.PressedObject, pointer, static (h, p) => h.OnPointerDown(p));
    }

    private void Drag(PointerEvent pointer)
    {
        if (!pointer.IsPressed || pointer.DraggedObject is not { } dragged)
            return;
        if (!pointer.IsDragging)
        {
            if (!HasSlipped(pointer))
                return;
            pointer.IsDragging = true;
            if (pointer.PressedObject != dragged)
                LetGo(pointer);
            Send<IPointerBeginDragHandler>(dragged, pointer, static (h, p) => h.OnPointerBeginDrag(p));
        }
        if (pointer.Delta != Vector2.Zero)
            Send<IPointerDragHandler>(dragged, pointer, static (h, p) => h.OnPointerDrag(p));
    }

    private void Release(PointerEvent pointer, bool isCanceled)
    {
        if (!pointer.IsPressed)
            return;
        pointer.IsPressed = false;
        var clicked = pointer.ClickedObject;
        LetGo(pointer);
        if (!isCanceled && clicked is not null && clicked == FindHandler<IPointerClickHandler>(pointer.Hit.Object))
        {
            OnClick?.Invoke(pointer, clicked);
            Send<IPointerClickHandler>(clicked, pointer, static (h, p) => h.OnPointerClick(p));
        }
        if (pointer.IsDragging)
        {
            if (!isCanceled)
                Send<IPointerDropHandler>(FindHandler<IPointerDropHandler>(pointer.Hit.Object), pointer, static (h, p) => h.OnPointerDrop(p));
            pointer.IsDragging = false;
            Send<IPointerEndDragHandler>(pointer.DraggedObject, pointer, static (h, p) => h.OnPointerEndDrag(p), true);
        }
        pointer.DraggedObject = null;
    }
}
