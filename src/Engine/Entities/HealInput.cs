namespace Lumo.Engine.Entities;

/// <summary>A healing on its way to an entity or to an armor that it wears.</summary>
public class HealInput(float amount, Entity entity, ILevelSourceReference? source)
{
    public HealInput(float amount, Entity entity, Armor armor, ILevelSourceReference? source) : this(amount, entity, source)
    {
        Armor = armor;
        ToArmor = true;
    }

    public float OriginalAmount { get; set; } = amount;
    public float Amount { get; set; } = amount;
    public Entity Entity { get; set; } = entity;
    public Armor? Armor { get; set; }
    public ILevelSourceReference? Source { get; set; } = source;
    public bool ToArmor { get; set; }

    public void Add(float value) => Amount += value;
    public void Multiply(float value) => Amount *= value;
}
