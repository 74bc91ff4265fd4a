namespace Lumo.Platform.Pointers;

/// <summary>Can be dragged: hears each move of a pointer that was pressed on it.</summary>
public interface IPointerDragHandler
{
    void OnPointerDrag(PointerEvent pointer);
}
