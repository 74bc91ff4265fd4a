/*
 * Keeps the armors an entity wears, one to a slot, and their colliders in step with them.
 * Equipping and removing both change the dictionary first, then the colliders, and then tell the
 * definition, the triggers and the event listeners in that order. Loading takes two passes: the
 * armors are created under their slots, and their state is filled in afterwards.
 */
namespace Lumo.Engine.Entities;

public partial class Entity
{
    /// <summary>
    /// Keeps the order of equipping, which updates and slot listings follow. A replaced armor is
    /// removed first, so its successor goes to the end.
    /// </summary>
    private readonly OrderedDictionary<NamespaceID, Armor> armorDict = [];

    public event Action<NamespaceID, Armor>? OnEquipArmor;
    public event Action<NamespaceID, Armor>? OnRemoveArmor;

    public Armor? GetArmorAtSlot(NamespaceID slot) => armorDict.GetValueOrDefault(slot);
    public bool IsEquippingArmor(Armor armor) => armorDict.ContainsValue(armor);
    // Asked for in each frame, and few wear anything.
    public NamespaceID[] GetActiveArmorSlots() => armorDict.Count == 0 ? [] : [.. armorDict.Keys];

    /// <summary>
    /// The definition is looked up before the slot is touched, so a missing one throws and leaves
    /// the present armor on.
    /// </summary>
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
    public void EquipArmorTo(NamespaceID slot, Armor? armor)
    {
        // Null leaves the slot as it is; to empty it, call RemoveArmor.
        if (armor is null)
            return;
        GetArmorAtSlot(slot)?.Destroy();
        // Does nothing if the destruction has already emptied the slot.
        RemoveArmor(slot);

        // Stored before the callbacks, so that they find the new armor in its slot.
        armorDict[slot] = armor;
        foreach (var info in armor.GetColliderConstructors(this, slot))
            CreateCollider(info with { name = GetArmorColliderName(slot, info.name), armorSlot = slot });
        Definition.PostEquipArmor(this, slot, armor);
        Level.Triggers.RunCallback(LevelCallbacks.POST_EQUIP_ARMOR, new LevelCallbacks.ArmorParams(this, slot, armor));
        OnEquipArmor?.Invoke(slot, armor);
        // Some armor does not survive being put on.
        if (IsEquippingArmor(armor))
            Level.IncreaseLevelObjectChildReference(this, armor, false);
    }

    /// <summary>Takes an armor off, with its colliders.</summary>
    public void RemoveArmor(NamespaceID slot)
    {
        // The armor is gone from the slot before any callback runs, so a nested removal of the
        // same slot ends here.
        if (!armorDict.Remove(slot, out var armor))
            return;
        // Names are built again from the constructors, which must yield the same ones as at
        // equipping, or colliders stay behind.
        foreach (var info in armor.GetColliderConstructors(this, slot))
            RemoveCollider(GetArmorColliderName(slot, info.name));
        Definition.PostRemoveArmor(this, slot, armor);
        Level.Triggers.RunCallback(LevelCallbacks.POST_REMOVE_ARMOR, new LevelCallbacks.ArmorParams(this, slot, armor));
        OnRemoveArmor?.Invoke(slot, armor);
        Level.DecreaseLevelObjectChildReference(this, armor);
    }

    /// <summary>Tells that an armor broke; it is up to the behaviours to remove it.</summary>
    public void DestroyArmor(NamespaceID slot, ArmorDestroyInfo info)
    {
        if (GetArmorAtSlot(slot) is not { } armor)
            return;
        Definition.PostDestroyArmor(this, slot, armor, info);
        Level.Triggers.RunCallback(LevelCallbacks.POST_DESTROY_ARMOR, new LevelCallbacks.PostArmorDestroyParams(this, slot, armor, info));
    }

    /// <summary>
    /// Evaluated lazily: the slot is looked up when enumeration starts, and colliders that do not
    /// exist at that moment are skipped.
    /// </summary>
    public IEnumerable<IEntityCollider> GetArmorColliders(NamespaceID slot)
    {
        if (GetArmorAtSlot(slot) is not { } armor)
            yield break;
        foreach (var info in armor.GetColliderConstructors(this, slot))
        {
            if (GetCollider(GetArmorColliderName(slot, info.name)) is { } collider)
                yield return collider;
        }
    }

    public void ActivateArmorColliders(NamespaceID slot) => EnableArmorColliders(slot, true);
    public void DeactivateArmorColliders(NamespaceID slot) => EnableArmorColliders(slot, false);

    /// <summary>
    /// The slot keeps equal collider names of different armors apart: "main" in slot S becomes
    /// "S/main".
    /// </summary>
    public static string GetArmorColliderName(NamespaceID slot, string name) => $"{slot}/{name}";

    private void EnableArmorColliders(NamespaceID slot, bool enabled)
    {
        foreach (var collider in GetArmorColliders(slot))
            collider.SetEnabled(enabled);
    }

    // Their colliders come back with the collision system.
    private void InitArmorsFromSerializable(SerializableEntity seri)
    {
        armorDict.Clear();
        foreach (var (slot, saved) in seri.armors ?? [])
        {
            if (saved is null)
                continue;
            var key = NamespaceID.ParseStrict(slot);
            // An armor that cannot be created is left out, and its slot stays empty.
            if (Armor.CreateFromSerializable(saved, this) is { } armor)
                armorDict.Add(key, armor);
        }
    }

    private void LoadArmorsFromSerializable(SerializableEntity seri)
    {
        foreach (var (slot, armor) in armorDict)
        {
            // Matched by the slot inside the saved armor, not by its key; without a match the
            // armor keeps the state it was created with.
            if (seri.armors?.Values.FirstOrDefault(saved => saved?.slot == slot) is { } found)
                armor.LoadFromSerializable(found);
        }
    }
}
