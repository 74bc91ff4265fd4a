/*
 * Fixes how many random numbers the collection helpers consume and which elements they return. The
 * counts matter because a generator's later values depend on how often it was drawn from, so an
 * extra draw in a helper would shift what follows it. Draws measures them by replaying an equal
 * generator until the states match.
 */
using Lumo.Foundation.Tests.Randomness;

namespace Lumo.Foundation.Tests.Collections;

public class LinqHelperTests
{
    /// <summary>
    /// Returns the count of steps after which a second generator with the same seed reaches the end
    /// state, or -1 if 0 to 99 steps do not reach it.
    /// </summary>
    private static int Draws(Action<RandomGenerator> action)
    {
        var rng = new RandomGenerator(11);
        action(rng);
        var end = rng.ToSerializable();
        var counter = new RandomGenerator(11);
        for (var draws = 0; draws < 100; draws++)
        {
            if (counter.ToSerializable() is var state && (state.x, state.w) == (end.x, end.w))
                return draws;
            counter.Next();
        }
        return -1;
    }

    [Fact]
    public void The_number_of_draws_is_fixed()
    {
        int[] five = [1, 2, 3, 4, 5];
        Assert.Equal(1, Draws(rng => new[] { 1 }.Random(rng)));
        // The amount taken is limited to 0 through the length, so -1 draws nothing and 9 draws
        // five times.
        Assert.Equal(0, Draws(rng => five.RandomTake(-1, rng)));
        Assert.Equal(3, Draws(rng => five.RandomTake(3, rng)));
        Assert.Equal(5, Draws(rng => five.RandomTake(9, rng)));
        Assert.Equal(5, Draws(rng => five.Where(_ => true).Randomize(rng)));
        Assert.Equal(4, Draws(rng => five.ToArray().Shuffle(rng)));
        // Shuffle needs one draw fewer than there are elements, so a single element costs none,
        // while Random still spends one on it.
        Assert.Equal(0, Draws(rng => new[] { 1 }.Shuffle(rng)));
        Assert.Equal(1, Draws(rng => five.WeightedRandom(_ => 2, rng)));
        Assert.Equal(3, Draws(rng => five.WeightedRandomTake([1, 1, 1, 1, 1], 3, rng)));
    }

    [Fact]
    public void Taking_and_shuffling_keep_the_elements()
    {
        int[] numbers = [.. Enumerable.Range(0, 20)];
        Assert.Equal(numbers, numbers.Randomize(new(4)).Order());
        int[] shuffled = [.. numbers];
        shuffled.Shuffle(new(4));
        Assert.NotEqual(numbers, shuffled);
        Assert.Equal(numbers, shuffled.Order());
        Assert.Throws<ArgumentOutOfRangeException>(() => Array.Empty<int>().Random(new(1)));
    }

    [Fact]
    public void Taking_removes_the_first_of_equal_elements()
    {
        // Draws 2, then 0: the first pick is the last 5, but the first one leaves, and 7 comes first.
        var rng = RandomGeneratorTests.NextDraw(2);
        // The value 5 is removed at index 0, leaving 7, 5. Removal at the picked index 2 would
        // leave 5, 7 and give 5, 5.
        Assert.Equal([5, 7], new[] { 5, 7, 5 }.RandomTake(2, rng));
    }

    [Fact]
    public void Extremes_come_in_order()
    {
        (string, float)[] pairs = [("a", 3), ("b", 7), ("c", float.NaN), ("d", 7), ("e", 1)];
        // Ties are kept in source order, and NaN neither wins nor blocks the values after it.
        Assert.Equal(["b", "d"], pairs.GetMostOnes(pair => pair.Item2).Select(pair => pair.Item1));
        Assert.Equal([1f], pairs.Select(pair => pair.Item2).GetLeastOnes());
        Assert.Equal([float.MaxValue], new[] { float.MaxValue, float.PositiveInfinity }.GetLeastOnes());
    }

    /// <summary>
    /// The run is measured from the end but returned in source order; it may be the whole source or
    /// empty.
    /// </summary>
    [Theory]
    [InlineData(0, "1234")]
    [InlineData(1, "234")]
    [InlineData(9, "")]
    public void Takes_the_run_at_the_end(int above, string expected) =>
        Assert.Equal(expected, string.Concat(new[] { 1, 2, 3, 4 }.TakeWhileLast(x => x > above)));
}
