namespace Lumo.View.Models.Saving;

/// <summary>A model with all that hangs on it, as a file keeps it.</summary>
public abstract class SerializableModelData
{
    public string? anchor;
    public Vector3 position;
    public NamespaceID? key;
    public NamespaceID? id;
    public SerializableRNG? rng;
    public SerializableModelGroup? graphicGroup;
    public SerializablePropertyDictionaryString? propertyDict;
    public SerializableModelData?[]? childModels;
    public NamespaceID?[]? insertions;
    public int destroyTimeout;
}
