namespace Lumo.Engine.Seeds;

/// <summary>A saved card.</summary>
public abstract class SerializableSeedPack
{
    public long id;
    public NamespaceID? seedID;
    /// <summary>Unused; there for old saves.</summary>
    public long currentBuffID;
    public SerializableBuffList? buffs;
    public SerializablePropertyBlock? properties;
    public SerializableAuraEffect[]? auras;
}
