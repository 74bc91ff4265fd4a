/*
 * Tests small numeric helpers: choosing the best of several keys, wrapping indices, parabolas,
 * easing curves and vector operations. The expected numbers can be worked out by hand, and limits
 * are tested along with ordinary values.
 */
namespace Lumo.Foundation.Tests.Mathematics;

public class MathToolTests
{
    [Fact]
    public void Of_equal_keys_the_last_wins()
    {
        string? greatest = null, least = null;
        // Null means that nothing has been found yet. The default comparer puts null below any
        // number, so the search for the least cannot leave its first step to the comparer.
        int? most = null, fewest = null;
        foreach (var (name, key) in new (string, int?)[] { ("a", 3), ("b", 5), ("c", 5), ("d", null), ("e", 3) })
        {
            MathTool.GetGreaterOne(Comparer<int?>.Default, name, ref greatest, key, ref most);
            MathTool.GetLessOne(Comparer<int?>.Default, name, ref least, key, ref fewest);
        }
        Assert.Equal(("c", 5, "e", 3), (greatest, most, least, fewest));
    }

    /// <summary>
    /// The result stays within 0 to count - 1 for negative sums too: 0 - 1 gives 4, and 2 - 7 gives
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(0, -1, 5, 4)]
    [InlineData(3, 4, 5, 2)]
    [InlineData(2, -7, 5, 0)]
    [InlineData(4, 1, 5, 0)]
    public void Places_form_a_ring(int value, int offset, int count, int expected) =>
        Assert.Equal(expected, MathTool.CycleOffset(value, offset, count));

    /// <summary>
    /// Start is 0 and the peak 4, so with equal ends the middle reaches 4. Both modes must end
    /// exactly at the given height.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, false)]
    [InlineData(0.5f, 0, 4, false)]
    [InlineData(1, 0, 0, false)]
    [InlineData(1, 3, 3, false)]
    [InlineData(1, 3, 3, true)]
    public void A_parabola_goes_through_both_ends(float t, float end, float expected, bool inner)
    {
        const float HEIGHT = 4;
        Assert.Equal(expected, MathTool.LerpParabolla(0, end, HEIGHT, t, inner), 1e-5f);
    }

    /// <summary>
    /// The peak must lie at or beyond the end: 1 cannot reach 2, nor can -1 as a lowest point reach
    /// -2.
    /// </summary>
    [Theory]
    [InlineData(1, 2, "最大高度过小，无法达到y值。")]
    [InlineData(0, 2, "最大高度为0，无法进行运算。")]
    [InlineData(-1, -2, "最大高度过大，无法达到y值。")]
    public void An_unreachable_end_is_logged(float HEIGHT, float end, string message)
    {
        var log = new List<string>();
        void Add(LogType type, string text, Exception? exception) => log.Add(text);
        Log.Written += Add;
        Assert.Equal(0, MathTool.LerpParabolla(0, end, HEIGHT, 0.5f));
        Assert.Equal(0, MathTool.GetParabollaY(1, 1, 0, end, HEIGHT, 0.5f));
        // The event is static, so the handler is removed lest later messages land in this list.
        Log.Written -= Add;
        Assert.Single(log, message);
    }

    /// <summary>
    /// Input is limited to 0 through 1. At 0.25 the curves give x² = 0.0625, 1 - 0.75² = 0.4375 and
    /// 2x² = 0.125.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, 0, 0)]
    [InlineData(0.25f, 0.0625f, 0.4375f, 0.125f)]
    [InlineData(0.75f, 0.5625f, 0.9375f, 0.875f)]
    [InlineData(2, 1, 1, 1)]
    public void Easing(float x, float easeIn, float easeOut, float both) =>
        Assert.Equal((easeIn, easeOut, both), (Transitions.EaseIn(x), Transitions.EaseOut(x), Transitions.EaseInAndOut(x)));

    [Fact]
    public void Rotates_clockwise()
    {
        var turned = new Vector2(0, 1).RotateClockwise(90);
        Assert.Equal(1, turned.X, 1e-6f);
        Assert.Equal(0, turned.Y, 1e-6f);
        Assert.Equal(new Vector3(1, 2, 0), new Vector3(-1, 2, -0f).Abs());
    }
}
