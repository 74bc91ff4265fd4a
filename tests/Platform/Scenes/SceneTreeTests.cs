using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Tests.Scenes;

public class SceneTreeTests
{
    private readonly SceneTree tree = new();

    [Fact]
    public void Components_live_through_their_calls()
    {
        var calls = new List<string>();
        var figure = new SceneObject("figure");
        var part = new SceneObject("part", figure);
        part.Add(new Recorder(calls, "part"));
        figure.Add(new Recorder(calls, "figure"));
        Assert.Empty(calls);

        tree.AddRoot(figure);
        Check("figure create, part create, figure enable, part enable");
        tree.Update(0.035f);
        Check("figure start, part start, figure step, part step, figure frame, part frame, figure late, part late");
        part.Active = false;
        tree.Update(0.001f);
        Check("part disable, figure frame, figure late");
        part.Active = true;
        part.Get<Recorder>()!.Enabled = false;
        tree.Update(0.001f);
        Check("part enable, part disable, figure frame, figure late");
        figure.Destroy();
        tree.Update(0.035f);
        Check("part destroy, figure disable, figure destroy");

        void Check(string expected)
        {
            Assert.Equal(expected, string.Join(", ", calls));
            calls.Clear();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_destroyed_is_absent_at_once(bool now)
    {
        var root = tree.AddRoot("level");
        var first = new SceneObject("enemy", root);
        var second = new SceneObject("enemy", root);
        var calls = new List<string>();
        first.Add(new Recorder(calls, "first"));
        var part = new SceneObject("part", first).Add(new Recorder(calls, "part"));
        calls.Clear();
        if (now)
            first.DestroyNow();
        else
            first.Destroy();
        Assert.Equal((second, 1), (root.Find("enemy"), root.Children.Count));
        Assert.False(first.Exists() || first.IsActive || part.Exists() || part.IsActiveAndEnabled);
        const string END = "part disable, part destroy, first disable, first destroy";
        Assert.Equal(now ? END : "", string.Join(", ", calls));
        tree.Update(0.02f);
        Assert.Equal(END, string.Join(", ", calls));
    }

    [Fact]
    public void What_is_destroyed_before_its_parent_still_leaves_the_scene()
    {
        var figure = new SceneObject("figure", tree.AddRoot("level"));
        new SceneObject("hat", figure).Add(new BoxCollider()).Object.Destroy();
        figure.DestroyNow();
        tree.Update(0.02f);
        var found = new List<SceneCollider>();
        tree.Share<ColliderSpace>().Find(Vector2.Zero, 1, found);
        Assert.Empty(found);
    }

    [Fact]
    public void One_scene_replaces_another_that_sees_it_come()
    {
        var calls = new List<string>();
        var before = tree.AddRoot("landing");
        before.Add(new Recorder(calls, "landing"));
        calls.Clear();
        var next = new SceneObject("main");
        next.Add(new Actor(null, () => calls.Add($"{tree.Roots.Count} alive, {before.IsActive}")));
        tree.ReplaceRoots(next);
        tree.Update(0);
        Assert.Equal("2 alive, True, landing disable, landing destroy", string.Join(", ", calls));
        Assert.Equal([next], tree.Roots);
    }

    [Fact]
    public void A_component_may_end_others_and_make_new_ones_during_its_frame()
    {
        var calls = new List<string>();
        var root = tree.AddRoot("root");
        var victim = new SceneObject("victim", root);
        new SceneObject("maker", root).Add(new Actor(() =>
        {
            victim.Destroy();
            new SceneObject("child", root).Add(new Recorder(calls, "child"));
            throw new InvalidOperationException("a fault that must not stop the frame");
        }));
        victim.Add(new Recorder(calls, "victim"));
        var last = new SceneObject("last", root).Add(new Recorder(calls, "last"));
        tree.Update(0);
        Assert.DoesNotContain("victim frame", calls);
        Assert.Contains("last frame", calls);
        Assert.Contains("child start", calls);
        Assert.DoesNotContain("child frame", calls);
        Assert.True(last.IsActiveAndEnabled);
    }

    [Fact]
    public void What_an_animation_shows_has_started_when_it_is_drawn()
    {
        var calls = new List<string>();
        var sign = new SceneObject("sign", tree.AddRoot("root")) { Active = false };
        sign.Add(new Recorder(calls, "sign"));
        tree.Roots[0].Add(new Curtain(sign));
        tree.Update(0.001f);
        Assert.Contains("sign start", calls);
    }

    [Fact]
    public void Places_follow_the_parent()
    {
        var root = tree.AddRoot("root");
        root.LocalPosition = new(10, 0, 1);
        root.LocalAngles = new(0, 0, 90);
        root.LocalScale = new(2, 2, 1);
        var child = new SceneObject("child", root) { LocalPosition = new(1, 0, 3) };
        Near(new(10, 2, 4), child.Position);
        child.Position = new(8, 0, 4);
        Near(new(0, 1, 3), child.LocalPosition);
        child.Angles = new(0, 0, 100);
        Near(new(0, 0, 10), child.LocalAngles);

        var other = tree.AddRoot("other");
        child.SetParent(other);
        Near(new(8, 0, 4), child.Position);
        Near(new(0, 0, 100), child.Angles);
        Near(new(2, 2, 1), child.Scale);
    }

    [Theory]
    [InlineData(0, 60, 0)]
    [InlineData(30, 0, 45)]
    [InlineData(-40, 130, 20)]
    public void Turns_in_depth_survive_the_way_to_the_scene_and_back(float x, float y, float z)
    {
        var parent = tree.AddRoot("parent");
        parent.LocalAngles = new(10, 20, 30);
        var child = new SceneObject("child", parent) { Angles = new(x, y, z) };
        Near(new(x, y, z), child.Angles);
        if (x == 0)
            Assert.Equal(MathF.Cos(y * MathF.PI / 180), child.WorldMatrix.M11, 0.001f);
    }

    [Fact]
    public void Time_scale_stops_scenes_but_not_the_clock()
    {
        tree.TimeScale = 0;
        tree.Update(0.5f);
        Assert.Equal((0, 0.5f, 0.5), (tree.DeltaTime, tree.UnscaledDeltaTime, tree.RunTime));
    }

    private static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"expected {expected}, got {actual}");

    private sealed class Actor(Action? act, Action? create = null) : Component
    {
        protected override void OnCreate() => create?.Invoke();
        protected override void OnFrame(float deltaTime) => act?.Invoke();
    }

    private sealed class Curtain(SceneObject behind) : Component
    {
        protected override void OnAnimate(float deltaTime) => behind.Active = true;
    }

    private sealed class Recorder(List<string> calls, string name) : Component
    {
        protected override void OnCreate() => calls.Add(name + " create");
        protected override void OnStart() => calls.Add(name + " start");
        protected override void OnEnable() => calls.Add(name + " enable");
        protected override void OnDisable() => calls.Add(name + " disable");
        protected override void OnFrame(float deltaTime) => calls.Add(name + " frame");
        protected override void OnLateFrame(float deltaTime) => calls.Add(name + " late");
        protected override void OnFixedStep() => calls.Add(name + " step");
        protected override void OnDestroy() => calls.Add(name + " destroy");
    }
}
