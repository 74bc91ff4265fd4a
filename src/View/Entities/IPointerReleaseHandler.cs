using Lumo.Platform.Pointers;

namespace Lumo.View.Entities;

/// <summary>Hears when a pointer is let go over it, wherever it was pressed. The level tells of it.</summary>
public interface IPointerReleaseHandler
{
    void OnPointerRelease(PointerEvent pointer);
}
