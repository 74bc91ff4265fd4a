namespace Lumo.View.Models.Saving;

/// <summary>The graphics of a level's scenery.</summary>
public sealed class SerializableModelGroupArea : SerializableModelGroupRenderer;
