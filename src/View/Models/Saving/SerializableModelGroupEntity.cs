namespace Lumo.View.Models.Saving;

/// <summary>The graphics of an entity's model.</summary>
public sealed class SerializableModelGroupEntity : SerializableModelGroupRenderer;
