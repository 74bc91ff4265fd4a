namespace Lumo.Platform.Text;

/// <summary>A part of a text that leads somewhere, by its first character and their count.</summary>
public readonly record struct TextLink(string Id, int First, int Count);
