namespace Lumo.Engine.Levels;

// Cards go from the draw pile to the belt, from there to the discard pile, and back to the draw pile when that runs out.
public partial class LevelEngine
{
    private readonly List<ConveyorSeedPack> conveyorSeedPacks = [];
    private ConveyorSeedSpendRecords conveyorSeedSpendRecord = new();
    private int conveyorSlotCount = 10;

    /// <summary>With the place on the belt.</summary>
    public event Action<int>? OnConveyorSeedAdded;
    /// <summary>With the place on the belt.</summary>
    public event Action<int>? OnConveyorSeedRemoved;
    /// <summary>With the new count.</summary>
    public event Action<int>? OnConveyorSeedSlotCountChanged;

    public bool CanConveySeedPack() => conveyorSeedPacks.Count < conveyorSlotCount;

    /// <summary>Null when there is no such place or no such card.</summary>
    public ConveyorSeedPack? InsertConveyorSeedPackAt(int index, NamespaceID id)
    {
        if (index < 0 || index > conveyorSeedPacks.Count || index >= conveyorSlotCount)
            return null;
        if (Content.GetSeedDefinition(id) is not { } definition)
            return null;
        var pack = new ConveyorSeedPack(this, definition, AllocSeedPackID());
        ReturnConveyorSeedPack(index, pack);
        return pack;
    }

    /// <summary>Puts a card on the belt that was taken from there.</summary>
    public void ReturnConveyorSeedPack(int index, ConveyorSeedPack pack)
    {
        index = Math.Min(index, conveyorSeedPacks.Count);
        conveyorSeedPacks.Insert(index, pack);
        IncreaseLevelObjectReference(pack, false);
        OnConveyorSeedAdded?.Invoke(index);
    }

    public ConveyorSeedPack? AddConveyorSeedPack(NamespaceID id) => InsertConveyorSeedPackAt(conveyorSeedPacks.Count, id);

    public bool RemoveConveyorSeedPackAt(int index)
    {
        if (GetConveyorSeedPackAt(index) is not { } pack)
            return false;
        conveyorSeedPacks.RemoveAt(index);
        DecreaseLevelObjectReference(pack);
        OnConveyorSeedRemoved?.Invoke(index);
        return true;
    }

    public void ClearConveyorSeedPacks()
    {
        for (var i = conveyorSeedPacks.Count - 1; i >= 0; i--)
            RemoveConveyorSeedPackAt(i);
    }

    public int GetConveyorSeedPackIndex(ConveyorSeedPack pack) => conveyorSeedPacks.IndexOf(pack);
    public int GetConveyorSeedPackIndex(NamespaceID id) => conveyorSeedPacks.FindIndex(pack => pack.GetDefinitionID() == id);
    public int GetConveyorSeedPackCount() => conveyorSeedPacks.Count;
    public ConveyorSeedPack[] GetAllConveyorSeedPacks() => [.. conveyorSeedPacks];
    public ConveyorSeedPack? GetConveyorSeedPackAt(int index) =>
        index >= 0 && index < conveyorSeedPacks.Count ? conveyorSeedPacks[index] : null;
    public ConveyorSeedPack? GetConveyorSeedPack(NamespaceID id) => GetConveyorSeedPackAt(GetConveyorSeedPackIndex(id));
    public ConveyorSeedPack? GetConveyorSeedPackByID(long id) => conveyorSeedPacks.Find(pack => pack.ID == id);

    public int GetConveyorSlotCount() => conveyorSlotCount;

    /// <summary>Cards beyond the new count stay until they are used.</summary>
    public void SetConveyorSlotCount(int value)
    {
        conveyorSlotCount = value;
        OnConveyorSeedSlotCountChanged?.Invoke(value);
    }

    public void UpdateConveyorSeedPacks(float rechargeSpeed)
    {
        for (var i = 0; i < conveyorSeedPacks.Count; i++)
            conveyorSeedPacks[i].Update(rechargeSpeed);
    }

