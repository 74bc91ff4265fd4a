namespace Lumo.View.Models.Saving;

/// <summary>A model of the level's world.</summary>
public sealed class SerializableSpriteModelData : SerializableModelData;
