namespace Lumo.View.Models.Saving;

/// <summary>A model of the interface.</summary>
public sealed class SerializableUIModelData : SerializableModelData;
