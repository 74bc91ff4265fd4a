namespace Lumo.Engine.Callbacks;

/// <summary>For events without arguments.</summary>
public record struct EmptyCallbackParams;
