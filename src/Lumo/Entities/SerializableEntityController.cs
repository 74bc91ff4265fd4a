namespace Lumo.Entities;

/// <summary>How an entity looked when its level was saved.</summary>
public sealed class SerializableEntityController
{
    public long id;
    public SerializableModelData? model;
}
