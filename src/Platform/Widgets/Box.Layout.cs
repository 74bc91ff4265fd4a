using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

public sealed partial class Box
{
    private Side x, y;
    private LayoutItem? item;
    private LayoutGroup? group;
    private ContentFitter? fitter;
    private AspectFitter? aspect;
    private ILayoutContent? content;
    private WidgetGroup? widgets;
    private BoxMask? mask;
    private bool isOnTop;

    /// <summary>The nearest box above, which need not be its parent's.</summary>
    internal Box? Above { get; private set; }

    /// <summary>The box of its parent; null where the parent has none, and is no more than a point.</summary>
    internal Box? Outer { get; private set; }

    internal Box? FirstChild { get; private set; }
    internal Box? NextSibling { get; private set; }
    internal Graphic? Graphic { get; private set; }
    internal ScrollView? ScrollView { get; private set; }

    /// <summary>Whether pointers can touch it, as far as the groups above say.</summary>
    internal bool IsTouchable { get; private set; }

    internal bool IsIgnored => item is { Ignored: true };

    /// <summary>What it asks for, as its group reckons with it.</summary>
    internal LayoutSize Measured(int axis) => SideOf(axis).Measured;

    /// <summary>Notes who is beside and above it. Children come after their parents, in their order.</summary>
    internal void Enter(Box? above, bool isDirect, ref Box? lastSibling)
    {
        (Above, Outer, FirstChild, NextSibling) = (above, isDirect ? above : null, null, null);
        (item, group, fitter, aspect, content) = (null, null, null, null, null);
        (widgets, mask, Graphic, ScrollView, isOnTop) = (null, null, null, null, false);
        (x.IsGiven, y.IsGiven) = (false, false);
        foreach (var component in Object.ComponentSpan)
        {
            if (!component.Enabled)
                continue;
            switch (component)
            {
                case LayoutItem i: item = i; break;
                case LayoutGroup g: group = g; break;
                case ContentFitter f: fitter = f; break;
                case AspectFitter a: aspect = a; break;
                case WidgetGroup w: widgets = w; break;
                case BoxMask m: mask = m; break;
                case Graphic g: Graphic = g; break;
                case ScrollView s: ScrollView = s; break;
                case SortingGroup { SortAtRoot: true }: isOnTop = true; break;
            }
            content = component as ILayoutContent ?? content;
        }
        if (Outer is null)
            return;
        if (lastSibling is null)
            Outer.FirstChild = this;
        else
            lastSibling.NextSibling = this;
        lastSibling = this;
    }

    /// <summary>Asks its content, when all below it has been asked.</summary>
    internal void Measure(int axis)
    {
        var own = Size.At(axis);
        var size = new LayoutSize(own, own);
        if (content is not null)
            size = content.Measure(this, axis);
        if (group is not null)
            size = content is null ? group.Measure(this, axis) : LayoutSize.Max(size, group.Measure(this, axis));
        SideOf(axis).Measured = item?.Apply(size, axis) ?? size;
    }

    /// <summary>Takes its place, when all above it have theirs. False when the other side has to be looked at again.</summary>
    internal bool Settle(int axis)
    {
        ref var side = ref SideOf(axis);
        var isSettled = true;
        var length = side.IsGiven ? side.GivenLength : Math.Max(0, OwnLength(axis, out isSettled));
        var pivot = Pivot.At(axis);
        var now = Area;
        area = axis == 0 ? now with { X = -pivot * length, Width = length } : now with { Y = -pivot * length, Height = length };
        if (Outer is not null || Above is not null)
        {
            var point = side.IsGiven ? Outer!.Low(axis) + side.GivenStart + pivot * length : PointOfAnchors(axis, Outer);
            var offset = side.IsGiven ? 0 : Position.At(axis);
            anchorPoint = anchorPoint.With(axis, point);
            MoveTo(Object.LocalPosition.XY.With(axis, point + offset));
        }
        group?.Arrange(this, axis);
        return isSettled;
    }

    /// <summary>Takes over how visible it is from what lies above, when everything has its place.</summary>
    internal void Inherit()
    {
        Opacity = (Above?.Opacity ?? 1) * (widgets?.Opacity ?? 1);
        IsTouchable = (Above?.IsTouchable ?? true) && widgets is not { BlocksPointers: false };
        // What is drawn on top of everything, such as an open list, reaches beyond the masks.
        Clip = isOnTop ? null : Above is { mask: { } above } ? above.Cut(Above) : Above?.Clip;
    }

    /// <summary>Its group tells it where it lies, measured from the group's left or lower edge.</summary>
    internal void Give(int axis, float start, float length)
    {
        ref var side = ref SideOf(axis);
        (side.IsGiven, side.GivenStart, side.GivenLength) = (true, start, length);
    }

    /// <summary>Makes it fill a view, as the outermost box of a screen does.</summary>
    internal void Fill(Vector2 size) => (Size, Anchors) = (size, middle);

    private float Low(int axis) => axis == 0 ? Area.X : Area.Y;
    private float Length(int axis) => axis == 0 ? Area.Width : Area.Height;

    private float PointOfAnchors(int axis, Box? outer)
    {
        if (outer is null)
            return 0;
        var (low, high) = (Anchors.Low(axis), Anchors.High(axis));
        return outer.Low(axis) + outer.Length(axis) * (low + (high - low) * Pivot.At(axis));
    }

    private float OwnLength(int axis, out bool isSettled)
    {
        isSettled = true;
        if (aspect is not null)
            return aspect.Length(this, axis, out isSettled);
        return fitter?.Length(axis, Measured(axis)) ?? AnchoredLength(axis);
    }

    internal float AnchoredLength(int axis) =>
        Size.At(axis) + (Outer is null ? 0 : (Anchors.High(axis) - Anchors.Low(axis)) * Outer.Length(axis));

    private ref Side SideOf(int axis)
    {
        if (axis == 0)
            return ref x;
        return ref y;
    }

    private struct Side
    {
        public LayoutSize Measured;
        public bool IsGiven;
        public float GivenStart;
        public float GivenLength;
    }
}
