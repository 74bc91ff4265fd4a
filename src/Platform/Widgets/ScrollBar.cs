using Lumo.Platform.Pointers;

namespace Lumo.Platform.Widgets;

/// <summary>Shows how far down a view has scrolled, and moves it by its knob. It hides when there is nothing to scroll.</summary>
public sealed class ScrollBar : Control, IPointerDragHandler, IPointerScrollHandler
{
    public ScrollView? View { get; set; }

    /// <summary>Takes the part of the bar that is seen of the content.</summary>
    public Box? Knob { get; set; }

    /// <summary>The least part that it takes.</summary>
    public float LeastShare { get; set; } = 0.12f;

    public WidgetGroup? Group { get; set; }

    public void OnPointerDrag(PointerEvent pointer)
    {
        if (!IsPressed || View is null || Object.Get<Box>() is not { Canvas: { } canvas } bar)
            return;
        var unit = Math.Abs(Object.ToLocal(new(canvas.ScreenToScene(pointer.Delta), 0)).Y - Object.ToLocal(new(canvas.ScreenToScene(Vector2.Zero), 0)).Y);
        var way = Math.Max(1, bar.Height * (1 - Share(bar)));
        View.Offset += new Vector2(0, -MathF.CopySign(unit, pointer.Delta.Y) / way * View.Range.Y);
    }

    public void OnPointerScroll(PointerEvent pointer) => View?.OnPointerScroll(pointer);

    protected override void OnLateFrame(float deltaTime)
    {
        base.OnLateFrame(deltaTime);
        if (View is null || Knob is null || Object.Get<Box>() is not { } bar)
            return;
        var range = View.Range.Y;
        if (Group is not null)
            (Group.Opacity, Group.BlocksPointers) = range > 0.5f ? (1, true) : (0, false);
        var share = Share(bar);
        var low = range > 0 ? (1 - share) * (1 - View.Offset.Y / range) : 0;
        Knob.Anchors = new(Knob.Anchors.X, low, Knob.Anchors.Z, low + share);
    }

    private float Share(Box bar) => View!.Range.Y is var range && range <= 0 ? 1 : Math.Max(LeastShare, bar.Height / (bar.Height + range));
}
