using System.Xml.Linq;

namespace Lumo.Tests.Metas;

public class MetaXMLParserTests
{
    private readonly ModResource mod = new("mod");

    [Theory]
    [InlineData("achievements", "achievements")]
    [InlineData("chaptertransitions", "transitions")]
    [InlineData("credits", "credits")]
    [InlineData("mainmenuviews", "views")]
    public void The_path_selects_the_reader(string path, string root)
    {
        Load(path, $"<{root}/>");

        var member = Assert.Single(typeof(ModResource).GetProperties(), p => p.PropertyType != typeof(string) && p.GetValue(mod) is not null);
        Assert.StartsWith(path[..5], member.Name, StringComparison.OrdinalIgnoreCase);
        Assert.Contains($"{path} is wrong, not {root}", Assert.Throws<InvalidDataException>(() => Load(path, "<wrong/>")).Message);
    }

    [Fact]
    public void Of_two_documents_the_last_stays_and_unknown_paths_are_passed_over()
    {
        Load("grids", "<grids><grid id='a'/></grids>");
        Load("grids", "<grids><grid id='b'/></grids>");
        Load("Grids", "<grids><grid id='c'/></grids>");

        Assert.Equal("b", Assert.Single(mod.GridMetaList!.metas).ID);
    }

    [Fact]
    public void Only_the_first_layers_of_the_grids_count()
    {
        Load("grids", "<grids><layers><layer id='a'/><grid id='x'/></layers><layers><layer id='b'/></layers></grids>");

        var layer = Assert.Single(mod.GridMetaList!.layers);
        Assert.Equal(("a", Color.White, null), (layer.ID, layer.HPBarColor, layer.HPBarIcon));
        Assert.Empty(mod.GridMetaList.metas);
    }

    [Fact]
    public void An_area_without_numbers_has_the_usual_lawn()
    {
        Load("areas", "<areas><a id='a'/><a id='b'><lighting global='#000'/><grids entityZOffset='12.5'><grid id='x' yOffset='2'/><grid/></grids></a></areas>");

        var (usual, other) = (mod.AreaMetaList!.metas[0], mod.AreaMetaList.metas[1]);
        Assert.Equal((5, 9, 80f, 80f, 260f, 80f, 16f), (
            usual.Lanes, usual.Columns, usual.GridWidth, usual.GridHeight, usual.GridLeftX, usual.GridBottomZ, usual.EntityLaneZOffset));
        Assert.Equal((1080f, 240f, Color.White, Color.White), (usual.EnemySpawnX, usual.DoorZ, usual.BackgroundLight, usual.GlobalLight));
        Assert.Null(usual.Tags);
        Assert.Empty(usual.Grids);
        Assert.Equal((Color.White, Color.Black, 16f), (other.BackgroundLight, other.GlobalLight, other.EntityLaneZOffset));
        Assert.Equal([new AreaGrid(new NamespaceID("lumo", "x"), 2)], other.Grids);
    }

    [Fact]
    public void An_armor_has_colliders_and_properties()
    {
        Load("armors", """
            <armors>
              <slots><slot/></slots>
              <entries>
                <armor id="a" ignored="x">
                  <behaviours><b id="one"/><b/></behaviours>
                  <colliders><c name="main"><pivot y="0.2"/></c><c/></colliders>
                  <props><float name="hp" value="3"/></props>
                </armor>
                <armor id="b"><properties><float name="hp" value="3"/></properties></armor>
              </entries>
            </armors>
            """);

        var (first, second) = (mod.ArmorMetaList!.metas[0], mod.ArmorMetaList.metas[1]);
        Assert.Equal(Color.Red, Assert.Single(mod.ArmorMetaList.slots).HPBarColor);
        Assert.False(first.Ignored);
        Assert.Single(first.Behaviours);
        Assert.Equal([new("main", null, default, default, new(0.5f, 0.2f, 0.5f)), new("", null, default, default, new(0.5f, 0.5f, 0.5f))],
            first.ColliderConstructors);
        Assert.Equal(new Dictionary<string, object?> { ["lumo:armor/hp"] = 3f }, first.Properties);
        Assert.Empty(second.Properties);
    }

    [Theory]
    [InlineData("armors", "<armors><entries><a id='a'><props><int name='x' value='1'/><int name='lumo:x' value='1'/></props></a></entries></armors>")]
    [InlineData("stages", "<stages><a id='a'><properties><int name='x' value='1'/><int name='lumo:x' value='1'/></properties></a></stages>")]
    public void A_property_is_given_once_however_it_is_written(string path, string document) =>
        Assert.Throws<InvalidDataException>(() => Load(path, document));

