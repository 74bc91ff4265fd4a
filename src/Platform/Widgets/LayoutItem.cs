using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>Says what a box asks of the group that it stands in, in place of what its content asks for. -1 leaves that as it is.</summary>
public class LayoutItem : Component
{
    private static readonly Vector2 unset = new(-1, -1);

    public Vector2 Minimum { get; set; } = unset;
    public Vector2 Preferred { get; set; } = unset;

    /// <summary>Its share of the room that is left over.</summary>
    public Vector2 Flexible { get; set; } = unset;

    /// <summary>The most that its content may ask for.</summary>
    public Vector2 Maximum { get; set; } = unset;

    /// <summary>Stands outside of the group's order, at its own anchors.</summary>
    public bool Ignored { get; set; }

    internal LayoutSize Apply(LayoutSize size, int axis)
    {
        var most = Maximum.At(axis) >= 0 ? Maximum.At(axis) : float.MaxValue;
        var preferred = Preferred.At(axis) >= 0 ? Preferred.At(axis) : Math.Min(size.Preferred, most);
        return new(
            Minimum.At(axis) >= 0 ? Minimum.At(axis) : Math.Min(size.Minimum, most),
            // Nobody is content with less than he needs.
            Math.Max(preferred, Minimum.At(axis)),
            Flexible.At(axis) >= 0 ? Flexible.At(axis) : size.Flexible);
    }
}
