using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>Makes its box as large as what it holds.</summary>
public sealed class ContentFitter : Component
{
    public Fit Horizontal { get; set; }
    public Fit Vertical { get; set; }

    internal float? Length(int axis, LayoutSize measured) => (axis == 0 ? Horizontal : Vertical) switch
    {
        Fit.Minimum => measured.Minimum,
        Fit.Preferred => measured.Preferred,
        _ => null,
    };
}
