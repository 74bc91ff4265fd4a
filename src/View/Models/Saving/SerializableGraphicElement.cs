namespace Lumo.View.Models.Saving;

/// <summary>One piece of a model's graphics.</summary>
public abstract class SerializableGraphicElement;
