namespace Lumo.Platform.Windows;

/// <summary>The system cannot show a window: there is no screen, or no dialog of the kind.</summary>
public sealed class DisplayException(string message) : Exception(message);