    [Fact]
    public void Blueprints_of_all_sections_are_kept()
    {
        Load("blueprints", """
            <blueprints>
              <entities><entity id="x" entity="ghost"><icon/></entity><entity id="none"/></entities>
              <options><option id="o" cost="5"/><other id="p"/></options>
              <entities><entity id="y" entity="ghost" cost="25"><icon mobile="leaves[-1]" model="m"/></entity><entity id="z" entity="ghost"/></entities>
            </blueprints>
            """);

        Assert.Equal(["x", "y", "z"], mod.BlueprintMetaList!.Entities.Select(e => e.ID));
        Assert.Equal(["mod:mobile_blueprint/x", "mod:mobile_blueprint/y", null], mod.BlueprintMetaList.Entities.Select(e => e.GetMobileIcon()?.ToString()));
        Assert.Equal("o", Assert.Single(mod.BlueprintMetaList.Options).ID);
    }

    [Fact]
    public void Map_elements_are_read_after_all_templates()
    {
        Load("maps", """
            <maps>
              <elements><element id="a" template="t"/></elements>
              <map id="m"><presets><p id="day"/></presets><stages endless="e"><s id="one" area="day"/><s/></stages></map>
              <elements><element id="b"/></elements>
              <elementTemplates><t><behaviours><behaviour id="swing"/></behaviours></t></elementTemplates>
            </maps>
            """);

        Assert.Equal([("a", 1), ("b", 0)], mod.MapMetaList!.elements.Select(e => (e.id, e.behaviours.Length)));
        var map = Assert.Single(mod.MapMetaList.metas);
        Assert.Equal(new Vector2(4080, 2400), map.size);
        Assert.Null(map.loreTalks);
        Assert.Equal(Color.Black, Assert.Single(map.presets).backgroundColor);
        Assert.Single(map.stages);
    }

    [Fact]
    public void A_command_tells_how_it_is_written()
    {
        Load("commands", """
            <commands>
              <command id="spawn" inLevel="true">
                <variant/>
                <description>生成</description>
                <variant subname="entity"><params><param name="id" type="id">编号</param><param name="count" type="Int" optional="true"/></params></variant>
              </command>
            </commands>
            """);

        var command = Assert.Single(mod.CommandMetaList!.metas);
        Assert.Equal(["/spawn", "/spawn entity <id> [count]"], command.Variants.Select(v => v.GetGrammarText("spawn")));
        Assert.Equal(["ID", "未知"], command.Variants[1].Parameters.Select(p => p.GetTypeName()));
        Assert.Equal(("生成", "编号"), (command.Description, command.Variants[1].Parameters[0].Description));
    }

    [Fact]
    public void A_difficulty_pays_the_usual_money_where_it_says_nothing()
    {
        Load("difficulties", "<difficulties><d id='a'/><d id='b'><clear clearMoney='300'/><buff iZombie='x'/></d></difficulties>");

        Assert.Equal([(50, 0, 250, 1000), (50, 300, 250, 1000)], mod.DifficultyMetaList!.metas.Select(
            m => (m.CartConvertMoney, m.ClearMoney, m.RerunClearMoney, m.PuzzleMoney)));
        Assert.Null(mod.DifficultyMetaList.metas[1].BuffID);
        Assert.NotNull(mod.DifficultyMetaList.metas[1].IZombieBuffID);
    }

    [Fact]
    public void Small_kinds_count_and_name_their_items()
    {
        Load("arcade", "<arcade><minigame id='a'/><puzzle/><minigame hiddenUntil=''/></arcade>");
        Load("artifacts", "<artifacts><a id='a'/><a/><a id='c'/></artifacts>");
        Load("buffs", "<buffs><b id='a' polarity='Positive'/><b id='b' polarity='mixed' level='2'/></buffs>");
        Load("credits", "<credits><category name='x'><entry>A</entry><entry>B</entry></category></credits>");

        Assert.Equal([("minigame", 0), ("puzzle", 0), ("minigame", 1)], mod.ArcadeMetaList!.metas.Select(m => (m.Type, m.Index)));
        Assert.Equal([("a", 0), ("c", 2)], mod.ArtifactMetaList!.metas.Select(m => (m.ID, m.Order)));
        Assert.Equal([(0, 9), (3, 2)], mod.BuffMetaList!.metas.Select(m => (m.Polarity, m.Level)));
        Assert.Equal(["A", "B"], Assert.Single(mod.CreditsMetaList!.categories).Entries);
    }

    [Fact]
    public void Talks_without_conditions_are_never_offered()
    {
        var talks = LoreTalkMetaList.FromXmlNode(XElement.Parse(
            "<talks><talk id='a'/><talk id='b'><conditions><condition/></conditions></talk><talk id='c'><conditions/></talk></talks>"), "lumo");

        Assert.Equal(["lumo:b"], talks.GetLoreTalks(ConditionTests.Save.With().Data).Select(id => id.ToString()));
    }

    private void Load(string path, string xml) => MetaXMLParser.LoadMetaList(mod, path, XMLHelper.ReadXmlDocument(xml), "lumo");
}
