namespace Lumo.View.Models.Saving;

/// <summary>The graphics of a model in the interface.</summary>
public sealed class SerializableModelGroupUI : SerializableModelGroup;
