namespace Lumo.Platform.Pointers;

/// <summary>Hears when a pointer is pressed on it.</summary>
public interface IPointerDownHandler
{
    void OnPointerDown(PointerEvent pointer);
}
