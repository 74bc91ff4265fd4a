using Lumo.Platform.Documents;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Tests.Templates;

public class TemplateTests
{
    private readonly DocumentFolder documents = new();
    private readonly TemplateLibrary library;

    public TemplateTests()
    {
        var readers = new ContentReaders();
        readers.AddContent(id => id is "cap" or "eyes[0]" or "eyes[1]" ? new Cloth(id) : null, new Cloth("rags"));
        readers.AddClasses(typeof(TemplateTests).Assembly);
        library = new TemplateLibrary(documents, readers);
        documents.Add("undead", """
            <undead scale="1.5">
              <Puppet joints="body/arm, body" hat="body/head" speed="2.5" mood="angry" />
              <Puppet speed="3" />
              <body at="0 0.4" turn="5">
                <arm at="0.1 0.2 -1"><Wardrobe clothes="eyes[], cap" /></arm>
                <head at="0 0.5" active="false"><Wardrobe cloth="cap"><notes>sleeps, mostly</notes></Wardrobe></head>
              </body>
              <Band><parts name="left" wardrobe="body/arm" /><parts name="right" wardrobe="/body/head" /></Band>
            </undead>
            """);
    }

    [Fact]
    public void Objects_components_fields_and_references()
    {
        var undead = Create("undead");
        var head = undead.Find("body/head")!;
        var puppet = undead.Get<Puppet>()!;
        Assert.Equal((new(1.5f, 1.5f, 1.5f), new(0, 0, 5), new(0.1f, 0.2f, -1)),
            (undead.LocalScale, undead.Find("body")!.LocalAngles, undead.Find("body/arm")!.LocalPosition));
        Assert.Equal((2.5f, Mood.Angry, head, false), (puppet.Speed, puppet.Mood, puppet.Hat, head.Active));
        Assert.Equal([undead.Find("body/arm")!, undead.Find("body")!], puppet.Joints);
        Assert.Equal("eyes[0] eyes[1] cap", string.Join(' ', undead.Find("body/arm")!.Get<Wardrobe>()!.Clothes.Select(c => c.Name)));
        Assert.Equal("sleeps, mostly", head.Get<Wardrobe>()!.Notes);
        Assert.Equal([("left", "arm"), ("right", "head")], undead.Get<Band>()!.Parts.Select(p => (p.Name, p.Wardrobe!.Object.Name)));
        Assert.Equal(2, undead.Get<Band>()!.WardrobesFound);
    }

    [Fact]
    public void A_template_extends_another_and_holds_others()
    {
        documents.Add("miner", """
            <miner extends="undead">
              <Puppet mood="bored" /><Puppet speed="4" /><Puppet speed="5" />
              <change path="body" at="0 0.6">
                <change path="head" active="true"><Wardrobe cloth="eyes[1]" /></change>
                <pick />
              </change>
              <remove path="body/arm" />
              <friend extends="undead" at="1 0" />
            </miner>
            """);
        var miner = Create("miner");
        Assert.Equal([(2.5f, Mood.Bored), (4, Mood.Calm), (5, Mood.Calm)], miner.Components.OfType<Puppet>().Select(p => (p.Speed, p.Mood)));
        Assert.Equal("head pick", string.Join(' ', miner.Find("body")!.Children.Select(c => c.Name)));
        var head = miner.Find("body/head")!;
        Assert.Equal((true, "eyes[1]", "sleeps, mostly", head),
            (head.Active, head.Get<Wardrobe>()!.Cloth!.Name, head.Get<Wardrobe>()!.Notes, miner.Get<Puppet>()!.Hat));
        Assert.Same(miner.Find("friend/body/head"), miner.Find("friend")!.Get<Puppet>()!.Hat);
        Assert.Equal(0.4f, Create("undead").Find("body")!.LocalPosition.Y);
    }

    [Fact]
    public void Copies_are_authored_but_not_lived_in()
    {
        var first = Create("undead");
        new SceneTree().AddRoot(first);
        first.Get<Puppet>()!.Lives = 3;
        first.Get<Puppet>()!.Speed = 9;
        var second = first.Copy(first.Find("body")!, "twin");
        var puppet = second.Get<Puppet>()!;
        Assert.Equal((9, 1, second.Find("body/head")), (puppet.Speed, puppet.Lives, puppet.Hat));
        puppet.Joints.Clear();
        second.Get<Band>()!.Parts[0].Name = "changed";
        Assert.Equal((2, "left"), (first.Get<Puppet>()!.Joints.Count, first.Get<Band>()!.Parts[0].Name));
    }

