/*
 * Tracks how many cards of each kind are left and how many there may be. Both dictionaries always
 * hold the same ids, so they must be changed together. To draw, take an index from 0 up to, but
 * not including, GetCardPoolSum, and pass it to Draw.
 */
namespace Lumo.Engine.Seeds;

/// <summary>A pool of cards by itself, with a limit for each kind.</summary>
public class SeedPool
{
    private readonly OrderedDictionary<NamespaceID, int> cardMaxCounts = [];
    private readonly OrderedDictionary<NamespaceID, int> cardCounts = [];

    public int TypeCount => cardCounts.Count;
    public bool Contains(NamespaceID id) => cardCounts.ContainsKey(id);

    public void Add(NamespaceID id, int maxCount)
    {
        if (Contains(id))
            throw new ArgumentException($"Attempting to add a card {id} that is already in the Card Pool.");
        cardMaxCounts.Add(id, maxCount);
        cardCounts.Add(id, maxCount);
    }

    public void Remove(NamespaceID id)
    {
        if (!Contains(id))
            throw new ArgumentException($"Attempting to remove a non-exitsing card {id} from the Card Pool.");
        cardMaxCounts.Remove(id);
        cardCounts.Remove(id);
    }

    public void Clear()
    {
        cardMaxCounts.Clear();
        cardCounts.Clear();
    }

    /// <summary>
    /// The kind must have been added before, or the lookup throws. Nothing changes when the limit
    /// would be passed.
    /// </summary>
    public void Put(NamespaceID id, int count)
    {
        if (cardMaxCounts[id] < cardCounts[id] + count)
            throw new InvalidOperationException($"Cards of {id} in this Card Pool is full.");
        cardCounts[id] += count;
    }

    /// <summary>The number of cards to draw from: a kind without cards counts as one.</summary>
    public int GetCardPoolSum() => cardCounts.Values.Sum(count => Math.Max(count, 1));

    public NamespaceID Draw(int cardIndex)
    {
        var sum = 0;
        // Walks running totals in the order of adding. With counts 2, 0 and 3, indices 0 and 1
        // give the first kind, 2 the second, 3 to 5 the third.
        foreach (var (id, count) in cardCounts)
        {
            sum += Math.Max(count, 1);
            if (sum <= cardIndex)
                continue;
            // A kind at 0 falls to -1. Writing during the loop works because the method returns at
            // once.
            cardCounts[id] = count - 1;
            return id;
        }
        throw new InvalidOperationException("Can't draw cards in this Card Pool.");
    }

    public override string ToString() => string.Concat(cardCounts.Select(card => $"{card.Key}: {card.Value}/{cardMaxCounts[card.Key]};"));
}
