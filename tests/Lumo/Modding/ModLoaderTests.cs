using Lumo.Vanilla.GameContent.Stages;

namespace Lumo.Tests.Modding;

public class ModLoaderTests
{
    [Fact]
    public async Task Documents_describe_entities_and_armors_which_then_find_their_behaviours()
    {
        using var content = new SmallContent(
            ("entities", """
                <entities>
                  <templates><enemy type="2"><behaviours><behaviour id="walker"/></behaviours></enemy></templates>
                  <entries><e id="crawler" template="enemy" name="Crawler"><properties>
                    <float name="maxHealth" value="70"/><int name="cost" value="75"/><string name="name" value="Creeper"/>
                  </properties></e></entries>
                </entities>
                """),
            ("armors", "<armors><slots><slot name='head' anchor='hat'/></slots><entries><armor id='pot' type='metal' ignored='true'/></entries></armors>"));

        var mod = await content.Load();
        mod.PostReloadMods(content.Main.Game);

        var crawler = mod.GetEntityDefinition(SmallMod.Get("crawler"))!;
        Assert.Equal((EntityTypes.ENEMY, 70), (crawler.Type, crawler.GetProperty(EngineEntityProps.MAX_HEALTH)));
        Assert.Equal("Creeper", crawler.GetEntityName());
        Assert.True(crawler.HasBehaviourID(SmallMod.WALKER));
        Assert.Equal(75, mod.GetSeedDefinition(crawler.GetID())!.GetCost());
        Assert.Equal("hat", mod.GetArmorSlotDefinition(SmallMod.Get("head"))!.Anchor);
        Assert.True(mod.GetArmorDefinition(SmallMod.Get("pot"))!.IsIgnored());
    }

    [Fact]
    public async Task Documents_complete_what_classes_define()
    {
        using var content = new SmallContent(
            ("areas/lawn",
                "<areas><area id='lawn' music='day'><grids lanes='2' columns='1'><grid id='grass'/><grid id='mud'/></grids></area><area id='moon'/></areas>"),
            ("grids", "<grids><grid id='grass' slope='3'/></grids>"));

        var mod = await content.Load();

        var lawn = mod.GetAreaDefinition(SmallMod.LAWN)!;
        Assert.Equal(SmallMod.Get("day"), lawn.GetProperty(LogicStageProps.MUSIC_ID));
        Assert.Equal(["lumo:grass", "lumo:mud"], lawn.GetGridLayout()!.Select(id => $"{id}"));
        Assert.Null(mod.GetAreaDefinition(SmallMod.Get("moon")));
        Assert.Equal(3, Assert.Single(mod.GetAllGridDefinitions()).GetProperty(LogicGridProps.SLOPE));
    }

    [Fact]
    public async Task A_stage_is_made_of_its_document_or_has_a_class_and_a_spawn_too()
    {
        using var content = new SmallContent(
            ("stages", """
                <stages>
                  <stage id="first" name="First"><spawns flags="2"><s id="walker"/></spawns><properties><int name="dayNumber" value="9"/></properties></stage>
                  <stage id="forever" type="endless"/><stage id="peace" type="special" name="Peace"/><stage id="nowhere" type="boss"/>
                </stages>
                """),
            ("spawns", "<spawns><s id='walker' entity='walker'><spawn level='3'/></s><s id='ghost'/><s id='rain' type='weather'/></spawns>"));
        using var log = new LogEntries(ofAllThreads: true);

        var mod = await content.Load();

        var first = Assert.IsType<ClassicStage>(mod.GetStageDefinition(SmallMod.Get("first")));
        Assert.Equal((2, 9), (first.GetProperty(EngineStageProps.TOTAL_FLAGS), first.GetDayNumber()));
        Assert.IsType<EndlessStage>(mod.GetStageDefinition(SmallMod.Get("forever")));
        Assert.Equal("Peace", mod.GetStageDefinition(SmallMod.PEACE)!.GetLevelName());
        Assert.Null(mod.GetStageDefinition(SmallMod.Get("nowhere")));
        Assert.Equal(3, Assert.Single(mod.GetAllSpawnDefinitions()).GetSpawnLevel());
        Assert.Equal(["lumo:ghost", "lumo:rain"], log.All.Where(m => m.StartsWith("Could not create SpawnDefinition")).Select(m => m.Split(' ')[^1]));
    }

    [Fact]
    public async Task A_document_that_cannot_be_read_ends_the_start_and_two_armors_of_one_name_too()
    {
        using var broken = new SmallContent(("areas", "<areas>"));
        Assert.Contains("areas.xml:1", (await Assert.ThrowsAsync<InvalidDataException>(() => broken.Load())).Message);

        using var twice = new SmallContent(("armors", "<armors><entries><armor id='pot'/><armor id='pot'/></entries></armors>"));
        Assert.Contains("lumo:pot", (await Assert.ThrowsAsync<InvalidDataException>(() => twice.Load())).Message);
    }
}
