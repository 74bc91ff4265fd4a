namespace Lumo.Platform.Pointers;

/// <summary>Hears when a pointer was pressed and released on it.</summary>
public interface IPointerClickHandler
{
    void OnPointerClick(PointerEvent pointer);
}
