using Lumo.Platform.Widgets;

namespace Lumo.View.Widgets;

/// <summary>Gives its box the size that its content asks for, up to a limit.</summary>
public sealed class LayoutSizeLimiter : LayoutItem
{
    /// <summary>-1 for none.</summary>
    public float maxWidth { get => Maximum.X; set => Maximum = Maximum with { X = value }; }

    /// <summary>-1 for none.</summary>
    public float maxHeight { get => Maximum.Y; set => Maximum = Maximum with { Y = value }; }

    protected override void OnCreate()
    {
        var fitter = Object.Get<ContentFitter>() ?? Object.Add(new ContentFitter());
        if (maxWidth >= 0)
            fitter.Horizontal = Fit.Preferred;
        if (maxHeight >= 0)
            fitter.Vertical = Fit.Preferred;
    }
}
