namespace Lumo.View.Models.Saving;

/// <summary>A sorting group; it has no state of its own.</summary>
public sealed class SerializableSortinGroupElement : SerializableGraphicElement;
