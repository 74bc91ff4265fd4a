namespace Lumo.Engine.Grids;

/// <summary>A saved lawn cell.</summary>
public class SerializableGrid
{
    public int lane;
    public int column;
    public NamespaceID? definitionID;
    /// <summary>Obsolete, and read only when there are no <see cref="layerEntityLists"/>: one entity a layer.</summary>
    public Dictionary<string, long>? layerEntities;
    /// <summary>The identifiers of the entities on each layer.</summary>
    public Dictionary<string, long[]>? layerEntityLists;
    public SerializablePropertyBlock? properties;
    public SerializableBuffList? buffs;
    public SerializableAuraEffect[]? auras;
}
