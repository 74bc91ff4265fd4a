using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.Platform.Tests.Widgets;

public class LayoutTests
{
    [Theory]
    // At a point, it keeps its size and its distance.
    [InlineData("""at="10 20"><Box size="100 40" />""", -40, 0, 100, 40)]
    [InlineData("""at="10 -20"><Box size="100 40" anchor="0 1" pivot="0 1" />""", -630, 300, 100, 40)]
    // Apart, it stretches.
    [InlineData("""><Box size="-20 -40" anchors="0 0 1 1" />""", -630, -340, 1260, 680)]
    [InlineData("""at="0 5"><Box size="0 50" anchors="0 0 0.5 0" pivot="0.5 0" />""", -640, -355, 640, 50)]
    [InlineData("""><Box size="200 1" /><AspectFitter ratio="4" />""", -100, -25, 200, 50)]
    [InlineData("""><Box /><AspectFitter mode="insideParent" ratio="1" />""", -360, -360, 720, 720)]
    [InlineData("""><Box /><AspectFitter mode="overParent" ratio="1" />""", -640, -640, 1280, 1280)]
    [InlineData("""><Box size="1 100" /><AspectFitter mode="height" ratio="3" />""", -150, -50, 300, 100)]
    public void Boxes_hold_on_to_their_parents(string item, float x, float y, float width, float height)
    {
        var page = new Page($"<page><Canvas /><item {item}</item></page>");
        Assert.Equal(new Rect(x, y, width, height), page.Place("item"));
    }

    [Theory]
    // What they would like, one after the other.
    [InlineData("""<Row spacing="10" padding="5 0 0 0" alignment="left" />""", "-145 -20 100 40, -35 -10 50 20")]
    [InlineData("""<Row alignment="lowerRight" />""", "0 -50 100 40, 100 -50 50 20")]
    [InlineData("""<Row stretch="true" expand="true" />""", "-150 -50 175 100, 25 -50 125 100")]
    [InlineData("""<Column spacing="10" alignment="upper" />""", "-50 10 100 40, -25 -20 50 20")]
    [InlineData("""<Column stretch="true" alignment="center" />""", "-150 -10 300 40, -150 -30 300 20")]
    [InlineData("""<Grid cell="60 30" spacing="5 5" columns="1" />""", "-150 20 60 30, -150 -15 60 30")]
    [InlineData("""<Grid cell="60 30" spacing="5 5" alignment="center" />""", "-62.5 -15 60 30, 2.5 -15 60 30")]
    public void Groups_put_their_children_in_order(string group, string expected)
    {
        var page = new Page($"""
            <page><Canvas /><group><Box size="300 100" />{group}
              <a><Box size="100 40" /></a>
              <asleep active="false"><Box /></asleep>
              <b><Box size="50 20" /></b>
              <free at="1 2"><Box size="10 10" /><LayoutItem ignored="true" /></free>
            </group></page>
            """);
        Assert.Equal(expected, $"{Text(page.Place("group/a"))}, {Text(page.Place("group/b"))}");
        Assert.Equal(new(-4, -3, 10, 10), page.Place("group/free"));

        static string Text(Rect r) => FormattableString.Invariant($"{r.X} {r.Y} {r.Width} {r.Height}");
    }

    [Theory]
    [InlineData(400, 100, 100, 200)]
    [InlineData(300, 100, 100, 100)]
    [InlineData(220, 100, 60, 60)]
    [InlineData(100, 100, 20, 20)]
    public void Room_is_shared_by_what_each_asks_for(float room, float firm, float soft, float greedy)
    {
        var page = new Page($"""
            <page><Canvas /><row><Box size="{room} 50" /><Row />
              <firm><Box size="100 10" /></firm>
              <soft><Box /><LayoutItem minimum="20 0" preferred="100 10" /></soft>
              <greedy><Box /><LayoutItem minimum="20 0" preferred="100 10" flexible="1 0" /></greedy>
            </row></page>
            """);
        Assert.Equal([firm, soft, greedy], new[] { "firm", "soft", "greedy" }.Select(n => page.Place("row/" + n).Width));
    }

