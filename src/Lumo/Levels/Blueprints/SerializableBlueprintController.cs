namespace Lumo.Levels.Blueprints;

/// <summary>How a blueprint's card looked when its level was saved.</summary>
public class SerializableBlueprintController
{
    public SerializableModelData? model;
}
