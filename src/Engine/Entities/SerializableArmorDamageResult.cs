/*
 * Keeps the armor's slot in place of the armor itself, beside what the base class copies, and
 * ToDeserialized hands it all to a new ArmorDamageResult.
 */
namespace Lumo.Engine.Entities;

/// <summary>A saved damage to an armor.</summary>
public class SerializableArmorDamageResult : SerializableDamageResult
{
    public NamespaceID? armorSlot;

    public SerializableArmorDamageResult() { }
    public SerializableArmorDamageResult(ArmorDamageResult result) : base(result) => armorSlot = result.Armor.Slot;

    public override DamageResult ToDeserialized(LevelEngine level) => new ArmorDamageResult(level, this);
}
