namespace Lumo.Platform.Art;

/// <summary>Finds places for rectangles on one page, each as low as it fits.</summary>
internal sealed class SkylinePacker(int size)
{
    // The upper edge of what is placed, from left to right.
    private readonly List<(int X, int Y, int Width)> skyline = [(0, 0, size)];

    public bool TryPlace(int width, int height, out int x, out int y)
    {
        (x, y) = (0, int.MaxValue);
        var best = -1;
        for (var i = 0; i < skyline.Count; i++)
        {
            if (Fit(i, width) is { } top && top + height <= size && top < y)
                (best, x, y) = (i, skyline[i].X, top);
        }
        if (best < 0)
            return false;
        Cover(best, x, y + height, width);
        return true;
    }

    private int? Fit(int first, int width)
    {
        if (skyline[first].X + width > size)
            return null;
        var top = 0;
        for (int i = first, left = width; left > 0; i++)
        {
            top = Math.Max(top, skyline[i].Y);
            left -= skyline[i].Width;
        }
        return top;
    }

    private void Cover(int first, int x, int top, int width)
    {
        skyline.Insert(first, (x, top, width));
        for (var i = first + 1; i < skyline.Count;)
        {
            var (start, y, length) = skyline[i];
            var hidden = x + width - start;
            if (hidden <= 0)
                break;
            if (hidden < length)
            {
                skyline[i] = (start + hidden, y, length - hidden);
                break;
            }
            skyline.RemoveAt(i);
        }
        MergeWithNext(first);
        MergeWithNext(first - 1);
    }

    private void MergeWithNext(int i)
    {
        if (i < 0 || i + 1 >= skyline.Count || skyline[i].Y != skyline[i + 1].Y)
            return;
        skyline[i] = skyline[i] with { Width = skyline[i].Width + skyline[i + 1].Width };
        skyline.RemoveAt(i + 1);
    }
}
