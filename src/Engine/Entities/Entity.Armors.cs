namespace Lumo.Engine.Entities;

public partial class Entity
{
    private readonly OrderedDictionary<NamespaceID, Armor> armorDict = [];

    public event Action<NamespaceID, Armor>? OnEquipArmor;
    public event Action<NamespaceID, Armor>? OnRemoveArmor;

    public Armor? GetArmorAtSlot(NamespaceID slot) => armorDict.GetValueOrDefault(slot);
    public bool IsEquippingArmor(Armor armor) => armorDict.ContainsValue(armor);
    public NamespaceID[] GetActiveArmorSlots() => [.. armorDict.Keys];

    public Armor EquipArmorTo<T>(NamespaceID slot) where T : ArmorDefinition =>
        EquipArmorTo(slot, Level.Content.GetArmorDefinition<T>()
            ?? throw new MissingDefinitionException($"Trying to create an armor with missing definition {typeof(T).Name}"));

    public Armor EquipArmorTo(NamespaceID slot, NamespaceID id) =>
        EquipArmorTo(slot, Level.Content.GetArmorDefinition(id)
            ?? throw new MissingDefinitionException($"Trying to create an armor with missing definition {id}"));

    public Armor EquipArmorTo(NamespaceID slot, ArmorDefinition definition)
    {
        var armor = new Armor(this, slot, definition);
        EquipArmorTo(slot, armor);
        return armor;
    }

    /// <summary>Puts an armor on. What is in the slot is destroyed and comes off first.</summary>
    public void EquipArmorTo(NamespaceID slot, Armor? armor) => throw new NotImplementedException("equipping an armor");

    /// <summary>Takes an armor off, with its colliders.</summary>
    public void RemoveArmor(NamespaceID slot) => throw new NotImplementedException("removing an armor");

    /// <summary>Tells that an armor broke; it is up to the behaviours to remove it.</summary>
    public void DestroyArmor(NamespaceID slot, ArmorDestroyInfo info) => throw new NotImplementedException("destroying an armor");

    public IEnumerable<IEntityCollider> GetArmorColliders(NamespaceID slot) => throw new NotImplementedException("armor colliders");
    public void ActivateArmorColliders(NamespaceID slot) => throw new NotImplementedException("armor colliders");
    public void DeactivateArmorColliders(NamespaceID slot) => throw new NotImplementedException("armor colliders");

    public static string GetArmorColliderName(NamespaceID slot, string name) => $"{slot}/{name}";

    private void InitArmorsFromSerializable(SerializableEntity seri)
    {
        armorDict.Clear();
        foreach (var (slot, saved) in seri.armors ?? [])
        {
            var key = NamespaceID.ParseStrict(slot);
            if (saved is not null && Armor.CreateFromSerializable(saved, this) is { } armor)
                armorDict.Add(key, armor);
        }
    }

    private void LoadArmorsFromSerializable(SerializableEntity seri) => throw new NotImplementedException("restoring armors");
}
