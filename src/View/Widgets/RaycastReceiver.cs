using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Widgets;

/// <summary>Hears of each press that reaches it.</summary>
public sealed class RaycastReceiver : Component, IPointerDownHandler
{
    public event Action<PointerEvent>? OnPointerDown;

    void IPointerDownHandler.OnPointerDown(PointerEvent pointer) => OnPointerDown?.Invoke(pointer);
}
