namespace Lumo.Platform.Windows;

/// <summary>How a window lies on the screen.</summary>
/// <param name="Width">In the system's units, as the height.</param>
/// <param name="Mode">What the screen is switched to while the window fills it; nothing for what it shows anyway.</param>
public readonly record struct WindowPlace(int Width, int Height, bool IsMaximized = false, bool IsFullScreen = false, DisplayMode? Mode = null);
