namespace Lumo.Platform.Pointers;

/// <summary>Hears when something that was dragged is let go over it.</summary>
public interface IPointerDropHandler
{
    void OnPointerDrop(PointerEvent pointer);
}
