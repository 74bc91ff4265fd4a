namespace Lumo.View.Models.Elements;

/// <summary>A shader value with its name; numbers stand in the first place.</summary>
internal readonly record struct ElementValue(string Name, ElementValueKind Kind, Vector4 Value);
