using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.MusicRoom;

/// <summary>Tells when the player lets go of the bar.</summary>
public sealed class MusicBar : Component, IPointerDownHandler, IPointerUpHandler
{
    public event Action? OnPointerUp;

    // Only who is pressed hears the release.
    void IPointerDownHandler.OnPointerDown(PointerEvent pointer)
    {
    }

    void IPointerUpHandler.OnPointerUp(PointerEvent pointer) => OnPointerUp?.Invoke();
}
