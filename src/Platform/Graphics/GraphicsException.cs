namespace Lumo.Platform.Graphics;

/// <summary>The machine cannot draw, or not in the way asked for.</summary>
public sealed class GraphicsException(string message) : Exception(message);
