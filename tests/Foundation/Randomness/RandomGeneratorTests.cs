/*
 * Pins the exact sequence, seeding and ranges of the random generator. Saved games and repeatable
 * runs depend on these, so a change in the number of draws or in rounding matters even if the
 * results still look random. Some tests set the state directly to force a known draw, while others
 * sample many values from a fixed seed.
 */
namespace Lumo.Foundation.Tests.Randomness;

public class RandomGeneratorTests
{
    /// <summary>A generator whose next draw is this value (below 2^19).</summary>
    internal static RandomGenerator NextDraw(int value) => RandomGenerator.FromSerializable(new(0, 0, 0, value));

    private static (int, int, int, int) State(RandomGenerator rng)
    {
        var saved = rng.ToSerializable();
        return (saved.x, saved.y, saved.z, saved.w);
    }

    [Fact]
    public void Draws_the_sequence_of_Marsaglia()
    {
        var generator = new XORShift128();
        generator.InitState(123456789, 362436069, 521288629, 88675123);
        uint[] expected = [3701687786, 458299110, 2500872618, 3633119408, 516391518];
        // Draws once per expected value, in order, so a wrong shift or a swapped state word shows.
        Assert.Equal(expected, expected.Select(_ => generator.NextUInt()));
    }

    [Fact]
    public void Seeds_fill_the_state()
    {
        // Each word is the previous one times 1812433253 plus 1, wrapped to 32 bits. From seed 1
        // the second word is 1812433254. The fourth is left out here.
        Assert.Equal((1, 1812433254, unchecked((int)(1812433254u * 1812433253u + 1))), State(new(1)) is var (x, y, z, _) ? (x, y, z) : default);
        Assert.Equal(State(new(-1)), State(new(0)));
    }

    [Fact]
    public void A_restored_generator_goes_on()
    {
        var rng = new RandomGenerator(42);
        // Drawing before saving ensures that the current state is stored, not just the seed.
        rng.Next();
        var restored = RandomGenerator.FromSerializable(rng.ToSerializable());
        for (var i = 0; i < 100; i++)
            Assert.Equal(rng.Next(), restored.Next());
    }

    /// <summary>
    /// Callers that count draws must know this difference: equal whole bounds return early and
    /// leave the state alone, equal fractions still advance it.
    /// </summary>
    [Fact]
    public void Equal_whole_bounds_draw_nothing_equal_fractions_draw()
    {
        var rng = new RandomGenerator(7);
        var before = State(rng);
        Assert.Equal(5, rng.Next(5, 5));
        Assert.Equal(before, State(rng));
        Assert.Equal(2f, rng.Next(2f, 2f));
        Assert.NotEqual(before, State(rng));
    }

    /// <summary>
    /// The first bound is included and the second is not, in either direction: 10 to 0 gives 10
    /// down to 1. The last row spans more than an int can hold.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 0, 9)]
    [InlineData(10, 0, 1, 10)]
    [InlineData(-3, 3, -3, 2)]
    [InlineData(int.MinValue, int.MaxValue, int.MinValue, int.MaxValue - 1)]
    public void Whole_numbers_stay_in_their_range(int min, int max, int lowest, int highest)
    {
        var rng = new RandomGenerator(3);
        for (var i = 0; i < 2000; i++)
            Assert.InRange(rng.Next(min, max), lowest, highest);
    }

    [Fact]
    public void Fractions_include_the_upper_bound_only()
    {
        // A draw of 0 gives the upper bound here, but 0 in NextFloat.
        Assert.Equal(5f, NextDraw(0).Next(2f, 5f));
        Assert.Equal(0f, NextDraw(0).NextFloat());
        var rng = new RandomGenerator(9);
        for (var i = 0; i < 2000; i++)
        {
            Assert.InRange(rng.Next(2f, 5f), 2.0000001f, 5);
            var u = rng.NextFloat();
            Assert.InRange(u, 0, 0.9999999f);
            // Results are whole multiples of 2^-23, so multiplying by 2^23 leaves no fraction.
            Assert.Equal(0, u * (1 << 23) % 1);
        }
    }

    /// <summary>
    /// A maximum of 0 returns the draw itself instead of dividing by zero. The remainder is signed:
    /// 7 % -1 is 0.
    /// </summary>
    [Theory]
    [InlineData(7, 0, 7)]
    [InlineData(7, -1, 0)]
    [InlineData(7, 4, 3)]
    public void A_remainder_never_fails(int draw, int max, int expected)
    {
        var generator = new XORShift128();
        // With the other words zero, a small last word comes out unchanged as the first draw.
        generator.InitState(0, 0, 0, (uint)draw);
        Assert.Equal(expected, generator.NextIntMax(max));
    }

    [Theory]
    [InlineData(0f, 0)]
    [InlineData(50f, 5000)]
    [InlineData(100f, 10000)]
    public void Percentages_hold_on_average(float percent, int expected)
    {
        var rng = new RandomGenerator(1);
        // Chances run from 0 to 100. At 50 the standard deviation of 10000 tries is 50, so 150
        // allows three of them.
        Assert.InRange(Enumerable.Range(0, 10000).Count(_ => rng.NextPercent(percent)), expected - 150, expected + 150);
    }
}
