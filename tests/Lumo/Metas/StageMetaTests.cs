namespace Lumo.Tests.Metas;

public class StageMetaTests
{
    [Fact]
    public void A_stage_needs_nothing_but_a_name()
    {
        var stage = Read("<stage id='a'/>");

        Assert.Equal(("", "normal", 0, 50, true, "default"),
            (stage.Name, stage.Type, stage.DayNumber, stage.StartEnergy, stage.NeedBlueprints, stage.ModelPreset));
        Assert.Equal((1, 1, 1, 0), (stage.TotalFlags, stage.SpawnPointsPower, stage.SpawnPointsMultiplier, stage.SpawnPointsAddition));
        Assert.Equal((18, 6, 30, 10, 0.6f),
            (stage.FirstWaveTime, stage.EndlessFirstWaveTime, stage.MaxWaveTime, stage.AdvanceWaveTime, stage.AdvanceHealthPercent));
        Assert.Null(stage.Spawns);
        Assert.Null(stage.ConveyorPool);
        Assert.Empty(stage.Talks);
    }

    [Fact]
    public void Older_ways_to_write_a_stage_still_count()
    {
        var stage = Read("""
            <stage id='a'>
              <model/><camera position='Lawn'/><clear pickupContentID='?' blueprint='drum'/>
              <spawns firstWaveTime='300'><spawn id='x'/><spawn/><spawn id='y'/></spawns>
              <conveyor><entry id='drum'/><entry/></conveyor>
              <talks><talk value='hello'/><talk/></talks>
            </stage>
            """);

        Assert.Equal(("", LevelCameraPosition.House, 10), (stage.ModelPreset, stage.StartCameraPosition, stage.FirstWaveTime));
        Assert.Equal("lumo:drum", $"{stage.ClearPickupContentID}");
        Assert.Equal("lumo:x, , lumo:y", string.Join<NamespaceID>(", ", stage.Spawns!));
        Assert.Equal((1, 1), (Assert.Single(stage.ConveyorPool!).Count, stage.ConveyorPool![0].MinCount));
        var talk = Assert.Single(stage.Talks);
        Assert.True(talk.CanStartTalk(null!));
        Assert.False(talk.ShouldRepeat(null!));
    }

    [Fact]
    public void An_enemy_is_previewed_as_it_comes_unless_told_otherwise()
    {
        var mod = Load("spawns",
            "<spawns><s id='a' entity='x'><entity variant='2'/></s><s id='b' entity='x'><entity id='y'/><preview variant='3'/></s></spawns>");

        Assert.Equal(
            ["lumo:x 2 lumo:x 2 1 1", "lumo:y 0 lumo:y 3 1 1"],
            mod.SpawnMetaList!.Metas.Select(s => $"{s.Entity} {s.EntityVariant} {s.PreviewEntity} {s.PreviewVariant} {s.PreviewCount} {s.SpawnLevel}"));
    }

    [Fact]
    public void Options_have_defaults_of_their_types_and_controls_keep_their_places()
    {
        var options = Load("options", """
            <options>
              <items><int id='a' defaultValue='5'/><string id='b'/><colour id='c' defaultValue='true'/><id id='d' defaultValue='x'/></items>
              <widgets><slider id='a' category='x'/><slider/><toggle id='b' category='x'/></widgets>
            </options>
            """).OptionMetaList!;

        Assert.Equal([5, "", true, new NamespaceID("lumo", "x")], options.items.Select(item => item.DefaultValue));
        Assert.Equal([(0, 1f), (2, 1f)], options.widgets.Select(widget => (widget.Order, widget.SliderMaxValue)));
    }

    private static StageMeta Read(string stage) => Assert.Single(Load("stages", $"<stages>{stage}</stages>").StageMetaList!.metas);

    private static ModResource Load(string path, string xml)
    {
        var mod = new ModResource("lumo");
        MetaXMLParser.LoadMetaList(mod, path, XMLHelper.ReadXmlDocument(xml), "lumo");
        return mod;
    }
}
