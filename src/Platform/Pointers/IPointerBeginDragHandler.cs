namespace Lumo.Platform.Pointers;

/// <summary>Hears when a pointer that was pressed on it begins to move away.</summary>
public interface IPointerBeginDragHandler
{
    void OnPointerBeginDrag(PointerEvent pointer);
}