    [Theory]
    [InlineData("<a>\n<Pupet /></a>", "test:2: <Pupet>: there is no Component Pupet")]
    [InlineData("<a>\n<Puppet sped='1' /></a>", "test:2: <Puppet>: Puppet has no \"sped\"; it has enabled, hat, joints, mood, speed")]
    [InlineData("<a><Puppet speed='fast' /></a>", "test:1: <Puppet>: \"fast\" is no Single")]
    [InlineData("<a><Puppet mood='glad' /></a>", "test:1: <Puppet>: \"glad\" is no Mood; there are Calm, Angry, Bored")]
    [InlineData("<a><Puppet hat='b/c' /></a>", "test:1: <Puppet>: there is no object \"b/c\" from \"a\"")]
    [InlineData("<a><Band><parts wardrobe='..' /></Band></a>", "test:1: <parts>: there is no object \"..\" from \"a\"")]
    [InlineData("<a><Band><parts wardrobe='/' /></Band></a>", "test:1: <parts>: \"a\" has no Wardrobe")]
    [InlineData("<a><Wardrobe cloth='silk' /></a>", "test:1: <Wardrobe>: there is no Cloth \"silk\"")]
    [InlineData("<a extends='undead'><body /></a>", "test:1: <body>: \"body\" is there already; <change path=\"body\"> changes it")]
    [InlineData("<a extends='undead'><change path='leg' /></a>", "test:1: <change>: there is no object \"leg\" in \"a\"")]
    [InlineData("<a><b size='3' /></a>", "test:1: <b>: an object has no \"size\"; it has name, extends, at, turn, scale and active")]
    [InlineData("<a><b at='3' /></a>", "test:1: <b>: at cannot be \"3\"")]
    [InlineData("<a><b extends='test' /></a>", "test:1: <b>: \"test\" needs itself")]
    [InlineData("<a><b extends='nobody' /></a>", "test:1: <b>: there is no document \"nobody\"")]
    [InlineData("<a>\n<b></a>", "test:2: The 'b' start tag on line 2 position 2 does not match the end tag of 'a'. Line 2, position 6.")]
    public void Mistakes_name_file_line_and_element(string text, string mistake)
    {
        documents.Add("test", text);
        Assert.NotNull(library.Create("test"));
        Assert.Equal([mistake], library.Mistakes.Select(m => m.ToString()));
    }

    [Fact]
    public void What_extends_a_broken_template_shows_a_stand_in_at_its_place()
    {
        documents.Add("broken", "<a><");
        documents.Add("test", "<a><b at='1 2' extends='broken'><change path='arm' turn='3' /></b><c extends='broken' /></a>");
        var thing = library.Create("test");
        Assert.Equal(new(1, 2, 0), thing.Find("b")!.LocalPosition);
        Assert.All(thing.Children, child => Assert.NotNull(child.Get<SpriteRenderer>()));
        Assert.Single(library.Mistakes);
    }

    private SceneObject Create(string name)
    {
        var thing = library.Create(name);
        Assert.Empty(library.Mistakes);
        return thing;
    }

    private sealed record Cloth(string Name);

    private enum Mood
    {
        Calm,
        Angry,
        Bored,
    }

    private sealed class Puppet : Component
    {
        public List<SceneObject> Joints { get; } = [];
        public SceneObject? Hat { get; set; }
        public float Speed { get; set; } = 1;
        public Mood Mood { get; set; }

        [NotAuthored]
        public int Lives { get; set; } = 1;
    }

    private sealed class Wardrobe : Component
    {
        [Authored]
        private Cloth? _cloth = null;

        public Cloth? Cloth => _cloth;
        public Cloth[] Clothes { get; set; } = [];
        public string Notes = "";
    }

    private sealed class Band : Component
    {
        public List<Seat> Parts { get; set; } = [];

        [Authored]
        public int WardrobesFound { get; private set; }

        protected override void OnAuthored() => WardrobesFound = Object.GetAllInChildren<Wardrobe>(true).Count;
    }

    [Authored]
    private sealed class Seat
    {
        public string Name = "";
        public Wardrobe? Wardrobe = null;
    }
}
