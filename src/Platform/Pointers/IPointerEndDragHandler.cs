namespace Lumo.Platform.Pointers;

/// <summary>Hears when the drag that began on it ends.</summary>
public interface IPointerEndDragHandler
{
    void OnPointerEndDrag(PointerEvent pointer);
}
