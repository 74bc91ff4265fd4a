/*
 * Adds the armor that was hit to the common damage result. It is made either from a live damage or
 * from a saved record, which names the armor only by its slot.
 */
namespace Lumo.Engine.Entities;

/// <summary>What a damage did to an armor.</summary>
public class ArmorDamageResult : DamageResult
{
    public ArmorDamageResult(DamageInput input, Armor armor, ShellDefinition? shell) : base(input, shell) => Armor = armor;

    public ArmorDamageResult(LevelEngine level, SerializableArmorDamageResult seri) : base(level, seri)
    {
        // The base constructor must have found Entity first. A missing slot and an empty one both
        // throw.
        Armor = (seri.armorSlot is { } slot ? Entity.GetArmorAtSlot(slot) : null) ?? throw new NullReferenceException(
            $"Cannot find the armor on slot {seri.armorSlot} on entity {Entity} while loading SerializableArmorDamageResult.");
    }

    public Armor Armor { get; set; }

    /// <summary>Where the wearer is.</summary>
    public override Vector3 GetPosition() => Entity.Position;
    public override SerializableDamageResult ToSerializable() => new SerializableArmorDamageResult(this);
}
