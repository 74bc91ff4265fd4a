/*
 * Builds particle systems from small XML templates, steps their scene tree by hand and compares
 * the particles with numbers worked out beforehand. Play creates a system and puts it into the
 * tree with a fixed seed, and Run then advances the whole tree, including systems made earlier in
 * the same test. Emit adds particles without a step, which shows them exactly as they are born.
 */
using Lumo.Platform.Documents;
using Lumo.Platform.Particles;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Tests.Particles;

public class ParticleSystemTests
{
    /// <summary>
    /// A power of two, so adding steps up brings no rounding error: 32 of them are exactly one
    /// second.
    /// </summary>
    private const float STEP = 1 / 32f;

    private readonly SceneTree tree = new();
    private readonly DocumentFolder documents = new();

    /// <summary>
    /// Most rows are rate times time, then limited: 20 a second gives 40 after two seconds, 30 with
    /// a cap or a duration of 1.5, and 10 when particles live half a second. In the last row each
    /// loop of one second gives 7 from one burst and 3 from the repeated one.
    /// </summary>
    [Theory]
    [InlineData("lifetime='5' rateOverTime='20'", 20, 40)]
    [InlineData("lifetime='5' rateOverTime='20' maxParticles='30'", 20, 30)]
    [InlineData("lifetime='5' rateOverTime='20' duration='1.5' loop='false'", 20, 30)]
    [InlineData("rateOverTime='20' lifetime='0.5'", 10, 10)]
    [InlineData("lifetime='5' rateOverTime='20' simulationSpeed='0.5'", 10, 20)]
    [InlineData("rateOverTime='20' playOnEnable='false'", 0, 0)]
    [InlineData("lifetime='5' duration='1'", 10, 20, "<bursts time='0.25' count='7' /><bursts time='0.5' count='1' cycles='3' interval='0.1' />")]
    public void Emits_over_time(string settings, int afterOneSecond, int afterTwo, string bursts = "")
    {
        var system = Play(settings, bursts);
        Run(1);
        Assert.Equal(afterOneSecond, system.ParticleCount);
        Run(1);
        Assert.Equal(afterTwo, system.ParticleCount);
    }

    [Fact]
    public void Leaves_a_trail_where_its_object_went()
    {
        // Four per unit of way means one every 0.25. A move of 1 leaves four, the next of 0.5
        // leaves two, and they are spread along the path instead of piling up where the object
        // stopped.
        var system = Play("rateOverDistance='4' startSpeed='0'");
        tree.Update(STEP);
        system.Object.Position = new(1, 0, 0);
        tree.Update(STEP);
        system.Object.Position = new(1, 0.5f, 0);
        tree.Update(STEP);
        Assert.Equal([(0.25f, 0), (0.5f, 0), (0.75f, 0), (1, 0), (1, 0.25f), (1, 0.5f)],
            system.GetParticles().ToArray().Select(p => (p.Position.X, p.Position.Y)));
    }

    [Fact]
    public void Particles_begin_in_their_shape_and_fly_their_way()
    {
        // A box 2 wide and 4 high around x = 10 spans 9 to 11 and -2 to 2. A spread of 30 allows
        // 30 degrees to either side of the direction, which is a sixth of pi.
        var system = Play("shape='Box' shapeScale='2 4 0' shapePosition='10 0 0' direction='1 0' spread='30' startSpeed='2 3' startSize='1 2' lifetime='9'");
        system.Emit(200);
        foreach (var p in system.GetParticles())
        {
            Assert.InRange(p.Position.X, 9, 11);
            Assert.InRange(p.Position.Y, -2, 2);
            Assert.InRange(p.Velocity.Magnitude, 2, 3);
            Assert.InRange(MathF.Atan2(p.Velocity.Y, p.Velocity.X), -MathF.PI / 6, MathF.PI / 6);
            Assert.InRange(p.StartSize3D.X, 1, 2);
        }
        // The ranges above would also hold if everything began in the middle, or if nothing was
        // emitted. This needs a particle near the upper edge, and Max throws when there are none.
        Assert.True(system.GetParticles().ToArray().Max(p => p.Position.Y) > 1.8f);
        // Turned to the side, the shape's length lies along x, and so does its way.
        system = Play("shape='Box' shapeScale='0 0 6' shapeRotation='0 90 0' direction='0 0 1' startSpeed='1'");
        system.Emit(50);
        Assert.All(system.GetParticles().ToArray(), p => Assert.Equal((0, 1), (MathF.Round(p.Position.Z, 3), MathF.Round(p.Velocity.X, 3))));
        Assert.True(system.GetParticles().ToArray().Max(p => p.Position.X) > 2.5f);
    }

    /// <summary>
    /// The object's scale is raised to the power of growth: 4 to the power 0.5 is 2, where a linear
    /// blend would give 2.5. Size and speed follow the same factor.
    /// </summary>
    [Theory]
    [InlineData(1, 4)]
    [InlineData(0.5f, 2)]
    [InlineData(0, 1)]
    public void Particles_grow_as_much_as_they_shall(float growth, float expected)
    {
        var system = Play($"growth='{growth}' startSize='1' startSpeed='1'");
        system.Object.LocalScale = new(4, 4, 4);
        system.Emit(1);
        var particle = system.GetParticles()[0];
        Assert.Equal((expected, expected), (particle.StartSize3D.X, particle.Velocity.Magnitude));
    }

