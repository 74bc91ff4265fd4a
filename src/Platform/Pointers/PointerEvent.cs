using Lumo.Platform.Scenes;

namespace Lumo.Platform.Pointers;

/// <summary>
/// A pointer and what it is doing: a mouse button or a finger. There is one of it as long as the pointer lives, and it always
/// tells how things stand now.
/// </summary>
public sealed class PointerEvent(int pointerId)
{
    /// <summary>-1 for the left mouse button, -2 for the right, -3 for the middle one; fingers count from 0.</summary>
    public int PointerId { get; } = pointerId;

    public bool IsTouch => PointerId >= 0;

    /// <summary>Only the left one presses things, as any finger does.</summary>
    public bool IsMouseButNotLeft => PointerId < -1;

    /// <summary>In pixels from the window's lower left.</summary>
    public Vector2 Position { get; set; }

    /// <summary>How far it moved in this frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where it was pressed last.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>Turns of the wheel in this frame.</summary>
    public Vector2 Scroll { get; internal set; }

    /// <summary>What lies on top under it; not valid where nothing does.</summary>
    public PointerHit Hit { get; set; }

    /// <summary>What lay under it when it was pressed.</summary>
    public PointerHit PressHit { get; internal set; }

    public bool IsPressed { get; internal set; }

    /// <summary>
    /// Whether it was pressed right after a press there that closed a window. Who clicks twice means nothing that lay behind it.
    /// </summary>
    public bool IsSecondClick { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Who got the press, and gets its release.</summary>
    public SceneObject? PressedObject { get; internal set; }

    /// <summary>Who is dragged, or would be.</summary>
    public SceneObject? DraggedObject { get; internal set; }

    /// <summary>Who is clicked if the release comes over it too.</summary>
    internal SceneObject? ClickedObject { get; set; }

    /// <summary>All that it is over: the thing it hits and those that hold it.</summary>
    internal List<SceneObject> Entered { get; } = [];

    /// <summary>Keeps a press from whatever it lands on. For those whom <see cref="PointerSystem.OnPress"/> tells of it.</summary>
    internal void TakePress() => (PressedObject, ClickedObject, DraggedObject) = (null, null, null);
}
