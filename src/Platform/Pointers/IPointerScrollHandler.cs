namespace Lumo.Platform.Pointers;

/// <summary>Hears the wheel turn over it.</summary>
public interface IPointerScrollHandler
{
    void OnPointerScroll(PointerEvent pointer);
}