    [Fact]
    public void What_is_shown_follows_age_and_object()
    {
        var system = Play("lifetime='1' startSize='0.5' size='1, 0 linear' color='0 #fff 1 #000' startColor='0 #f00' startSpeed='1' gravity='1'");
        system.Object.LocalScale = new(2, 2, 2);
        system.Object.LocalPosition = new(5, 0, 0);
        system.Emit(1);
        Run(0.5f);
        var shown = ((IParticleSource)system).Particles[0];
        // Half way through its life the size is 0.5 * 0.5 * 2 = 0.5, from start size, curve and
        // object scale.
        Assert.Equal((5, 0.5f), (shown.Position.X, shown.Size.X));
        // The object's scale doubles the speed but not gravity: 2 * 0.5 upwards, less half of 0.5
        // squared, which is 0.125. The tolerance covers the error of moving in steps.
        Assert.Equal(2 * 0.5f - 0.125f, shown.Position.Y, 0.02f);
        // White to black is grey at half time, and multiplied by the red start colour only half
        // the red remains.
        Assert.Equal((0.5f, 0, 1), (MathF.Round(shown.Color.R, 1), shown.Color.G, shown.Color.A));
    }

    [Fact]
    public void Bounces_and_tells_of_it()
    {
        var system = Play("gravity='10' startSpeed='0' lifetime='9' floor='ground'", inside: "<ground at='0 -1' />");
        var hits = 0;
        // A hit on any other floor adds 100 and so breaks both checks of the count.
        system.Collided += floor => hits += floor.Name == "ground" ? 1 : 100;
        system.Emit(1);
        // Falling 1 unit at gravity 10 takes about 0.45 seconds, so there is time for just one
        // bounce.
        Run(0.5f);
        Assert.Equal(1, hits);
        Assert.True(system.GetParticles()[0].Velocity.Y > 0);
        Run(4);
        // Four seconds are 128 steps. The upper limit shows that a particle lying on the floor
        // does not report a hit in each of them.
        Assert.InRange(hits, 2, 12);
        Assert.Equal(-1, system.GetParticles()[0].Position.Y, 0.02f);
    }

    [Fact]
    public void Pauses_stops_and_begins_again()
    {
        // One particle is born per step and lives 32 steps, so the counts below can be read as
        // steps.
        var system = Play("rateOverTime='32' lifetime='1'");
        Run(0.5f);
        system.Pause();
        Run(1);
        Assert.Equal((false, true, false, 16), State());
        system.Play();
        Run(0.25f);
        Assert.Equal((true, false, true, 24), State());
        // Stopping ends only the emission. After 0.5 seconds the 8 oldest of the 24 have died, and
        // the system counts as playing until the last one is gone.
        system.Stop();
        Run(0.5f);
        Assert.Equal((true, false, false, 16), State());
        Run(1);
        Assert.Equal((false, false, false, 0), State());
        system.Play();
        Run(0.25f);
        // Switching the object off removes the particles at once. Switching it on starts afresh,
        // hence 8 and not more.
        system.Object.Active = false;
        Assert.Equal((false, false, false, 0), State());
        system.Object.Active = true;
        Run(0.25f);
        Assert.Equal((true, false, true, 8), State());

        (bool, bool, bool, int) State() => (system.IsPlaying, system.IsPaused, system.IsEmitting, system.ParticleCount);
    }

    [Fact]
    public void What_was_saved_goes_on_as_if_nothing_had_happened()
    {
        const string SETTINGS =
            "rateOverTime='50' duration='0.7' lifetime='0.3 1' shape='Sphere' outward='true' spread='20' startSpeed='1 2' spin='-90 90' drag='1'";
        var first = Play(SETTINGS);
        Run(1.3f);
        var second = Play(SETTINGS);
        // Seed, time and particles must be all it takes to go on. The new system is stopped before
        // they are put in and started again afterwards. Both share the tree, so one Run advances
        // them equally, and they must agree exactly.
        second.Stop(false, true);
        (second.Seed, second.Time) = (first.Seed, first.Time);
        second.SetParticles(first.GetParticles());
        second.Play(false);
        Run(0.9f);
        Assert.Equal(first.ParticleCount, second.ParticleCount);
        Assert.Equal(first.GetParticles().ToArray(), second.GetParticles().ToArray());
    }

    [Fact]
    public void Stepping_allocates_nothing()
    {
        Play("rateOverTime='100' rateOverDistance='10' lifetime='0.5' shape='Sphere' color='0 #fff 1 #000'", "<bursts count='3' />");
        // Run itself only loops, and the delegate exists before the measurement starts, so what is
        // counted comes from updating the tree.
        Assert.Equal(0, Allocations.Of(() => Run(0.5f)));
    }

    private ParticleSystem Play(string settings, string bursts = "", string inside = "")
    {
        documents.Add("sparks", $"<sparks><ParticleSystem {settings}>{bursts}</ParticleSystem>{inside}</sparks>");
        var library = new TemplateLibrary(documents, new());
        var thing = library.Create("sparks");
        // A misspelt setting in a test's template fails here instead of leading to puzzling counts
        // later.
        Assert.Empty(library.Mistakes);
        var system = tree.AddRoot(thing).Get<ParticleSystem>()!;
        // A fixed seed makes the random draws the same in every run, so the range checks cannot
        // fail by chance.
        system.Seed = 5;
        return system;
    }

    private void Run(float seconds)
    {
        // Rounded to whole steps: 1.3 seconds become 42 steps, a little more than asked for.
        for (var i = 0; i < MathF.Round(seconds / STEP); i++)
            tree.Update(STEP);
    }
}
