using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>Puts the boxes of its object's children in order.</summary>
public abstract class LayoutGroup : Component
{
    /// <summary>Free room at the edges: left, bottom, right, top.</summary>
    public Vector4 Padding { get; set; }

    /// <summary>Where the children lie when they do not fill it.</summary>
    public Alignment Alignment { get; set; }

    internal abstract LayoutSize Measure(Box box, int axis);

    /// <summary>Gives the children their places along one axis, when the group has its own.</summary>
    internal abstract void Arrange(Box box, int axis);

    private protected float Margins(int axis) => Padding.Low(axis) + Padding.High(axis);

    /// <summary>0 for the low side, 1 for the high one.</summary>
    private protected float Share(int axis) => axis == 0 ? (int)Alignment % 3 / 2f : 1 - (int)Alignment / 3 / 2f;

    private protected static Box? First(Box box) => Skip(box.FirstChild);
    private protected static Box? Next(Box box) => Skip(box.NextSibling);

    private static Box? Skip(Box? child)
    {
        while (child is { IsIgnored: true })
            child = child.NextSibling;
        return child;
    }
}
