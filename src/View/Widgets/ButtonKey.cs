using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Widgets;

/// <summary>A key that clicks a button, as long as the mouse could do it too: nothing may lie over its middle.</summary>
public sealed class ButtonKey : Component
{
    public KeyCode key = KeyCode.Escape;

    private readonly PointerEvent pointer = new(-1);
    private readonly List<PointerHit> hits = [];
    private bool isNew;

    // The key that opened a page must not close it.
    protected override void OnEnable() => isNew = true;

    protected override void OnLateFrame(float deltaTime)
    {
        var pointers = Tree.Share<PointerSystem>();
        if (!isNew && pointers.Input.GetKeyDown(key) && IsOnTop(pointers) && pointers.Input.TakeKeyDown(key))
            Object.Get<IPointerClickHandler>()?.OnPointerClick(pointer);
        isNew = false;
    }

    private bool IsOnTop(PointerSystem pointers)
    {
        if (Object.Get<Box>() is not { Canvas.EventCamera: { } camera } box)
            return false;
        pointer.Position = camera.WorldToScreenPoint(new(box.SceneArea.Center, 0));
        pointers.Raycast(pointer, hits);
        return hits is [{ Object: var first }, ..] && first.GetInParents<ButtonKey>() == this;
    }
}
