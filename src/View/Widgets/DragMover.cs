using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;
using Lumo.Platform.Widgets;

namespace Lumo.View.Widgets;

/// <summary>A handle by which a panel is dragged about the screen.</summary>
public sealed class DragMover : Component, IPointerBeginDragHandler, IPointerDragHandler, IPointerEndDragHandler
{
    public Box? dragTarget;

    private readonly List<Canvas> canvasListCache = [];
    private Vector3 dragTargetOffset;
    private Vector2 screenSize;

    [NotAuthored] public bool Dragging { get; private set; }

    public void OnPointerBeginDrag(PointerEvent pointer)
    {
        if (!pointer.Hit.IsValid || dragTarget is null || UIHelper.GetRootCanvasNonAlloc(dragTarget, canvasListCache) is not { } canvas)
            return;
        Dragging = true;
        dragTargetOffset = new Vector3(canvas.ScreenToScene(pointer.Position), 0) - dragTarget.Object.Position;
    }

    public void OnPointerDrag(PointerEvent pointer)
    {
        if (!Dragging || dragTarget is null || UIHelper.GetRootCanvasNonAlloc(dragTarget, canvasListCache) is not { } canvas)
            return;
        dragTarget.Object.Position = new Vector3(canvas.ScreenToScene(pointer.Position), 0) - dragTargetOffset;
        UIHelper.LimitInsideScreen(dragTarget, canvas.Box);
    }

    public void OnPointerEndDrag(PointerEvent pointer) => Dragging = false;

    // A window that became narrower would keep its buttons out of reach.
    protected override void OnLateFrame(float deltaTime)
    {
        if (dragTarget is null || UIHelper.GetRootCanvasNonAlloc(dragTarget, canvasListCache) is not { Box: { } screen } || screen.Area.Size == screenSize)
            return;
        if (screenSize != Vector2.Zero)
            UIHelper.LimitInsideScreen(dragTarget, screen);
        screenSize = screen.Area.Size;
    }
}
