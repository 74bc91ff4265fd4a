namespace Lumo.Engine.Levels;

/// <summary>Saved energy that an entity has yet to bring to the counter.</summary>
public class SerializableDelayedEnergy
{
    public long entityId;
    public float energy;
}
