namespace Lumo.Platform.Windows;

/// <summary>There is no screen to open a window on.</summary>
public sealed class DisplayException(string message) : Exception(message);
