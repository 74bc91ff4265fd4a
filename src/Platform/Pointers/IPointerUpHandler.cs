namespace Lumo.Platform.Pointers;

/// <summary>Hears when a pointer that was pressed on it is released, wherever that is.</summary>
public interface IPointerUpHandler
{
    void OnPointerUp(PointerEvent pointer);
}
