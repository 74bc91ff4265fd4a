namespace Lumo.Engine.Levels;

/// <summary>The saved settings of a level.</summary>
public class SerializableLevelOption
{
    public int leftFaction;
    public int rightFaction;
    public int tps;
    public int cardSlotCount;
    public int starshardSlotCount;
    public float maxEnergy;
}
