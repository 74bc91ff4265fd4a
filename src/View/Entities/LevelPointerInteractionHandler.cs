/*
 * Turns the platform's pointer callbacks into one event that carries this component, the pointer
 * and the kind of interaction. Enter and exit keep a list of the pointers over the view, down and
 * up a list of those pressed on it. UpdateHoldAndStreak reads these lists in each tick to raise
 * Stay, Hold and Streak, which have no callback of their own here. ResetData empties the lists
 * without telling anybody.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Entities;

/// <summary>Tells what pointers do to something on the lawn, in the words that held items understand.</summary>
public sealed class LevelPointerInteractionHandler : Component, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler,
    IPointerClickHandler, IPointerBeginDragHandler, IPointerDragHandler, IPointerEndDragHandler, IPointerDropHandler, IPointerReleaseHandler
{
    private readonly List<PointerEvent> hoveredPointerDatas = [];
    private readonly List<PointerEvent> pressedPointerDatas = [];
    private readonly List<PointerEvent> hoveredPointerDataBuffer = [];

    public event Action<LevelPointerInteractionHandler, PointerEvent, PointerInteraction>? OnPointerInteraction;

    /// <summary>Once in each tick: tells of the pointers that are still there, and of those that are held down.</summary>
    public void UpdateHoldAndStreak()
    {
        // Who hears of it may send pointers away.
        hoveredPointerDataBuffer.Clear();
        // The loop walks a copy because a listener that leads to OnPointerExit or ResetData
        // changes hoveredPointerDatas, and a List that changes during its own foreach throws.
        hoveredPointerDataBuffer.AddRange(hoveredPointerDatas);
        foreach (var pointer in hoveredPointerDataBuffer)
        {
            Tell(pointer, PointerInteraction.Stay);
            // Hold needs the pointer both over the view and pressed on it. The pressed list is
            // read live, so a Stay listener that calls ResetData also stops the Hold.
            if (Contains(pressedPointerDatas, pointer))
                Tell(pointer, PointerInteraction.Hold);
            // Asks InputHelper and not the pressed list, so Streak does not depend on a press that
            // began here.
            if (InputHelper.IsPointerHolding(pointer.PointerId))
                Tell(pointer, PointerInteraction.Streak);
        }
    }

    /// <summary>Forgets all pointers, for whoever comes next into this view.</summary>
    public void ResetData()
    {
        hoveredPointerDatas.Clear();
        pressedPointerDatas.Clear();
    }

    public bool IsHovered() => hoveredPointerDatas.Count > 0;
    public bool IsPressed() => pressedPointerDatas.Count > 0;
    public int GetHoveredPointerCount() => hoveredPointerDatas.Count;
    public PointerEvent GetHoveredPointerEventData(int index) => hoveredPointerDatas[index];

    public void OnPointerEnter(PointerEvent pointer)
    {
        // The list changes before the event goes out, so a listener that asks IsHovered already
        // gets the new answer. Exit, down and up keep the same order.
        hoveredPointerDatas.Add(pointer);
        Tell(pointer, PointerInteraction.Enter);
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        Remove(hoveredPointerDatas, pointer);
        Tell(pointer, PointerInteraction.Exit);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        pressedPointerDatas.Add(pointer);
        Tell(pointer, PointerInteraction.Down);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        Remove(pressedPointerDatas, pointer);
        Tell(pointer, PointerInteraction.Up);
    }

    public void OnPointerClick(PointerEvent pointer) => Tell(pointer, PointerInteraction.Click);
    public void OnPointerBeginDrag(PointerEvent pointer) => Tell(pointer, PointerInteraction.BeginDrag);
    public void OnPointerDrag(PointerEvent pointer) => Tell(pointer, PointerInteraction.Drag);
    public void OnPointerEndDrag(PointerEvent pointer) => Tell(pointer, PointerInteraction.EndDrag);
    public void OnPointerDrop(PointerEvent pointer) => Tell(pointer, PointerInteraction.Drop);
    public void OnPointerRelease(PointerEvent pointer) => Tell(pointer, PointerInteraction.Release);

    private void Tell(PointerEvent pointer, PointerInteraction interaction) => OnPointerInteraction?.Invoke(this, pointer, interaction);

    private static bool Contains(List<PointerEvent> pointers, PointerEvent pointer)
    {
        foreach (var other in pointers)
        {
            if (other.PointerId == pointer.PointerId)
                return true;
        }
        return false;
    }

    /// <summary>
    /// Matches by PointerId and not by object; an id that is not in the list changes nothing.
    /// </summary>
    private static void Remove(List<PointerEvent> pointers, PointerEvent pointer) => pointers.RemoveAll(other => other.PointerId == pointer.PointerId);
}
