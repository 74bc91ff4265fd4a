using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.Platform.Tests.Pointers;

public class PointerSystemTests
{
    private readonly InputState input = new();
    private readonly GameLoop loop;
    private readonly SceneObject scene;
    private readonly List<string> log = [];

    public PointerSystemTests()
    {
        loop = new(new SceneTree(), input);
        scene = loop.Tree.AddRoot("scene");
        // A scene unit is 100 pixels, and the lower left lies at the origin.
        scene.Add(new Camera { OrthographicSize = 3.6f });
        scene.LocalPosition = new(6.4f, 3.6f, 0);
        scene.Add(new ColliderRaycaster());
    }

    [Fact]
    public void A_pointer_is_followed_from_enter_to_exit()
    {
        Place("left", 1, 1);
        Place("right", 3, 1);
        Move(100, 100);
        input.PressButton(0);
        Step();
        Move(104, 100);
        Move(300, 100);
        input.ReleaseButton(0);
        Step();
        Move(700, 700);
        Assert.Equal(
        [
            "left Enter", "left Down", "left Exit", "right Enter", "left BeginDrag", "left Drag", "left Up", "right Drop", "left EndDrag", "right Exit",
        ], log);
    }

    [Fact]
    public void A_click_within_one_frame_counts_for_each_button()
    {
        Place("thing", 1, 1);
        Move(100, 100);
        log.Clear();
        input.PressButton(1);
        input.ReleaseButton(1);
        Step();
        Assert.Equal(["thing Down", "thing Up", "thing Click"], log);
        var pointers = loop.Tree.Share<PointerSystem>();
        Assert.Equal((false, true, true), (pointers.Find(-1)!.IsMouseButNotLeft, pointers.Find(-2)!.IsMouseButNotLeft, pointers.Find(-3)!.IsMouseButNotLeft));
    }

    [Fact]
    public void Each_finger_has_its_record_while_it_touches()
    {
        var pointers = loop.Tree.Share<PointerSystem>();
        var thing = Place("thing", 1, 1);
        input.PressTouch(4, new(100, 100));
        input.PressTouch(7, new(90, 100));
        Step();
        var record = pointers.Find(4)!;
        input.MoveTouch(4, new(105, 100));
        input.ReleaseTouch(7, new(90, 100), isCanceled: true);
        Step();
        Assert.Same(record, pointers.Find(4));
        Assert.Equal((105, 5, 4, true, false), (record.Position.X, record.Delta.X, record.PointerId, record.IsTouch, record.IsMouseButNotLeft));
        input.ReleaseTouch(4, new(105, 100));
        Step();
        Assert.Null(pointers.Find(4));
        // A cancelled touch is no click.
        Assert.Equal(["thing Enter", "thing Down", "thing Enter", "thing Down", "thing Up", "thing Exit", "thing Up", "thing Click", "thing Exit"], log);
        Assert.Equal([4, 7, 7, 7, 4, 4, 4], thing.Get<Witness>()!.Pointers.Where((_, i) => i is not 1 and not 3));
    }

    [Fact]
    public void What_is_drawn_on_top_is_touched()
    {
        var pointers = loop.Tree.Share<PointerSystem>();
        Place("far", 1, 1, depth: 5);
        Place("near", 1, 1, depth: 1);
        Place("raised", 1, 1, depth: 9).Add(new SortingGroup { SortingOrder = 2 });
        var figure = Place("figure", 1, 1, depth: 3);
        figure.Add(new SortingGroup { SortingLayerName = "Pickups" });
        // In a figure only its own order counts.
        Place("hand", 0, 0, parent: figure).Add(new SpriteRenderer { SortingOrder = 3 });
        Place("body", 0, 0, parent: figure).Add(new SpriteRenderer { SortingOrder = 1 });
        var page = loop.Tree.AddRoot("page");
        page.Add(new Canvas());
        var widget = new SceneObject("widget", page) { LocalPosition = new(-540, -260, 0) };
        widget.Add(new Image());
        Step();

        var hits = new List<PointerHit>();
        var pointer = new PointerEvent(-1) { Position = new(100, 100) };
        pointers.Raycast(pointer, hits);
        Assert.Equal(["widget", "hand", "body", "figure", "raised", "near", "far"], hits.Select(h => h.Object.Name));

        widget.Add(new WidgetGroup { BlocksPointers = false });
        Step();
        pointers.Raycast(pointer, hits);
        Assert.Equal("hand", hits[0].Object.Name);
    }

