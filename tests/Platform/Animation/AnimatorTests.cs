/*
 * Plays animators written as XML on a small stage and checks states, transitions, blends, layers,
 * saving and error messages. A test usually gets its animator from the stage, sets parameters,
 * steps time by hand with Update and then reads the state or the pose of a part. Describe puts a
 * layer's state into words, such as "idle > walk" during a transition. Restore copies one animator
 * into another through public calls, which is how the saving test shows that these calls carry
 * enough. Expected heights and angles include the part's own rest pose, to which clips add.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Tests.Animation;

public class AnimatorTests
{
    /// <summary>Two layers, transitions of all kinds, a blend by a parameter.</summary>
    private const string WALKER = """
        <animator floats="Speed, Pace=1" ints="Mood=2" bools="Walking" triggers="Hit, Wave">
          <clip name="idle" length="2" loop="true"><head y="0, 0.1, 0" /></clip>
          <clip name="walk" length="1" loop="true"><head y="0.5, 0.9, 0.5" turn="0, 30, 0" /></clip>
          <clip name="run" length="0.5" loop="true"><head y="1, 2, 1" /></clip>
          <clip name="hit" length="0.5"><body turn="0, -20, 0" /><head turn="0, 40" /></clip>
          <clip name="wave" length="0.8"><arm turn="0, 90, 0" /></clip>
          <clip name="rest" length="1"><arm turn="0" /></clip>
          <state name="idle"><to state="walk" when="Walking" over="0.4" /></state>
          <state name="walk" blend="Speed" speedBy="Pace">
            <clip name="walk" at="1" /><clip name="run" at="3" />
            <to state="idle" when="!Walking, Mood is 2" over="50%" into="25%" />
          </state>
          <state name="hit"><to state="idle" over="0.1" /></state>
          <any to="hit" when="Hit" over="0.05" />
          <layer name="arms" weight="0.5">
            <state name="rest"><to state="wave" when="Wave" over="0.2" /></state>
            <state name="wave"><to state="rest" after="90%" over="0.1" /></state>
          </layer>
        </animator>
        """;

    private readonly Stage stage = new();

    [Fact]
    public void Goes_from_state_to_state_by_its_parameters()
    {
        var animator = stage.Play(WALKER);
        Check("idle");
        // An unknown name, or a setter of another type as in the next line, must be harmless.
        // Restore relies on this too.
        animator.SetTrigger("Nonsense");
        animator.SetInt("Walking", 1);
        animator.SetBool("Walking", true);
        // Conditions are looked at before time is added, so the step that starts a transition also
        // counts towards it: 0.1 and then 0.31 seconds exceed the 0.4 it takes.
        Check("idle > walk", 0.1f);
        Check("walk", 0.31f);
        animator.SetBool("Walking", false);
        animator.SetInt("Mood", 1);
        // Conditions parted by a comma must all hold; with Mood at 1 the walk goes on.
        Check("walk", 0.3f);
        animator.SetInt("Mood", 2);
        Check("walk > idle", 0.1f);
        Assert.Equal((0.5f, true), (animator.GetTransition().Duration, animator.GetTransition().IsNormalized));
        // Idle is entered at 25% of its length, and 0.1 of its 2 seconds adds 0.05.
        Assert.Equal(0.25f + 0.05f, animator.GetNextState().NormalizedTime, 0.001f);
        animator.SetTrigger("Hit");
        // A running transition is not broken off, even by one from any state. The trigger stays
        // set until it can be used.
        Check("walk > idle", 0.1f);
        Assert.True(animator.GetTrigger("Hit"));
        // The transition takes half of the walk's one second and has had 0.2, so it ends here. The
        // waiting trigger is used only by the next update, even one of no length.
        Check("idle", 0.4f);
        Check("idle > hit");
        Assert.False(animator.GetTrigger("Hit"));
        Check("hit", 0.45f);
        // Without a condition a state is left once its clip is over. At the start of this step
        // only 0.45 of 0.5 seconds had passed, so the way back begins in the step after it.
        Check("hit", 0.06f);
        Check("hit > idle", 0.05f);
        Check("idle", 0.06f);

        void Check(string expected, float time = 0)
        {
            animator.Update(time);
            Assert.Equal(expected, Describe(animator, 0));
        }
    }

    [Theory]
    [InlineData(0, 0.5f)]
    [InlineData(1, 0.5f)]
    [InlineData(2, 0.75f)]
    [InlineData(3, 1)]
    [InlineData(9, 1)]
    public void Blends_clips_by_a_parameter(float speed, float rise)
    {
        var animator = stage.Play(WALKER);
        animator.SetFloat("Speed", speed);
        animator.Play("walk");
        animator.Update(0);
        // Speeds outside 1 to 3 are held at the nearer clip. At 2 both clips count half: the rise
        // is 0.75, between 0.5 and 1, on a head that rests at 1.
        Assert.Equal(1 + rise, Stage.HeadY(animator), 0.001f);
        // Length is blended as well: 1 second for walk and 0.5 for run make 0.75 at speed 2.
        Assert.Equal(1.5f - rise, animator.GetCurrentState().Length, 0.001f);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0, 10)]
    [InlineData(0, 1, 20)]
    [InlineData(0.5f, 0, 5)]
    [InlineData(0, 0.25f, 5)]
    public void Blends_in_two_dimensions(float x, float y, float turn)
    {
        var animator = stage.Play("""
            <animator floats="X, Y">
              <clip name="main"><body turn="0" /></clip><clip name="map"><body turn="10" /></clip><clip name="shop"><body turn="20" /></clip>
              <state name="views" blend="X Y"><clip name="main" /><clip name="map" at="1 0" /><clip name="shop" at="0 1" /></state>
            </animator>
            """);
        animator.SetFloat("X", x);
        animator.SetFloat("Y", y);
        animator.Update(0);
        Assert.Equal(turn, Stage.Part(animator, "body").LocalAngles.Z, 0.001f);
    }

    [Theory]
    [InlineData("false", 1, 30)]
    [InlineData("false", 0.5f, 20)]
    [InlineData("true", 1, 40)]
    [InlineData("true", 0, 10)]
    public void Layers_cover_or_add(string additive, float weight, float turn)
    {
        var animator = stage.Play($"""
            <animator>
              <clip name="low"><body turn="10" /></clip><clip name="high"><body turn="30" /></clip>
              <state name="low" /><layer name="top" additive="{additive}"><state name="high" /></layer>
            </animator>
            """);
        // A covering layer blends towards its own pose: 10 and 30 at half weight give 20. An
        // additive one puts its weighted turn on top: 10 and 30 give 40.
        animator.SetLayerWeight(animator.GetLayerIndex("top"), weight);
        animator.Update(0);
        Assert.Equal((-1, turn), (animator.GetLayerIndex("none"), Stage.Part(animator, "body").LocalAngles.Z));
    }

    /// <summary>
    /// The rows save in the middle of a timed transition, of one measured in shares of a state and
    /// of one from any state, as well as after a transition, in the second layer and after several
    /// loops.
    /// </summary>
    [Theory]
    [InlineData("idle", "Walking", 0.1f)]
    [InlineData("walk", "", 0.1f)]
    [InlineData("walk", "", 3.3f)]
    [InlineData("idle", "Hit", 0.02f)]
    [InlineData("idle", "Wave", 0.9f)]
    [InlineData("idle", "", 7.25f)]
    public void What_was_saved_goes_on_as_if_nothing_had_happened(string state, string parameter, float time)
    {
        var first = stage.Play(WALKER);
        first.SetFloat("Speed", 1.5f);
        first.SetFloat("Pace", 0.8f);
        first.Play(state);
        first.Update(0.3f);
        // The row does not say whether its parameter is a bool or a trigger, so both setters are
        // called; the one that does not fit, or an empty name, changes nothing.
        first.SetBool(parameter, true);
        first.SetTrigger(parameter);
        first.SetLayerWeight(1, 0.7f);
        first.Update(time);
        // This one waits until the transition is over.
        first.SetTrigger("Wave");

        var second = stage.Play();
        Restore(first, second);
        // Restore ends with an update of no length, which may already use the waiting trigger. The
        // first animator needs the same step to stay level.
        first.Update(0);
        Assert.Equal((Describe(first, 0), Describe(first, 1)), (Describe(second, 0), Describe(second, 1)));
        // Three seconds are enough for the waiting Wave to run its course, so differences in
        // hidden state would show up in the pose.
        for (var i = 0; i < 100; i++)
        {
            first.Update(0.03f);
            second.Update(0.03f);
            foreach (var part in new[] { "body", "head", "arm" })
            {
                var (a, b) = (Stage.Part(first, part), Stage.Part(second, part));
                Assert.True((a.LocalPosition - b.LocalPosition).Magnitude < 1e-4f && (a.LocalAngles - b.LocalAngles).Magnitude < 1e-3f,
                    $"step {i}, {part}: {a.LocalPosition} {a.LocalAngles}, restored {b.LocalPosition} {b.LocalAngles}");
            }
        }
    }

    [Fact]
    public void Leaving_a_state_calls_its_behaviours()
    {
        var animator = stage.Play("""
            <animator><clip name="show" length="0.5" /><clip name="gone" />
              <state name="show"><EndWithState /><to state="gone" over="0.1" /></state><state name="gone" />
            </animator>
            """);
        animator.Update(0.5f);
        animator.Update(0.09f);
        // The transition has run for 0.09 of 0.1 seconds. The behaviour may end the object only
        // when the state is fully left, not when leaving begins.
        Assert.False(animator.Object.IsDestroyed);
        animator.Update(0.02f);
        Assert.True(animator.Object.IsDestroyed);
    }

    [Fact]
    public void Runs_by_itself_and_starts_anew_after_sleep()
    {
        var animator = stage.Play(WALKER);
        // From here on the scene tree moves the animator, not the test.
        animator.Enabled = true;
        animator.SetBool("Walking", true);
        stage.Tree.Update(0.5f);
        stage.Tree.Update(0.1f);
        Assert.Equal("walk", Describe(animator, 0));
        animator.Object.Active = false;
        stage.Tree.Update(1);
        animator.SetFloat("Speed", 2);
        animator.Object.Active = true;
        // Sleep puts states, parameters and pose back to the start, so Walking is false again.
        // Speed was set during sleep and is kept, which shows that the reset does not wait for
        // waking.
        Assert.Equal(("idle", false, 2, 1), (Describe(animator, 0), animator.GetBool("Walking"), animator.GetFloat("Speed"), Stage.HeadY(animator)));
    }

    [Fact]
    public void A_crowd_does_not_move_in_step()
    {
        // Played for the controller that the figures below look up; the returned animator itself
        // is not needed.
        stage.Play(WALKER);
        var times = Enumerable.Range(0, 4).Select(_ =>
        {
            var figure = new SceneObject("figure");
            var animator = figure.Add(new Animator { Controller = stage.Library.Find("test"), Scatter = true });
            stage.Tree.AddRoot(figure);
            // Read without any update, so the scattered start must be in place as soon as the
            // figure is in the tree.
            return animator.GetCurrentState().NormalizedTime;
        }).Order().ToArray();
        // Sorted first, so each gap lies between neighbours. The gap from the last back round to
        // the first is not checked.
        Assert.All(times.Zip(times.Skip(1)), pair => Assert.True(pair.Second - pair.First > 0.1f));
    }

    [Fact]
    public void One_animator_extends_another()
    {
        stage.Add("walker", WALKER);
        var animator = stage.Play("""
            <animator extends="walker" triggers="Dig">
              <clip name="idle" length="1"><head y="5" /></clip><clip name="dig" length="3"><head y="6" /></clip>
              <state name="dig" /><any to="dig" when="Dig" over="0" />
            </animator>
            """);
        // The clip of the same name replaces the inherited one: 5 on a head resting at 1. The
        // inherited idle state is still the one to start in.
        Assert.Equal(6, Stage.HeadY(animator));
        animator.SetTrigger("Dig");
        animator.Update(0);
        // A transition over 0 seconds is finished in the update that starts it, even if that has
        // no length.
        Assert.Equal(("dig", 7), (Describe(animator, 0), Stage.HeadY(animator)));
    }

    [Fact]
    public void Stepping_allocates_nothing()
    {
        var animator = stage.Play(WALKER);
        animator.SetBool("Walking", true);
        animator.SetFloat("Speed", 2);
        // The measured run is two seconds long and includes blending, both layers and the trigger
        // Hit twice, at steps 0 and 50.
        Assert.Equal(0, Allocations.Of(Run));

        void Run()
        {
            for (var i = 0; i < 100; i++)
            {
                animator.SetTrigger(i % 50 == 0 ? "Hit" : "Wave");
                animator.Update(0.02f);
            }
        }
    }

    [Theory]
    [InlineData("<a><clip name='c'><head size='1' /></clip></a>",
        "<head>: \"size\" cannot move; an object has x, y, z, at, turn, turnX, turnY, scale, scaleX, scaleY, active")]
    [InlineData("<a><clip name='c'><head turn='0: 1, 2' /></clip></a>", "<head>: either all keys have times, in order, or none has")]
    [InlineData("<a><clip name='c'><head turn='left' /></clip></a>", "<head>: \"left\" is no Single")]
    [InlineData("<a><clip name='c'><Face nose='1' /></clip></a>", "<Face>: Face has no \"nose\"; it has blush, color, enabled, index, mood")]
    [InlineData("<a><clip name='c'><event call='Face.Sing' /></clip></a>", "<event>: Face has no method Sing that takes nothing")]
    [InlineData("<a><clip name='c' speed='2' /></a>", "<clip c>: a clip has no \"speed\"; it has name, length and loop")]
    [InlineData("<a><clip name='c' /><state name='s' /></a>", "<state s>: there is no clip \"s\"")]
    [InlineData("<a><clip name='c' /><state name='c'><to state='d' /></state></a>", "<to>: there is no state \"d\" in this layer")]
    [InlineData("<a><clip name='c' /><state name='c' /><any to='c' when='Fly' /></a>", "<any>: there is no parameter \"Fly\"")]
    [InlineData("<a floats='Fly'><clip name='c' /><state name='c' /><any to='c' when='Fly over 3' /></a>",
        "<any>: \"Fly over 3\" is no condition: write a name, !name, or name is, not, above or below a number")]
    [InlineData("<a extends='a' />", "<a>: \"a\" needs itself")]
    public void MistakesNameFileLineAndElement(string text, string mistake)
    {
        stage.Add("a", text);
        // A faulty document still yields a controller; its mistake is only noted in the library.
        // Just one note is expected for each, with file name and line in front.
        Assert.NotNull(stage.Library.Find("a"));
        Assert.Equal(["a:1: " + mistake], stage.Library.Mistakes.Select(m => m.ToString()));
    }

    /// <summary>Takes over everything by the same few calls that a save is made of.</summary>
    private static void Restore(Animator from, Animator to)
    {
        // Parameters come first, since they affect the blend and speed of the states set
        // afterwards. A trigger is set only if it is waiting. The other three setters are called
        // for every name, because those of another type have no effect.
        foreach (var (name, type, _) in from.Parameters)
        {
            if (type == AnimatorParameterType.Trigger && from.GetTrigger(name))
                to.SetTrigger(name);
            to.SetBool(name, from.GetBool(name));
            to.SetInt(name, from.GetInt(name));
            to.SetFloat(name, from.GetFloat(name));
        }
        for (var i = 0; i < from.LayerCount; i++)
        {
            to.SetLayerWeight(i, from.GetLayerWeight(i));
            var (current, next, transition) = (from.GetCurrentState(i), from.GetNextState(i), from.GetTransition(i));
            // The current state must be in place before a transition can start from it.
            to.Play(current.NameHash, i, current.NormalizedTime);
            // A hash of 0 means that no transition is running.
            if (next.NameHash == 0)
                continue;
            // The two calls differ in the unit of the duration and of the time in the next state.
            // In fixed time the latter is in seconds, hence share times length: 0.25 of a 2 second
            // state is 0.5. The progress of the transition is a share in both.
            if (transition.IsNormalized)
                to.CrossFade(next.NameHash, transition.Duration, i, next.NormalizedTime, transition.NormalizedTime);
            else
                to.CrossFadeInFixedTime(next.NameHash, transition.Duration, i, next.NormalizedTime * next.Length, transition.NormalizedTime);
        }
        // Brings the pose up to date without moving time on.
        to.Update(0);
    }

    private static string Describe(Animator animator, int layer)
    {
        // The animator reports states as hashes only, so the controller's names are hashed to find
        // the way back. Two states with one hash would throw here.
        var names = animator.Controller!.States.ToDictionary(NameHash.Of);
        var current = names[animator.GetCurrentState(layer).NameHash];
        return animator.GetNextState(layer).NameHash is var next and not 0 ? $"{current} > {names[next]}" : current;
    }
}
