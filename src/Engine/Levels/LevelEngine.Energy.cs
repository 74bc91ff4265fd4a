namespace Lumo.Engine.Levels;

// Energy can be spent as soon as it is collected. What is still on its way to the counter is remembered, for the counter's sake only.
public partial class LevelEngine
{
    private readonly OrderedDictionary<Entity, float> delayedEnergyEntities = [];

    /// <summary>Written without limits; use <see cref="SetEnergy"/> and <see cref="AddEnergy"/>.</summary>
    public float Energy { get; set; }

    public void SetEnergy(float value) => Energy = LimitEnergy(value);

    /// <summary>A negative value spends.</summary>
    public void AddEnergy(float value) => SetEnergy(Energy + value);

    /// <summary>Adds energy that the counter shows only when the source has brought it there.</summary>
    public void AddEnergyDelayed(Entity source, float value)
    {
        if (value == 0)
            return;
        var before = Energy;
        AddEnergy(value);
        delayedEnergyEntities[source] = delayedEnergyEntities.GetValueOrDefault(source) + Energy - before;
    }

    public bool RemoveEnergyDelayedEntity(Entity entity) => delayedEnergyEntities.Remove(entity);
    public void ClearEnergyDelayedEntities() => delayedEnergyEntities.Clear();

    /// <summary>How much the counter still lacks.</summary>
    public float GetDelayedEnergy()
    {
        var sum = 0f;
        for (var i = 0; i < delayedEnergyEntities.Count; i++)
            sum += delayedEnergyEntities.GetAt(i).Value;
        return sum;
    }

    /// <summary>Forgets sources that will never arrive.</summary>
    public void UpdateDelayedEnergyEntities()
    {
        for (var i = delayedEnergyEntities.Count - 1; i >= 0; i--)
        {
            if (!delayedEnergyEntities.GetAt(i).Key.Exists())
                delayedEnergyEntities.RemoveAt(i);
        }
    }

    private float LimitEnergy(float value) => value < 0 ? 0 : value > Option.MaxEnergy ? Option.MaxEnergy : value;

    private void WriteEnergyToSerializable(SerializableLevel seri)
    {
        seri.energy = Energy;
        seri.delayedEnergyEntities =
            [.. delayedEnergyEntities.Select(entry => new SerializableDelayedEnergy { entityId = entry.Key.ID, energy = entry.Value })];
    }

    private void ReadEnergyFromSerializable(SerializableLevel seri)
    {
        Energy = seri.energy;
        delayedEnergyEntities.Clear();
        foreach (var saved in seri.delayedEnergyEntities ?? [])
        {
            if (FindEntityByID(saved.entityId) is { } entity)
                delayedEnergyEntities[entity] = saved.energy;
        }
    }
}
