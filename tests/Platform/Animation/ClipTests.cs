/*
 * Checks single clips: how keys and easings become values, how a loop passes its end, what a clip
 * may set and when it calls events. Each test plays a short animator on a stage, steps it by hand
 * and reads parts or their Face components. The arm rests at a turn of 10, and clip values are
 * added to that, so 10 is added to or taken from what is compared.
 */
using Lumo.Platform.Animation;

namespace Lumo.Platform.Tests.Animation;

public class ClipTests
{
    private readonly Stage stage = new();

    [Theory]
    // Value of a move from 0 to 10 in one second, at a quarter, half and three quarters of it.
    [InlineData("0, 10", 1.5625f, 5, 8.4375f)]
    [InlineData("0, 10 linear", 2.5f, 5, 7.5f)]
    [InlineData("0, 10 hold", 0, 0, 0)]
    [InlineData("0, 10 in", 0.625f, 2.5f, 5.625f)]
    [InlineData("0, 10 out", 4.375f, 7.5f, 9.375f)]
    [InlineData("0: 0, 0.5: 10", 5, 10, 10)]
    [InlineData("25%: 0, 0.75: 10 linear", 0, 5, 10)]
    [InlineData("0, 5, 10", 1.875f, 5, 8.125f)]
    [InlineData("3", 3, 3, 3)]
    public void Keys_and_easing(string keys, float early, float half, float late)
    {
        // With a length of one second, times in seconds and in percent mean the same. Of three
        // keys without times the middle one lies at 0.5 and is passed without a stop, which gives
        // 1.875 at a quarter and not 2.5.
        var animator = stage.Play($"<animator><clip name='c' length='1'><arm turn='{keys}' /></clip></animator>");
        foreach (var expected in new[] { early, half, late })
        {
            animator.Update(0.25f);
            Assert.Equal(10 + expected, Stage.Part(animator, "arm").LocalAngles.Z, 0.001f);
        }
    }

    [Theory]
    [InlineData("back", 10.5f, 12)]
    [InlineData("windup", -2, -0.5f)]
    [InlineData("bounce", 0, 10)]
    [InlineData("spring", 10.5f, 20)]
    public void Lively_easing_strikes_out_and_ends_there(string ease, float least, float most)
    {
        var animator = stage.Play($"<animator><clip name='c' length='1'><arm turn='0, 10 {ease}' /></clip></animator>");
        var (lowest, highest, last) = (0f, 0f, 0f);
        for (var i = 0; i < 100; i++)
        {
            animator.Update(0.01f);
            var value = Stage.Part(animator, "arm").LocalAngles.Z - 10;
            // Striking out is wanted, jumping is not: a hundredth of a second may move the arm by
            // less than 3 degrees.
            Assert.True(Math.Abs(value - last) < 3, $"{ease} jumps from {last} to {value}");
            last = value;
            (lowest, highest) = (Math.Min(lowest, value), Math.Max(highest, value));
        }
        Assert.Equal(10, last, 0.01f);
        // Windup swings below its start, so its lowest value counts; the others are judged by
        // their highest. Bounce may not pass 10.
        Assert.InRange(ease == "windup" ? lowest : highest, least, most + 0.01f);
    }

    [Fact]
    public void A_cycle_flows_through_its_seam()
    {
        var animator = stage.Play("<animator><clip name='c' length='1' loop='true'><arm turn='0, 10, 0, -10, 0' /></clip></animator>");
        var arm = Stage.Part(animator, "arm");
        animator.Update(0.98f);
        var before = arm.LocalAngles.Z;
        animator.Update(0.02f);
        var seam = arm.LocalAngles.Z;
        animator.Update(0.02f);
        // Equal steps before and after the seam show that the speed carries over.
        Assert.Equal(seam - before, arm.LocalAngles.Z - seam, 0.01f);
        // Rules out a halt at the seam, which would make the steps equal too, but less than 0.2
        // long.
        Assert.True(seam - before > 0.5f);
    }

    [Fact]
    public void Moves_objects_round_their_rest_and_sets_fields_of_components()
    {
        var animator = stage.Play("""
            <animator>
              <clip name="c" length="1">
                <self turn="5" /><Face index="1, 2, 3, 4" />
                <body at="0.5 1, 1.5 1 linear"><Face color="#000, #fff linear" mood="angry, bored" blush="1" /><head scale="1.5" active="true, false" /></body>
                <wing x="1" />
              </clip>
            </animator>
            """);
        animator.Update(0.5f);
        var (body, head) = (Stage.Part(animator, "body"), Stage.Part(animator, "head"));
        // Halfway between 0.5 and 1.5 the clip gives x 1, which is added to the body's rest at 1,
        // 2, 3.
        Assert.Equal((new(2, 3, 3), new(3, 3, 1), false), (body.LocalPosition, head.LocalScale, head.Active));
        var face = body.Get<Face>()!;
        // Colours blend, whereas words step: at half time the second of two moods is already on.
        Assert.Equal((new(0.5f, 0.5f, 0.5f), "bored", 1, 3), (face.Color, face.Mood, face.Blush, animator.Object.Get<Face>()!.Index));
        Assert.Equal(5, animator.Object.LocalAngles.Z);

        // Taking the controller away must put back all that the clip had changed, fields of
        // components included.
        animator.Controller = null;
        Assert.Equal((new(1, 2, 3), "calm", 0.5f, true), (body.LocalPosition, face.Mood, face.Blush, head.Active));
    }

    [Theory]
    [InlineData("true", 3, 2, 2)]
    [InlineData("false", 1, 1, 1)]
    public void Calls_components_when_their_moment_passes(string loops, int atStart, int onTheWay, int atEnd)
    {
        var animator = stage.Play($"""
            <animator><clip name="c" length="1" loop="{loops}">
              <event at="0" call="Face.Say(start)" /><event at="0.5" call="body Face.Blink" /><head><event at="1" call="Face.Say(end)" /></head>
            </clip></animator>
            """);
        // In 2.4 seconds a loop passes 0 three times, 0.5 twice and its end twice. The updates of
        // no length must not call the same moment again.
        for (var i = 0; i < 24; i++)
        {
            animator.Update(0.1f);
            animator.Update(0);
        }
        Assert.Equal(Enumerable.Repeat("start", atStart), animator.Object.Get<Face>()!.Heard);
        Assert.Equal(Enumerable.Repeat("blink", onTheWay), Stage.Part(animator, "body").Get<Face>()!.Heard);
        Assert.Equal(Enumerable.Repeat("end", atEnd), Stage.Part(animator, "head").Get<Face>()!.Heard);
    }

    /// <summary>
    /// Null and empty names share 0, which also stands for "no state". The fixed number matters
    /// because the platform's own string hashes differ from run to run and could not be saved.
    /// </summary>
    [Theory]
    [InlineData(null, 0)]
    [InlineData("", 0)]
    [InlineData("hello", 1335831723)]
    public void Hashes_are_the_same_everywhere(string? name, int hash) => Assert.Equal(hash, NameHash.Of(name));
}