    [Theory]
    [InlineData(true, 20, false)]
    // The next page has the same button there.
    [InlineData(true, 0, true)]
    // What closed by itself was only in the way.
    [InlineData(false, 20, true)]
    public void A_second_click_presses_nothing_behind_what_the_first_closed(bool isButton, float distance, bool expected)
    {
        var page = loop.Tree.AddRoot("page");
        page.Add(new Canvas());
        Add("behind", distance).Add(new Witness { Log = log });
        var front = Add("front", 0);
        if (isButton)
            front.Add(new Witness { Log = log });
        Click();
        front.Active = false;
        Click();
        Assert.Equal(expected, log.Contains("behind Click"));

        SceneObject Add(string name, float offset)
        {
            var widget = new SceneObject(name, page) { LocalPosition = new(-540 + offset, -260, 0) };
            widget.Add(new Image());
            return widget;
        }

        void Click()
        {
            Move(100, 100);
            input.PressButton(0);
            Step();
            input.ReleaseButton(0);
            Step();
        }
    }

    [Theory]
    [InlineData("circle", 1.4f, 1, 0, true)]
    [InlineData("circle", 1.4f, 1.4f, 0, false)]
    [InlineData("circle", 1.4f, 1.4f, 0.1f, true)]
    [InlineData("box", 1.4f, 1, 0, true)]
    [InlineData("box", 1.4f, 1.4f, 0, false)]
    [InlineData("box", 1.8f, 1, 0.05f, false)]
    [InlineData("box", 1.8f, 1, 0.1f, true)]
    [InlineData("polygon", 1.4f, 0.8f, 0, true)]
    [InlineData("polygon", 1.2f, 1.2f, 0, false)]
    [InlineData("polygon", 1.2f, 1.2f, 0.25f, true)]
    public void Shapes_are_found_by_point_and_by_circle(string shape, float x, float y, float radius, bool expected)
    {
        var thing = new SceneObject(shape, scene) { Position = new(1, 1, 0) };
        thing.Add<SceneCollider>(shape switch
        {
            "circle" => new CircleCollider(),
            // Standing on its corner.
            "box" => new BoxCollider(),
            // An L that lies open to the upper right.
            _ => new PolygonCollider { Points = [new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0.5f, 0), new(0, 0), new(0, 0.5f), new(-0.5f, 0.5f)] },
        });
        if (shape == "box")
            thing.LocalAngles = new(0, 0, 45);
        var found = new List<SceneCollider>();
        loop.Tree.Share<ColliderSpace>().Find(new(x, y), radius, found);
        Assert.Equal(expected, found.Count == 1);
        found.Clear();
        loop.Tree.Share<ColliderSpace>().Find(new(1, 1), radius, found, layers: 2);
        loop.Tree.Share<ColliderSpace>().Find(new(1, 1), radius, found, filter: _ => false);
        Assert.Empty(found);
    }

    private SceneObject Place(string name, float x, float y, float depth = 0, SceneObject? parent = null)
    {
        var thing = new SceneObject(name, parent ?? loop.Tree.AddRoot("root")) { LocalPosition = new(x, y, depth) };
        thing.Add(new CircleCollider());
        thing.Add(new Witness { Log = log });
        return thing;
    }

    private void Move(float x, float y)
    {
        input.MoveMouse(new(x, y));
        Step();
    }

    private void Step() => loop.Step(1 / 60f);

    private sealed class Witness : Component, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler, IPointerClickHandler,
        IPointerBeginDragHandler, IPointerDragHandler, IPointerEndDragHandler, IPointerDropHandler
    {
        public List<string> Log { get; set; } = [];
        public List<int> Pointers { get; } = [];

        public void OnPointerEnter(PointerEvent pointer) => Note("Enter", pointer);
        public void OnPointerExit(PointerEvent pointer) => Note("Exit", pointer);
        public void OnPointerDown(PointerEvent pointer) => Note("Down", pointer);
        public void OnPointerUp(PointerEvent pointer) => Note("Up", pointer);
        public void OnPointerClick(PointerEvent pointer) => Note("Click", pointer);
        public void OnPointerBeginDrag(PointerEvent pointer) => Note("BeginDrag", pointer);
        public void OnPointerDrag(PointerEvent pointer) => Note("Drag", pointer);
        public void OnPointerEndDrag(PointerEvent pointer) => Note("EndDrag", pointer);
        public void OnPointerDrop(PointerEvent pointer) => Note("Drop", pointer);

        private void Note(string what, PointerEvent pointer)
        {
            Log.Add($"{Object.Name} {what}");
            Pointers.Add(pointer.PointerId);
        }
    }
}
