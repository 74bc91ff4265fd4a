namespace Lumo.Platform.Widgets;

/// <summary>One child after the other. Each gets what it would like if there is room, shares what is left, and gives way down to its least.</summary>
public abstract class LineGroup : LayoutGroup
{
    public float Spacing { get; set; }

    /// <summary>Shares out what is left among all of them, as if each had asked for it.</summary>
    public bool Expand { get; set; }

    /// <summary>Makes them as wide as the column, or as high as the row.</summary>
    public bool Stretch { get; set; }

    /// <summary>Begins at the other end.</summary>
    public bool IsReversed { get; set; }

    private protected abstract int Along { get; }

    internal override LayoutSize Measure(Box box, int axis)
    {
        float minimum = 0, preferred = 0, flexible = 0;
        var count = 0;
        for (var child = First(box); child is not null; child = Next(child))
        {
            var size = child.Measured(axis);
            if (axis == Along)
                (minimum, preferred, flexible) = (minimum + size.Minimum, preferred + size.Preferred, flexible + size.Flexible);
            else
                (minimum, preferred, flexible) = (Math.Max(minimum, size.Minimum), Math.Max(preferred, size.Preferred), Math.Max(flexible, size.Flexible));
            count++;
        }
        var around = Margins(axis) + (axis == Along ? Spacing * Math.Max(0, count - 1) : 0);
        return new(minimum + around, preferred + around, flexible);
    }

    internal override void Arrange(Box box, int axis)
    {
        var room = (axis == 0 ? box.Width : box.Height) - Margins(axis);
        if (axis == Along)
            ArrangeAlong(box, axis, room);
        else
            ArrangeAcross(box, axis, room);
    }

    private void ArrangeAcross(Box box, int axis, float room)
    {
        for (var child = First(box); child is not null; child = Next(child))
        {
            var size = child.Measured(axis);
            var length = Stretch || size.Flexible > 0 ? room : Math.Clamp(room, Math.Min(size.Minimum, size.Preferred), size.Preferred);
            child.Give(axis, Padding.Low(axis) + (room - length) * Share(axis), length);
        }
    }

    private void ArrangeAlong(Box box, int axis, float room)
    {
        float minimum = 0, preferred = 0, flexible = 0;
        var count = 0;
        for (var child = First(box); child is not null; child = Next(child))
        {
            var size = child.Measured(axis);
            (minimum, preferred, flexible) = (minimum + size.Minimum, preferred + size.Preferred, flexible + Flexible(size));
            count++;
        }
        room -= Spacing * Math.Max(0, count - 1);
        var left = room - preferred;
        var part = left >= 0 ? 1 : preferred > minimum ? Math.Clamp((room - minimum) / (preferred - minimum), 0, 1) : 0;
        // Columns begin at the top.
        var isFromHighEnd = IsReversed == (axis == 0);
        var place = left > 0 && flexible == 0 ? left * (isFromHighEnd ? 1 - Share(axis) : Share(axis)) : 0;
        place += isFromHighEnd ? Padding.High(axis) : Padding.Low(axis);
        for (var child = First(box); child is not null; child = Next(child))
        {
            var size = child.Measured(axis);
            var length = size.Minimum + (size.Preferred - size.Minimum) * part;
            if (left > 0 && flexible > 0)
                length += left * Flexible(size) / flexible;
            child.Give(axis, isFromHighEnd ? (axis == 0 ? box.Width : box.Height) - place - length : place, length);
            place += length + Spacing;
        }
    }

    private float Flexible(LayoutSize size) => Expand ? Math.Max(1, size.Flexible) : size.Flexible;
}
