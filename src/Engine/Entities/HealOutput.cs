namespace Lumo.Engine.Entities;

/// <summary>What a healing did.</summary>
public class HealOutput(Entity entity, ILevelSourceReference? source)
{
    public ILevelSourceReference? Source { get; set; } = source;
    public Entity Entity { get; set; } = entity;
    public float OriginalAmount { get; set; }
    public float Amount { get; set; }
    /// <summary>How much health there is now more than before.</summary>
    public float RealAmount { get; set; }
    public Armor? Armor { get; set; }
    public bool ToArmor { get; set; }
}