    /// <summary>Draws a card and puts it on the belt; null when the belt is full or the pool is spent.</summary>
    public SeedPack? ConveyRandomSeedPack(IConveyorPoolEntry[] entries)
    {
        if (!CanConveySeedPack() || DrawConveyorSeed(entries) is not { } id)
            return null;
        var pack = AddConveyorSeedPack(id);
        if (pack is null)
            PutSeedToConveyorDrawPile(id, 1);
        else
            pack.SetDrawnConveyorSeed(id);
        return pack;
    }

    public NamespaceID? DrawConveyorSeed(IConveyorPoolEntry[] entries)
    {
        if (entries.Length == 0)
            return null;
        if (IsConveyorPoolEmpty(entries))
        {
            RefillConveyorPool(entries);
            if (IsConveyorPoolEmpty(entries))
                return null;
        }
        // More copies than the pool has can be out, when its stage has changed.
        var index = conveyorRandom.WeightedRandom(entries.Select(entry => Math.Max(0, GetSeedCountFromConveyorDrawPile(entry.ID, entry.Count))));
        var drawn = entries[index].ID;
        TakeSeedFromConveyorDrawPile(drawn, 1);
        return drawn;
    }

    public bool IsConveyorPoolEmpty(IConveyorPoolEntry[] entries) =>
        entries.All(entry => GetSeedCountFromConveyorDrawPile(entry.ID, entry.Count) < 1);

    public void RefillConveyorPool(IConveyorPoolEntry[] entries)
    {
        foreach (var entry in entries)
        {
            var count = Math.Max(GetSeedCountInConveyorDiscardPile(entry.ID), entry.MinCount);
            if (count < 1)
                continue;
            TakeSeedFromConveyorDiscardPile(entry.ID, count);
            PutSeedToConveyorDrawPile(entry.ID, count);
        }
    }

    public void TakeSeedFromConveyorDrawPile(NamespaceID seedID, int value) => conveyorSeedSpendRecord.AddSpendValue(seedID, value);
    public void PutSeedToConveyorDrawPile(NamespaceID seedID, int value) => conveyorSeedSpendRecord.AddSpendValue(seedID, -value);

    /// <summary>What is left of the copies that the pool has in all.</summary>
    public int GetSeedCountFromConveyorDrawPile(NamespaceID seedID, int entryCount) =>
        entryCount - conveyorSeedSpendRecord.GetSpendValue(seedID);

    public void TakeSeedFromConveyorDiscardPile(NamespaceID seedID, int value) => conveyorSeedSpendRecord.AddToDiscardPile(seedID, -value);
    public void PutSeedToConveyorDiscardPile(NamespaceID seedID, int value) => conveyorSeedSpendRecord.AddToDiscardPile(seedID, value);
    public int GetSeedCountInConveyorDiscardPile(NamespaceID seedID) => conveyorSeedSpendRecord.GetSeedCountInDiscardPile(seedID);

    private void WriteConveyorToSerializable(SerializableLevel seri)
    {
        seri.conveyorSeedPacks = [.. conveyorSeedPacks.Select(pack => pack.ToSerializable())];
        seri.conveyorSlotCount = conveyorSlotCount;
        seri.conveyorSeedSpendRecord = conveyorSeedSpendRecord.ToSerializable();
    }

    private void CreateConveyorFromSerializable(SerializableLevel seri)
    {
        conveyorSlotCount = seri.conveyorSlotCount;
        conveyorSeedSpendRecord = ConveyorSeedSpendRecords.ToDeserialized(seri.conveyorSeedSpendRecord);
        conveyorSeedPacks.Clear();
        foreach (var saved in seri.conveyorSeedPacks ?? [])
        {
            if (saved is not null && ConveyorSeedPack.CreateFromSerializable(saved, this) is { } pack)
                conveyorSeedPacks.Add(pack);
        }
    }

    private void ReadConveyorFromSerializable(SerializableLevel seri)
    {
        foreach (var pack in conveyorSeedPacks)
        {
            pack.LoadFromSerializable(this, seri.conveyorSeedPacks!.First(saved => saved?.id == pack.ID)!);
            IncreaseLevelObjectReference(pack, true);
        }
    }
}
