using Lumo.Platform.Pointers;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Widgets;

/// <summary>Does something when it is clicked.</summary>
public sealed class Button : Control, IPointerClickHandler
{
    public Action? OnClick { get; set; }

    /// <summary>The same, written in its template: "Component.Method".</summary>
    public SceneCall? Click { get; set; }

    /// <summary>Clicks it, if it can be used.</summary>
    public void Press()
    {
        if (!IsActiveAndEnabled || !IsInteractable)
            return;
        OnClick?.Invoke();
        Click?.Invoke(Object);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsMouseButNotLeft)
            Press();
    }
}
