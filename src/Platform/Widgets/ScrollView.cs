using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Widgets;

/// <summary>
/// Moves a larger box behind its own. Drags may start on it or be handed to it by what lies in it: call its handlers with
/// the pointer.
/// </summary>
public sealed class ScrollView : Component, IPointerDownHandler, IPointerBeginDragHandler, IPointerDragHandler, IPointerEndDragHandler, IPointerScrollHandler
{
    private const float SLOWING = 5;
    private const float SLOWEST = 8;

    // A hand is asked less often than a fast screen shows frames: its speed is that of the last 25 ms, not of a frame.
    private const float FOLLOWING = 40;

    private Vector2 offset;
    private Vector2 speed;
    private Vector2 dragged;
    private bool isDragged;

    /// <summary>What is moved, a child of this object.</summary>
    public Box? Content { get; set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Units for each turn of the wheel.</summary>
    public float WheelStep { get; set; } = 60;

    public Action<Vector2>? OnValueChanged { get; set; }

    /// <summary>How far it has moved from the content's upper left, to the right and down.</summary>
    [NotAuthored]
    public Vector2 Offset
    {
        get => offset;
        set
        {
            var before = offset;
            SetSilently(value);
            if (offset != before)
                OnValueChanged?.Invoke(offset);
        }
    }

    /// <summary>The farthest that it can move.</summary>
    public Vector2 Range => Content is { } content && Object.Get<Box>() is { } view
        ? new(Horizontal ? Math.Max(0, content.Width - view.Width) : 0, Vertical ? Math.Max(0, content.Height - view.Height) : 0)
        : Vector2.Zero;

    /// <summary>Moves it without telling anybody.</summary>
    public void SetSilently(Vector2 value)
    {
        offset = Vector2.Max(Vector2.Zero, Vector2.Min(value, Range));
        Place();
    }

    public void OnPointerDown(PointerEvent pointer) => speed = Vector2.Zero;

    public void OnPointerBeginDrag(PointerEvent pointer) => (isDragged, speed, dragged) = (true, Vector2.Zero, Vector2.Zero);

    public void OnPointerDrag(PointerEvent pointer)
    {
        if (!isDragged || Object.Get<Box>()?.Canvas is not { } canvas)
            return;
        Vector2 from = ToLocal(pointer.Position - pointer.Delta), to = ToLocal(pointer.Position);
        var step = new Vector2(Horizontal ? from.X - to.X : 0, Vertical ? to.Y - from.Y : 0);
        dragged += step;
        Offset += step;

        Vector2 ToLocal(Vector2 pixel) => Object.ToLocal(new(canvas.ScreenToScene(pixel), Object.Depth)).XY;
    }

    public void OnPointerEndDrag(PointerEvent pointer) => isDragged = false;

    public void OnPointerScroll(PointerEvent pointer)
    {
        speed = Vector2.Zero;
        // A wheel that only turns one way moves what can be moved.
        var turns = pointer.Scroll;
        Offset += new Vector2(turns.X - (Vertical ? 0 : turns.Y), -turns.Y) * WheelStep;
    }

    /// <summary>Puts the content where it belongs, when both have their sizes.</summary>
    internal void Place()
    {
        if (Content is not { } content || content.Object.Parent != Object || Object.Get<Box>() is not { } view)
            return;
        offset = Vector2.Max(Vector2.Zero, Vector2.Min(offset, Range));
        Rect inner = content.Area, outer = view.Area;
        var place = content.Object.LocalPosition;
        content.Position += new Vector2(
            Horizontal ? outer.X - offset.X - inner.X - place.X : 0,
            Vertical ? outer.YMax + offset.Y - inner.YMax - place.Y : 0);
    }

    protected override void OnDisable() => (isDragged, speed) = (false, Vector2.Zero);

    protected override void OnLateFrame(float deltaTime)
    {
        // It moves on when it is let go, whatever the game's time does.
        var time = Tree.UnscaledDeltaTime;
        if (time <= 0)
            return;
        if (isDragged)
        {
            speed = Vector2.Lerp(speed, dragged / time, 1 - MathF.Exp(-FOLLOWING * time));
            dragged = Vector2.Zero;
        }
        else if (speed != Vector2.Zero)
        {
            Offset += speed * time;
            speed *= MathF.Exp(-SLOWING * time);
            if (speed.Magnitude < SLOWEST)
                speed = Vector2.Zero;
        }
    }
}
