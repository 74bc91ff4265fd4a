namespace Lumo.Grids;

/// <summary>How a cell looked when its level was saved.</summary>
public sealed class SerializableGridController
{
    public SerializableModelData? model;
}
