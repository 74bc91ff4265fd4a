using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>Keeps the proportions of its box.</summary>
public sealed class AspectFitter : Component
{
    public AspectMode Mode { get; set; }

    /// <summary>Width for each unit of height.</summary>
    public float Ratio { get; set; } = 1;

    internal float Length(Box box, int axis, out bool isSettled)
    {
        isSettled = true;
        var ratio = Math.Max(1e-4f, Ratio);
        // Widths are found before heights: a width that hangs on a height goes by the last one, and is looked at again.
        var width = Mode switch
        {
            AspectMode.Width => axis == 0 ? box.AnchoredLength(0) : box.Width,
            AspectMode.Height => box.AnchoredLength(1) * ratio,
            AspectMode.InsideParent when box.Outer is { } outer => Math.Min(outer.Width, outer.Height * ratio),
            AspectMode.OverParent when box.Outer is { } outer => Math.Max(outer.Width, outer.Height * ratio),
            _ => box.Width,
        };
        if (axis == 0)
            return width;
        isSettled = Math.Abs(width - box.Width) < 0.01f;
        return width / ratio;
    }
}