    [Fact]
    public void A_list_grows_with_its_lines_in_the_same_frame()
    {
        var page = new Page("""
            <page><Canvas /><list><Box size="200 0" /><Column spacing="2" padding="0 5 0 5" /><ContentFitter vertical="preferred" />
              <line><Box size="100 30" /></line>
            </list></page>
            """);
        Assert.Equal(40, page.Place("list").Height);
        page.Root.Find("list/line")!.Copy(page.Root.Find("list"), "second");
        page.Step();
        Assert.Equal((72, -31), (page.Place("list").Height, page.Place("list/second").Y));

        // Or at once, for those who need it now.
        page.Root.Find("list/line")!.DestroyNow();
        page.Get<Box>("list").Rebuild();
        Assert.Equal(40, page.Place("list").Height);
    }

    [Fact]
    public void A_window_has_room_for_the_least_of_a_short_text()
    {
        var page = new Page("""
            <page><Canvas /><window><Box size="200 0" /><Column /><ContentFitter vertical="preferred" />
              <text><Box size="100 30" /><LayoutItem minimum="-1 90" /></text>
              <answer><Box size="100 50" /></answer>
            </window></page>
            """);
        Assert.Equal((140, 90), (page.Place("window").Height, page.Place("window/text").Height));
    }

    [Fact]
    public void What_moves_a_box_is_kept_through_layout_and_copies()
    {
        var page = new Page(
            """<page><Canvas /><card at="0 10"><Box anchor="0 0" size="20 20" /></card><other at="100 100"><Box size="10 10" /></other></page>""");
        var card = page.Root.Find("card")!;
        card.LocalPosition += new Vector3(5, 0, 0);
        page.Step();
        Assert.Equal(new(5, 10), card.Get<Box>()!.Position);
        card.Copy(page.Root, "copy");
        page.Step();
        Assert.Equal(page.Place("card"), page.Place("copy"));

        // It can be handed to another parent where it lies, or with its distance.
        var place = page.Place("card");
        card.SetParent(page.Root.Find("other"));
        page.Step();
        Assert.Equal(place, page.Place("other/card"));
        page.Root.Find("copy")!.SetParent(page.Root.Find("other"), false);
        page.Step();
        Assert.Equal(new(90, 95, 20, 20), page.Place("other/copy"));
    }

    [Theory]
    [InlineData(1920, 1080, 1, 1.5f, 1280, 720)]
    [InlineData(1920, 1200, 1, 1.5f, 1280, 800)]
    [InlineData(2560, 1080, 1, 1.5f, 1706.667f, 720)]
    [InlineData(1280, 720, 1.25f, 1.25f, 1024, 576)]
    public void A_canvas_has_one_scale_for_every_screen(int width, int height, float scale, float factor, float unitsAcross, float unitsUp)
    {
        var tree = new SceneTree();
        var eye = tree.AddRoot("camera");
        // A part of the usual screen stands for another one.
        var camera = eye.Add(new Camera { Viewport = new(0, 0, width / 1280f, height / 720f) });
        var canvas = tree.AddRoot("page").Add(new Canvas { Camera = camera, Scale = scale });
        tree.Update(0);
        Assert.Equal(factor, canvas.ScaleFactor, 0.001f);
        Assert.Equal((unitsAcross, unitsUp), (canvas.Box.Width, canvas.Box.Height), new Near());
    }

    private sealed class Near : IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) a, (float, float) b) => Math.Abs(a.Item1 - b.Item1) < 0.01f && Math.Abs(a.Item2 - b.Item2) < 0.01f;
        public int GetHashCode((float, float) pair) => 0;
    }

    [Fact]
    public void A_page_that_stands_still_costs_no_memory()
    {
        var page = new Page("""
            <page><Canvas /><window><Box size="300 200" /><Image /><Column /><ContentFitter vertical="preferred" />
              <words><Label isWrapped="true" text="Many words that do not fit into one line of this narrow window" /></words>
              <go><Box size="80 30" /><Image /><Button /><text><Label text="go" /></text></go>
              <more><Box size="80 30" /><Image /><Slider value="0.4" /></more>
              <view><Box size="80 30" /><BoxMask /><ScrollView content="list" /><list><Box size="80 90" /></list></view>
            </window></page>
            """);
        page.Move(10, 10);
        Assert.Equal(0, Allocations.Of(() => page.Step()));
    }
}
