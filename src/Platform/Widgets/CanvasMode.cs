namespace Lumo.Platform.Widgets;

/// <summary>Where a canvas lies.</summary>
public enum CanvasMode
{
    /// <summary>It fills its camera's view, whatever the window's size.</summary>
    Screen,
    /// <summary>It keeps its own size and place among the things of the scene.</summary>
    Scene,
}
