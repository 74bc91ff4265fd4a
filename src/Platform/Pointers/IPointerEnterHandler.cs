namespace Lumo.Platform.Pointers;

/// <summary>Hears when a pointer comes over its object or anything below it.</summary>
public interface IPointerEnterHandler
{
    void OnPointerEnter(PointerEvent pointer);
}
