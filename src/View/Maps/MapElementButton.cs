/*
 * Raises OnClick with itself when an interactable element is clicked by an accepted pointer.
 * IsFirst is also the filter for MapButton's pointer events, so changing it changes both.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Widgets;

namespace Lumo.View.Maps;

/// <summary>Lets something on a map be clicked.</summary>
public sealed class MapElementButton : Control, IPointerClickHandler
{
    private const int LEFT_BUTTON = -1;
    private const int FIRST_TOUCH = 0;

    public event Action<MapElementButton>? OnClick;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsFirst(pointer) && IsInteractable)
            OnClick?.Invoke(this);
    }

    /// <summary>
    /// Ids -1 and 0 pass; an id of 1, such as a second finger, does not.
    /// </summary>
    internal static bool IsFirst(PointerEvent pointer) => pointer.PointerId is LEFT_BUTTON or FIRST_TOUCH;
}
