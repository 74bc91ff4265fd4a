/*
 * Counts, for each card id, the copies taken from the draw pile and those lying in the discard
 * pile. An entry appears with the first write to its id, and an id without one reads as 0. The two
 * numbers of an entry are independent: changing one never adjusts the other, so a caller that
 * moves cards between piles must update both.
 */
namespace Lumo.Engine.Seeds;

/// <summary>The conveyor's draw and discard piles, as what differs from the stage's full pool.</summary>
public class ConveyorSeedSpendRecords
{
    private readonly List<ConveyorSeedSendRecordEntry> entries = [];

    public int GetSpendValue(NamespaceID id) => Find(id)?.spend ?? 0;
    public void SetSpendValue(NamespaceID id, int value) => FindOrAdd(id).spend = value;
    public void AddSpendValue(NamespaceID id, int value) => FindOrAdd(id).spend += value;

    public int GetSeedCountInDiscardPile(NamespaceID id) => Find(id)?.discardCount ?? 0;
    public void SetSeedCountInDiscardPile(NamespaceID id, int value) => FindOrAdd(id).discardCount = value;
    public void AddToDiscardPile(NamespaceID id, int value) => FindOrAdd(id).discardCount += value;

    public SerializableConveyorSeedSpendRecords ToSerializable() => new()
    {
        entries = [.. entries.Select(entry => new SerializableConveyorSeedSendRecordEntry
        {
            id = entry.id,
            spend = entry.spend,
            discardCount = entry.discardCount,
        })],
    };

    /// <summary>
    /// No saved records give empty piles. Empty places and entries without a valid id are dropped.
    /// </summary>
    public static ConveyorSeedSpendRecords ToDeserialized(SerializableConveyorSeedSpendRecords? seri)
    {
        var records = new ConveyorSeedSpendRecords();
        foreach (var entry in seri?.entries ?? [])
        {
            if (entry is not null && NamespaceID.IsValid(entry.id))
                records.entries.Add(new ConveyorSeedSendRecordEntry(entry.id) { spend = entry.spend, discardCount = entry.discardCount });
        }
        return records;
    }

    private ConveyorSeedSendRecordEntry? Find(NamespaceID id)
    {
        // A linear search; if a save lists an id twice, the first entry answers.
        foreach (var entry in entries)
        {
            if (entry.id == id)
                return entry;
        }
        return null;
    }

    private ConveyorSeedSendRecordEntry FindOrAdd(NamespaceID id)
    {
        if (Find(id) is { } found)
            return found;
        var entry = new ConveyorSeedSendRecordEntry(id);
        entries.Add(entry);
        return entry;
    }
}
