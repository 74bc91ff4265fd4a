namespace Lumo.Host.Components;

/// <summary>A text that was shown over the lawn, as it stands in the code.</summary>
public record Advice(string Context, string Text, int Priority, int Timeout, string[] Arguments);
