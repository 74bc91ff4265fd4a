using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Widgets;

/// <summary>Changes the mouse cursor over something that can be used.</summary>
public sealed class CursorHandler : Component, IPointerEnterHandler, IPointerExitHandler
{
    public CursorType cursorType = CursorType.Point;

    /// <summary>Only while this can be used. Where nothing is named, the control on the same object.</summary>
    public Control? trackSelectable;
    public bool interactable = true;

    private HandlerCursorSource? source;
    private bool isHovered;

    [Platform.Templates.NotAuthored]
    public bool Interactable
    {
        get => interactable && trackSelectable is null or { IsActiveAndEnabled: true, IsInteractable: true };
        set
        {
            interactable = value;
            UpdateCursor();
        }
    }

    public void UpdateCursor()
    {
        if (isHovered && Interactable)
        {
            if (source is null)
                Global.Cursors.AddCursorSource(source = new(Object, 0, cursorType));
        }
        else if (source is not null)
        {
            Global.Cursors.RemoveCursorSource(source);
            source = null;
        }
    }

    public void OnPointerEnter(PointerEvent pointer) => SetHovered(true);
    public void OnPointerExit(PointerEvent pointer) => SetHovered(false);

    protected override void OnCreate() => trackSelectable ??= Object.Get<Control>();
    protected override void OnDisable() => SetHovered(false);
    protected override void OnLateFrame(float deltaTime) => UpdateCursor();

    private void SetHovered(bool value)
    {
        if (isHovered == value)
            return;
        isHovered = value;
        UpdateCursor();
    }
}
