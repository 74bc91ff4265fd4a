namespace Lumo.Platform.Windows;

/// <summary>A size in pixels that a screen can show, and how often a second.</summary>
public readonly record struct DisplayMode(int Width, int Height, float RefreshRate);
