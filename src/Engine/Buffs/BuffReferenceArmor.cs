/*
 * Finds the armor in two steps, first the entity by its identifier, then what it wears in the
 * named slot.
 */
namespace Lumo.Engine.Buffs;

/// <summary>A buff on an armor.</summary>
public class BuffReferenceArmor : BuffReference
{
    public long entityID;
    public NamespaceID? armorSlot;

    public BuffReferenceArmor() { }

    public BuffReferenceArmor(long entityID, NamespaceID armorSlot, long buffId) : base(buffId)
    {
        this.entityID = entityID;
        this.armorSlot = armorSlot;
    }

    /// <summary>
    /// Null without a slot, as after the empty constructor, or when the entity is not found.
    /// </summary>
    public override IBuffTarget? GetTarget(LevelEngine level) =>
        armorSlot is null ? null : level.FindEntityByID(entityID)?.GetArmorAtSlot(armorSlot);
}
