namespace Lumo.Foundation.Collections;

/// <summary>Picks from sequences. How often and in which order each draws is fixed, so that a battle replays the same.</summary>
public static class LinqHelper
{
    private const string EMPTY_MESSAGE = "The list to get weighted random element is empty.";

    /// <summary>Any element, by one draw; an empty sequence fails.</summary>
    public static T Random<T>(this IEnumerable<T> list, RandomGenerator rng)
    {
        var items = AsList(list);
        return items[rng.Next(0, items.Count)];
    }

    /// <summary>Up to that many elements, none twice, a draw each.</summary>
    public static List<T> RandomTake<T>(this IEnumerable<T> list, int count, RandomGenerator rng)
    {
        var result = new List<T>();
        var pool = new List<T>(list);
        for (var i = 0; i < count && pool.Count > 0; i++)
        {
            var picked = pool[rng.Next(0, pool.Count)];
            result.Add(picked);
            // By value: of equal elements the first goes, which later draws depend on.
            pool.Remove(picked);
        }
        return result;
    }

    public static List<T> Randomize<T>(this IEnumerable<T> list, RandomGenerator rng)
    {
        var items = AsList(list);
        return items.RandomTake(items.Count, rng);
    }

    public static void Shuffle<T>(this T[] array, RandomGenerator rng)
    {
        for (var k = array.Length; k >= 2; k--)
        {
            var j = rng.Next(0, k);
            (array[k - 1], array[j]) = (array[j], array[k - 1]);
        }
    }

    /// <summary>An element as likely as it weighs, by one draw; the first, without a draw, when nothing weighs anything.</summary>
    public static T WeightedRandom<T>(this IEnumerable<T> list, Func<T, int> weightGetter, RandomGenerator rng)
    {
        var items = AsList(list);
        if (items.Count == 0)
            throw new ArgumentException(EMPTY_MESSAGE);
        return items[Math.Max(0, rng.WeightedRandom(items.Select(weightGetter)))];
    }

    /// <summary>The same with fractions, always by one draw.</summary>
    public static T WeightedRandom<T>(this IEnumerable<T> list, Func<T, float> weightGetter, RandomGenerator rng)
    {
        var items = AsList(list);
        if (items.Count == 0)
            throw new ArgumentException(EMPTY_MESSAGE);
        return items[Math.Max(0, rng.WeightedRandom(items.Select(weightGetter)))];
    }

    /// <summary>Up to that many elements, none twice, each as likely as it weighs; what weighs nothing is never taken.</summary>
    public static List<T> WeightedRandomTake<T>(this IEnumerable<T> list, IEnumerable<int> weights, int count, RandomGenerator rng) =>
        WeightedRandomTake(list, weights, count, rng.WeightedRandom);

    public static List<T> WeightedRandomTake<T>(this IEnumerable<T> list, IEnumerable<float> weights, int count, RandomGenerator rng) =>
        WeightedRandomTake(list, weights, count, rng.WeightedRandom);

    private static List<T> WeightedRandomTake<T, TWeight>(
        IEnumerable<T> list, IEnumerable<TWeight> weights, int count, Func<IEnumerable<TWeight>, int> pick)
    {
        var result = new List<T>();
        var pool = new List<T>(list);
        var weightPool = new List<TWeight>(weights);
        while (result.Count < count && pool.Count > 0)
        {
            var index = pick(weightPool);
            if (index < 0)
                break;
            result.Add(pool[index]);
            pool.RemoveAt(index);
            weightPool.RemoveAt(index);
        }
        return result;
    }

    /// <summary>All elements that share the extreme value, in order. The comparer tells whether a value beats the extreme so far.</summary>
    public static List<T> GetExtremeOnes<T>(
        this IEnumerable<T> targets, Func<T, float> selector, Func<float, float, bool> comparer, float initialValue)
    {
        var result = new List<T>();
        var extreme = initialValue;
        foreach (var target in targets)
        {
            var value = selector(target);
            if (comparer(value, extreme))
            {
                result.Clear();
                extreme = value;
                result.Add(target);
            }
            else if (value == extreme)
            {
                result.Add(target);
            }
        }
        return result;
    }

    public static List<T> GetMostOnes<T>(this IEnumerable<T> targets, Func<T, float> selector) =>
        targets.GetExtremeOnes(selector, static (value, extreme) => value > extreme, float.MinValue);

    public static List<T> GetLeastOnes<T>(this IEnumerable<T> targets, Func<T, float> selector) =>
        targets.GetExtremeOnes(selector, static (value, extreme) => value < extreme, float.MaxValue);

    public static List<float> GetMostOnes(this IEnumerable<float> targets) => targets.GetMostOnes(static value => value);
    public static List<float> GetLeastOnes(this IEnumerable<float> targets) => targets.GetLeastOnes(static value => value);

    /// <summary>The longest run at the end that satisfies the condition, computed at each walk.</summary>
    public static IEnumerable<T> TakeWhileLast<T>(this IEnumerable<T> list, Func<T, bool> predicate)
    {
        var items = AsList(list);
        var start = items.Count;
        while (start > 0 && predicate(items[start - 1]))
            start--;
        for (var i = start; i < items.Count; i++)
            yield return items[i];
    }

    private static IList<T> AsList<T>(IEnumerable<T> list) => list as IList<T> ?? [.. list];
}
