namespace Lumo.Platform.Widgets;

/// <summary>Children in cells of one size, row after row from the upper left.</summary>
public sealed class Grid : LayoutGroup
{
    public Vector2 Cell { get; set; } = new(100, 100);
    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 for as many as fit.</summary>
    public int Columns { get; set; }

    internal override LayoutSize Measure(Box box, int axis)
    {
        if (axis == 1)
        {
            var height = Length(1, (Count(box) + ColumnsIn(box) - 1) / ColumnsIn(box));
            return new(height, height);
        }
        return Columns > 0 ? new(Length(0, Columns), Length(0, Columns)) : new(Length(0, 1), Math.Max(Length(0, 1), box.Size.X));
    }

    internal override void Arrange(Box box, int axis)
    {
        var columns = ColumnsIn(box);
        var count = Count(box);
        var used = Length(axis, axis == 0 ? Math.Min(columns, count) : (count + columns - 1) / columns);
        var free = (axis == 0 ? box.Width : box.Height) - used;
        var i = 0;
        for (var child = First(box); child is not null; child = Next(child), i++)
        {
            var step = Cell.At(axis) + Spacing.At(axis);
            var start = axis == 0
                ? Padding.X + free * Share(0) + i % columns * step
                : box.Height - Padding.W - free * (1 - Share(1)) - i / columns * step - Cell.Y;
            child.Give(axis, start, Cell.At(axis));
        }
    }

    private int ColumnsIn(Box box)
    {
        if (Columns > 0)
            return Columns;
        var room = box.Width - Margins(0) + Spacing.X + 0.01f;
        return Math.Max(1, (int)(room / Math.Max(1e-3f, Cell.X + Spacing.X)));
    }

    private float Length(int axis, int cells) => Margins(axis) + Math.Max(0, cells * (Cell.At(axis) + Spacing.At(axis)) - Spacing.At(axis));

    private static int Count(Box box)
    {
        var count = 0;
        for (var child = First(box); child is not null; child = Next(child))
            count++;
        return count;
    }
}
