/*
 * Turns the platform's drag and scroll callbacks into plain events, so that other code can follow
 * them without being a handler itself. Each callback hands its PointerEvent on as it came, and
 * does nothing while nobody subscribes. Pointers are not filtered by id here, so a listener that
 * wants to follow a single finger has to check the id.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Maps;

/// <summary>The ground of a map, where nothing else is.</summary>
public sealed class MapRaycastReceiver : Component, IPointerBeginDragHandler, IPointerDragHandler, IPointerEndDragHandler, IPointerScrollHandler
{
    public event Action<PointerEvent>? OnBeginDrag;
    public event Action<PointerEvent>? OnDrag;
    public event Action<PointerEvent>? OnEndDrag;
    public event Action<PointerEvent>? OnScroll;

    void IPointerBeginDragHandler.OnPointerBeginDrag(PointerEvent pointer) => OnBeginDrag?.Invoke(pointer);
    void IPointerDragHandler.OnPointerDrag(PointerEvent pointer) => OnDrag?.Invoke(pointer);
    void IPointerEndDragHandler.OnPointerEndDrag(PointerEvent pointer) => OnEndDrag?.Invoke(pointer);
    void IPointerScrollHandler.OnPointerScroll(PointerEvent pointer) => OnScroll?.Invoke(pointer);
}
