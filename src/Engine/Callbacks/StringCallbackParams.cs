namespace Lumo.Engine.Callbacks;

/// <summary>For events about a text.</summary>
public record struct StringCallbackParams(string text);
