namespace Lumo.Engine.Armors;

public partial class Armor
{
    public SerializableArmor ToSerializable() => new()
    {
        health = Health,
        slot = Slot,
        definitionID = Definition.GetID(),
        buffs = buffs.ToSerializable(),
        auras = [.. auras.GetAll().Select(aura => aura.ToSerializable())],
        properties = properties.ToSerializable(),
    };

    /// <summary>Rebuilds an armor by itself; null when its definition is missing.</summary>
    public static Armor? CreateFromSerializable(SerializableArmor seri, Entity owner)
    {
        if (owner.Level.Content.GetArmorDefinition(seri.definitionID) is not { } definition)
        {
            Log.LogException(new MissingDefinitionException($"Trying to deserialize an armor with missing definition {seri.definitionID}."));
            return null;
        }
        if (!NamespaceID.IsValid(seri.slot))
            throw MissingSerializeDataException.Property<SerializableArmor>(nameof(seri.slot));
        var armor = new Armor(owner, seri.slot, definition);
        armor.InitFromSerializable(seri);
        return armor;
    }

    public void InitFromSerializable(SerializableArmor seri)
    {
        buffs.InitFromSerializable(seri.buffs, Level, this);
        properties.LoadFromSerializable(seri.properties);
        // Last, since buffs that come back change the maximum, and health with it.
        Health = seri.health;
    }

    /// <summary>The second pass, when all targets of its auras are there.</summary>
    public void LoadFromSerializable(SerializableArmor seri)
    {
        if (seri.buffs is not null)
            buffs.LoadFromSerializable(seri.buffs);
        auras.LoadFromSerializable(Level, seri.auras);
        UpdateAllBuffedProperties(false);
    }
}
