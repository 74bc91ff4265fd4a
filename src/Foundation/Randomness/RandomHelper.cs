namespace Lumo.Foundation.Randomness;

/// <summary>Chances and weighted picks.</summary>
public static class RandomHelper
{
    /// <summary>True in that many of 100 cases.</summary>
    public static bool NextPercent(this RandomGenerator rng, float percent, int precision = 100000) =>
        rng.Next(0f, precision * 100f) < percent * precision;

    /// <summary>The index of a weight, each as likely as it weighs; -1 without a draw when nothing weighs anything.</summary>
    public static int WeightedRandom(this RandomGenerator rng, IEnumerable<int> weights)
    {
        var sum = 0;
        foreach (var weight in weights)
            sum += Math.Max(0, weight);
        var rest = rng.Next(0, sum);
        var index = 0;
        foreach (var weight in weights)
        {
            rest -= Math.Max(0, weight);
            if (rest < 0)
                return index;
            index++;
        }
        return -1;
    }

    /// <summary>The same with fractions. Draws whenever there is a weight; -1 when none is above 0.</summary>
    public static int WeightedRandom(this RandomGenerator rng, IEnumerable<float> weights)
    {
        var sum = 0f;
        var count = 0;
        foreach (var weight in weights)
        {
            sum += MathF.Max(0, weight);
            count++;
        }
        if (count == 0)
            return -1;
        var rest = rng.Next(0f, sum);
        var index = 0;
        // The draw can be the whole sum, and the subtractions are not exact: then the last that weighs anything is meant.
        var last = -1;
        foreach (var weight in weights)
        {
            if (weight > 0)
                last = index;
            rest -= MathF.Max(0, weight);
            if (rest < 0)
                return index;
            index++;
        }
        return last;
    }

    public static T GetRandomOfMostOnes<T>(this RandomGenerator rng, IEnumerable<T> values, Func<T, float> selector) =>
        values.GetMostOnes(selector).Random(rng);

    public static T GetRandomOfLeastOnes<T>(this RandomGenerator rng, IEnumerable<T> values, Func<T, float> selector) =>
        values.GetLeastOnes(selector).Random(rng);
}
