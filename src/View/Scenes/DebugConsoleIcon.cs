using Lumo.Platform.Pointers;
using Lumo.Platform.Widgets;

namespace Lumo.View.Scenes;

/// <summary>Opens the debug console. It can be dragged out of the way.</summary>
public sealed class DebugConsoleIcon : Control, IPointerClickHandler
{
    public event Action<DebugConsoleIcon>? OnClick;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable && !pointer.IsDragging)
            OnClick?.Invoke(this);
    }
}
