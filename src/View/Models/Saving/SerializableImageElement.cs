namespace Lumo.View.Models.Saving;

/// <summary>A picture of the interface; it has no state of its own.</summary>
public sealed class SerializableImageElement : SerializableGraphicElement;
