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
        layerEntityLists = layerEntities.ToDictionary(
            layer => layer.Key.ToString(), layer => layer.Value.Select(entity => entity.ID).ToArray()),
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
