/*
 * Flattens a death for saving: the entity becomes its identifier, the source takes its own saved
 * form and missing effects become an empty array, while the damage values are taken over as they
 * are.
 */
namespace Lumo.Engine.Entities;

/// <summary>A saved death.</summary>
public class SerializableDeathInfo
{
    public NamespaceID[]? effects;
    public long entityID;
    public ISerializableSourceReference? source;
    public DamageResultValues? damage;

    public SerializableDeathInfo() { }

    public SerializableDeathInfo(DeathInfo info)
    {
        effects = info.Effects?.GetEffects() ?? [];
        entityID = info.Entity.ID;
        source = info.Source?.ToSerializable();
        damage = info.Damage;
    }
}
