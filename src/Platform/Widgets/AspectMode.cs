namespace Lumo.Platform.Widgets;

/// <summary>What decides the size of a box that keeps its proportions.</summary>
public enum AspectMode
{
    Width,
    Height,
    /// <summary>As large as fits into the parent.</summary>
    InsideParent,
    /// <summary>As small as covers the parent.</summary>
    OverParent,
}
