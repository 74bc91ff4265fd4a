namespace Lumo.Platform.Widgets;

/// <summary>A component whose content decides how large its box should be, as text does.</summary>
public interface ILayoutContent
{
    /// <summary>What it asks for: axis 0 is the width, 1 the height. When the height is asked for, the box has its width.</summary>
    LayoutSize Measure(Box box, int axis);
}
