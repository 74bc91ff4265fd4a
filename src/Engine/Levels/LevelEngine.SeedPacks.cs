/*
 * Keeps the row of card slots as an array whose length is the number of slots and where null is an
 * empty one. InsertSeedPackAt takes a count on the pack in the level, RemoveSeedPackAt gives it
 * back, and both report the slot; replacing, clearing and shrinking go through them. A restore
 * fills the array directly and counts the packs in a second pass.
 */
namespace Lumo.Engine.Levels;

public partial class LevelEngine
{
    /// <summary>
    /// There are no slots until SetSeedSlotCount or a restore makes some, and until then an insert
    /// does nothing.
    /// </summary>
    private ClassicSeedPack?[] seedPacks = [];
    /// <summary>
    /// Saved with the level, so that packs made after a restore don't take the IDs of restored
    /// ones.
    /// </summary>
    private long currentSeedPackID = 1;

    /// <summary>With the slot.</summary>
    public event Action<int>? OnSeedAdded;
    /// <summary>With the slot.</summary>
    public event Action<int>? OnSeedRemoved;
    /// <summary>With the new count.</summary>
    public event Action<int>? OnSeedSlotCountChanged;

    /// <summary>The conveyor's cards take theirs from here, too.</summary>
    public long AllocSeedPackID() => currentSeedPackID++;

    /// <summary>A card for a slot, in none yet; null when there is no such card.</summary>
    public ClassicSeedPack? CreateSeedPack(NamespaceID id) =>
        Content.GetSeedDefinition(id) is { } definition ? new ClassicSeedPack(this, definition, AllocSeedPackID()) : null;

    /// <summary>Does nothing when the slot is taken.</summary>
    public void InsertSeedPackAt(int index, ClassicSeedPack pack)
    {
        // An index outside the slots is ignored in the same way, without an event.
        if (!IsSeedSlot(index) || seedPacks[index] is not null)
            return;
        // The slot is filled before the pack is counted, so that the pack's OnAddToLevel already
        // finds it in place.
        seedPacks[index] = pack;
        IncreaseLevelObjectReference(pack, false);
        OnSeedAdded?.Invoke(index);
    }

    public bool RemoveSeedPackAt(int index)
    {
        if (GetSeedPackAt(index) is not { } pack)
            return false;
        // Emptied first, so that whatever runs as the pack leaves, and the listeners after it, see
        // a free slot.
        seedPacks[index] = null;
        DecreaseLevelObjectReference(pack);
        OnSeedRemoved?.Invoke(index);
        return true;
    }

    public void ClearSeedPacks()
    {
        for (var i = 0; i < seedPacks.Length; i++)
            RemoveSeedPackAt(i);
    }

    public void ReplaceSeedPackAt(int index, ClassicSeedPack? pack)
    {
        RemoveSeedPackAt(index);
        if (pack is not null)
            InsertSeedPackAt(index, pack);
    }

    /// <summary>Slots beyond the end of the sequence are emptied.</summary>
    public void ReplaceSeedPacks(IEnumerable<ClassicSeedPack?> packs)
    {
        // Copied before any slot changes, as the sequence may be a query over these very slots.
        // With 4 slots, 2 packs fill slots 0 and 1 and empty 2 and 3; of 6 packs the last two are
        // left out.
        var replacements = packs.ToArray();
        for (var i = 0; i < seedPacks.Length; i++)
            ReplaceSeedPackAt(i, i < replacements.Length ? replacements[i] : null);
    }

    public int GetSeedSlotCount() => seedPacks.Length;

    public void SetSeedSlotCount(int count)
    {
        // Surplus packs go before the array shrinks; afterwards no slot would lead to them and
        // their counts would stay. From 8 to 6 this empties slots 6 and 7. When the row grows the
        // loop does not run, and the new slots are null.
        for (var i = count; i < seedPacks.Length; i++)
            RemoveSeedPackAt(i);
        Array.Resize(ref seedPacks, count);
        OnSeedSlotCountChanged?.Invoke(count);
    }

    /// <summary>Slots that hold a card.</summary>
    public int GetSeedPackCount() => seedPacks.Count(pack => pack is not null);

    /// <summary>One for each slot, null where it is empty.</summary>
    public ClassicSeedPack?[] GetAllSeedPacks() => [.. seedPacks];
    public ClassicSeedPack? GetSeedPackAt(int index) => IsSeedSlot(index) ? seedPacks[index] : null;
    /// <summary>
    /// With no such card the index is -1, which GetSeedPackAt turns into null. With several of the
    /// same kind the leftmost is taken.
    /// </summary>
    public ClassicSeedPack? GetSeedPack(NamespaceID seedId) => GetSeedPackAt(GetSeedPackIndex(seedId));
    public ClassicSeedPack? GetSeedPackByID(long id) => Array.Find(seedPacks, pack => pack?.ID == id);
    public int GetSeedPackIndex(ClassicSeedPack pack) => Array.IndexOf(seedPacks, pack);
    public int GetSeedPackIndex(NamespaceID seedId) => Array.FindIndex(seedPacks, pack => pack?.GetDefinitionID() == seedId);

    /// <summary>Starts every card's first recharge.</summary>
    public void ResetAllRechargeProgress()
    {
        foreach (var pack in seedPacks)
        {
            pack?.SetStartRecharge(true);
            pack?.ResetRecharge();
        }
    }

    public void FullRechargeAll()
    {
        foreach (var pack in seedPacks)
            pack?.FullRecharge();
    }

    public void UpdateClassicSeedPacks(float rechargeSpeed)
    {
        // By index on the field, so that a slot changed, or a row resized, during a pack's update
        // is seen as it then is.
        for (var i = 0; i < seedPacks.Length; i++)
            seedPacks[i]?.Update(rechargeSpeed);
    }

    private bool IsSeedSlot(int index) => index >= 0 && index < seedPacks.Length;

    private void WriteSeedPacksToSerializable(SerializableLevel seri)
    {
        seri.currentSeedPackID = currentSeedPackID;
        // Empty slots are written as null, which keeps each pack at its position.
        seri.seedPacks = [.. seedPacks.Select(pack => pack?.ToSerializable())];
    }

    /// <summary>
    /// The packs go straight into their slots, with no count and no OnSeedAdded; the count follows
    /// in ReadSeedPacksFromSerializable.
    /// </summary>
    private void CreateSeedPacksFromSerializable(SerializableLevel seri)
    {
        currentSeedPackID = seri.currentSeedPackID;
        seedPacks = [.. (seri.seedPacks ?? []).Select(saved => saved is null ? null : ClassicSeedPack.CreateFromSerializable(saved, this))];
    }

    private void ReadSeedPacksFromSerializable(SerializableLevel seri)
    {
        foreach (var pack in seedPacks)
        {
            if (pack is null)
                continue;
            // Needs the same save that the packs were made from: First throws when no entry has
            // the pack's ID.
            pack.LoadFromSerializable(this, seri.seedPacks!.First(saved => saved?.id == pack.ID)!);
            IncreaseLevelObjectReference(pack, true);
        }
    }
}
