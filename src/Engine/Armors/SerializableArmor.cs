/*
 * Carries an armor's state from ToSerializable to CreateFromSerializable, which gives null for a
 * missing definition and throws for an invalid slot.
 */
namespace Lumo.Engine.Armors;

/// <summary>A saved armor.</summary>
public class SerializableArmor
{
    public NamespaceID? definitionID;
    public float health;
    public NamespaceID? slot;
    /// <summary>Obsolete.</summary>
    public long currentBuffID;
    public SerializableBuffList? buffs;
    public SerializablePropertyBlock? properties;
    public SerializableAuraEffect[]? auras;
}
