namespace Lumo.Platform.Pointers;

/// <summary>Hears when a pointer leaves its object with all below it.</summary>
public interface IPointerExitHandler
{
    void OnPointerExit(PointerEvent pointer);
}
