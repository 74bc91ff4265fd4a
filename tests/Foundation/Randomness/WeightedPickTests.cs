namespace Lumo.Foundation.Tests.Randomness;

public class WeightedPickTests
{
    private static RandomGenerator NextDraw(int value) => RandomGeneratorTests.NextDraw(value);

    [Theory]
    [InlineData(new[] { 0, 3, 0, 1 }, "1113")]
    [InlineData(new[] { 2, 3 }, "00111")]
    [InlineData(new[] { 1, 1, 1 }, "012")]
    [InlineData(new[] { -5, 1, -5, 1 }, "13")]
    public void Each_index_gets_as_many_draws_as_it_weighs(int[] weights, string byDraw)
    {
        for (var draw = 0; draw < byDraw.Length; draw++)
        {
            var index = byDraw[draw] - '0';
            Assert.Equal(index, NextDraw(draw).WeightedRandom(weights));
            Assert.Equal(index, Enumerable.Range(0, weights.Length).WeightedRandom(i => weights[i], NextDraw(draw)));
        }
    }

    [Fact]
    public void Without_weights_nothing_is_drawn()
    {
        var rng = NextDraw(5);
        Assert.Equal(-1, rng.WeightedRandom([0, 0]));
        Assert.Equal(-1, rng.WeightedRandom(Array.Empty<int>()));
        Assert.Equal(-1, rng.WeightedRandom(Array.Empty<float>()));
        Assert.Equal("a", new[] { "a", "b" }.WeightedRandom(_ => 0, rng));
        Assert.Equal(5, rng.ToSerializable().w);
    }

    [Fact]
    public void A_fractional_draw_of_the_whole_sum_takes_the_last_that_weighs_anything()
    {
        Assert.Equal(2, NextDraw(0).WeightedRandom([0.1f, 0.2f, 0.3f, 0f]));
        Assert.Equal("c", new[] { "a", "b", "c", "d" }.WeightedRandom(name => name == "d" ? -1f : 0.7f, NextDraw(0)));
    }

    [Fact]
    public void An_empty_list_is_an_error()
    {
        var error = Assert.Throws<ArgumentException>(() => Array.Empty<int>().WeightedRandom(_ => 1, new(1)));
        Assert.Equal("The list to get weighted random element is empty.", error.Message);
        Assert.Throws<ArgumentException>(() => Array.Empty<int>().WeightedRandom(_ => 1f, new(1)));
    }

    [Fact]
    public void Taking_stops_when_nothing_weighs_anything()
    {
        string[] names = ["a", "b", "c", "d"];
        Assert.Equal(["b", "d"], names.WeightedRandomTake([0, 3, 0, 1], 4, new(5)).Order());
        Assert.Equal(["b", "d"], names.WeightedRandomTake([0f, 3f, 0f, 1f], 4, new(5)).Order());
        Assert.Single(names.WeightedRandomTake([1, 1, 1, 1], 1, new(5)));
    }

    [Fact]
    public void Picks_among_the_greatest()
    {
        int[] values = [3, 7, 7, 1];
        var rng = new RandomGenerator(2);
        Assert.Equal(7, rng.GetRandomOfMostOnes(values, value => value));
        Assert.Equal(1, rng.GetRandomOfLeastOnes(values, value => value));
        Assert.Throws<ArgumentOutOfRangeException>(() => rng.GetRandomOfMostOnes(Array.Empty<int>(), value => value));
    }
}
