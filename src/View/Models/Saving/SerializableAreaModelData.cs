namespace Lumo.View.Models.Saving;

/// <summary>The scenery of a level.</summary>
public sealed class SerializableAreaModelData : SerializableModelData
{
    public string? currentPreset;
    public SerializableModelUpdateGroup? updateGroup;
}
