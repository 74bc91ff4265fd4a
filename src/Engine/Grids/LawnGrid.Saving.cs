namespace Lumo.Engine.Grids;

public partial class LawnGrid
{
    public SerializableGrid ToSerializable() => new()
    {
        lane = Lane,
        column = Column,
        definitionID = Definition.GetID(),
        auras = [.. auras.GetAll().Select(aura => aura.ToSerializable())],
        properties = properties.ToSerializable(),
        buffs = buffs.ToSerializable(),
        layerEntityLists = SaveLayers(),
    };

    /// <summary>The first pass: what the cell holds by itself.</summary>
    public void InitFromSerializable(SerializableGrid seri)
    {
        properties.LoadFromSerializable(seri.properties);
        buffs.InitFromSerializable(seri.buffs, Level, this);
    }

    /// <summary>The second pass, when all entities are there.</summary>
    public void LoadFromSerializable(SerializableGrid seri)
    {
        LoadLayersFromSerializable(seri);
        buffs.LoadFromSerializable(seri.buffs);
        if (seri.auras is not null)
            auras.LoadFromSerializable(Level, seri.auras);
        properties.UpdateAllModifiedProperties(false);
    }

    // Entities may be gone for good without having left the cell. They could not be restored.
    private Dictionary<string, long[]> SaveLayers()
    {
        var layers = new Dictionary<string, long[]>();
        foreach (var (layer, entities) in layerEntities)
        {
            long[] ids = [.. entities.Select(entity => entity.ID).Where(id => Level.FindEntityByID(id) is not null)];
            if (ids.Length > 0)
                layers.Add(layer.ToString(), ids);
        }
        return layers;
    }

    // Entities that are no more leave no trace, and a layer that held no others is empty.
    private void LoadLayersFromSerializable(SerializableGrid seri)
    {
        layerEntities.Clear();
        reverseLayerEntities.Clear();
        var layers = seri.layerEntityLists ?? seri.layerEntities?.ToDictionary(layer => layer.Key, layer => new[] { layer.Value });
        foreach (var (name, ids) in layers ?? [])
        {
            var layer = NamespaceID.ParseStrict(name);
            foreach (var id in ids)
            {
                if (Level.FindEntityByID(id) is { } entity)
                    AddLayerEntity(layer, entity);
            }
        }
    }
}
