using Lumo.ContentCheck;

namespace Lumo.Tests;

/// <summary>One mistake of each kind that authors make, and where the check finds it.</summary>
public sealed class ContentCheckTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lumo").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("areas", "<areas>\n<a id='x' musik='y'/>\n</areas>", "2: <a x>: the attribute musik means nothing here")]
    [InlineData("areas", "<areas>\n<a id='x'><light/></a>\n</areas>", "2: <light>: the element light means nothing here")]
    [InlineData("areas", "<areas>\n<a id='x'>day</a>\n</areas>", "2: <a x>: a text means nothing here")]
    [InlineData("areas", "<areas>\n<a id='x'>\n<grids lanes='5.5'/></a>\n</areas>", "3: <grids>: lanes=\"5.5\" is not a whole number")]
    [InlineData("areas", "<areas>\n<a music='day'/>\n</areas>", "2: <a>: The ID of an AreaMeta is invalid.")]
    [InlineData("areas", "<areas>\n<a id='x'/>\n<a id='x'/>\n</areas>", "3: <a x>: \"x\" is there already, see areas.xml:2")]
    [InlineData("areas", "<areas>\n<a id='x' cart='minecard'/>\n</areas>", "2: <a x>: there is no entity lumo:minecard")]
    [InlineData("areas", "<area/>", "1: areas: The root element of the document areas is area, not areas.")]
    [InlineData("areas", "<areas>\n<a>\n</areas>", "1: areas: areas.xml:3: The 'a' start tag on line 2")]
    [InlineData("aeras", "<areas/>", "1: aeras: there is no such kind of document")]
    [InlineData("entities", "<entities><entries>\n<e id='x' template='y'/></entries></entities>", "2: <e x>: there is no template y")]
    [InlineData("entities", "<entities><templates>\n<a parent='b'/><b/>\n<c parent='c'/></templates></entities>",
        "3: <c>: The template c leads back to c through its parents.")]
    [InlineData("entities", "<entities><entries><e id='x'><properties>\n<float name='sped' value='1'/></properties></e></entries></entities>",
        "2: <float sped>: Property with name lumo:entity/sped is not registered.")]
    [InlineData("entities", "<entities><entries><e id='x'><properties>\n<string name='maxHealth' value='1'/></properties></e></entries></entities>",
        "2: <string maxHealth>: lumo:entity/maxHealth is a Single, not a String")]
    [InlineData("entities",
        "<entities><entries><e id='x'><properties>\n<int name='maxHealth' value='1'/>\n<int name='maxHealth' value='2'/></properties></e></entries></entities>",
        "3: <int maxHealth>: The property \"maxHealth\" is given twice.")]
    [InlineData("unlocks", "<unlocks><group id='a'><conditions>\n<condition requiredGroups='b'/></conditions></group></unlocks>",
        "2: <condition>: there is no unlock group lumo:b")]
    [InlineData("unlocks", "<unlocks>\n<group id='a'><conditions><condition requiredGroups='b'/></conditions></group>\n"
        + "<group id='b'><conditions><condition requiredNotGroups='b'/></conditions></group></unlocks>",
        "3: <condition>: the group b depends on itself through others")]
    public void Tells_of_a_mistake_and_its_place(string document, string xml, string expected)
    {
        Write($"{document}.xml", xml);

        Assert.StartsWith($"{document}.xml:{expected}", Assert.Single(Check()));
    }

    [Fact]
    public void Says_nothing_of_what_is_right()
    {
        Write("entities/templates.xml",
            "<entities><templates><enemy type='2'><properties><int name='maxHealth' value='200'/></properties></enemy></templates></entities>");
        Write("entities/ghosts/ghost.xml", "<entities><entries><enemy id='ghost' template='enemy'/></entries></entities>");
        Write("areas.xml", "<areas><area id='day' cart='ghost'><grids><grid id='grass'/><grid id='grass'/></grids></area></areas>");

        Assert.Empty(Check());
    }

    [Fact]
    public void Names_the_file_of_a_document_in_pieces()
    {
        Write("entities/a.xml", "<entities><entries><e id='ghost'/></entries></entities>");
        Write("entities/b/c.xml", "<entities>\n<entries>\n<e id='ghost'/></entries></entities>");

        Assert.Equal(["entities/b/c.xml:3: <e ghost>: \"ghost\" is there already, see entities/a.xml:1"], Check());
    }

    [Fact]
    public void Knows_what_is_missing_and_what_of_it_is_meant_so()
    {
        Write("artifacts.xml", "<artifacts>\n<artifact id='hoe' sprite='artifacts/hoe'/>\n<artifact id='key' sprite='artifacts/key'/></artifacts>");
        Directory.CreateDirectory(Path.Combine(folder, "art", "artifacts"));
        File.WriteAllText(Path.Combine(folder, "art", "artifacts", "key.svg"), "<svg/>");
        var list = Path.Combine(folder, "meant.txt");
        File.WriteAllText(list, "# Not drawn.\nsprite: artifacts/* notes/help\nsound: meow");
        var checker = new Checker(folder);
        checker.Run();
        var meant = new MeantList(list);
        // The code of this game names much that such a small folder has not.
        var missing = checker.GetMissing(folder).Where(content => content.Table is null).ToArray();

        var hoe = Assert.Single(missing);
        Assert.Equal(("sprite", "artifacts/hoe", 2), (hoe.Kind, hoe.Name, hoe.Line));
        Assert.True(meant.Holds(hoe));
        Assert.False(meant.Holds(hoe with { Kind = "model" }));
        Assert.Equal([2, 3], meant.FindOutdated(missing).Select(item => item.Line));
    }

    [Fact]
    public void Misses_the_other_half_of_an_option()
    {
        Write("options.xml", "<options><categories><category id='c'/></categories><widgets>\n<toggle id='credits' category='c'/>\n"
            + "<toggle id='wings' category='c'/></widgets></options>");
        var checker = new Checker(folder);
        checker.Run();

        var missing = checker.GetMissing(folder).Where(content => content.Kind.EndsWith("option widget", StringComparison.Ordinal))
            .Select(content => (content.Name, content.Line)).ToArray();
        Assert.Contains(("wings", 3), missing);
        Assert.Contains((LogicOptionWidgetNames.vSync, 0), missing);
        Assert.DoesNotContain("credits", missing.Select(half => half.Name));
    }

    /// <summary>Whoever brings an enemy a day sooner hears what else has to change.</summary>
    [Fact]
    public void Knows_on_which_day_an_enemy_is_first_met()
    {
        Write("maps.xml", "<maps><map id='town'><stages><stage id='b'/><stage id='c'/></stages></map></maps>");
        Write("stages.xml", "<stages><s id='c' unlock='level.b'><spawns><s id='cat'/><s id='dog'/></spawns></s>"
            + "<s id='b' unlock='level.a'><spawns><s id='dog'/></spawns></s><s id='a'/></stages>");
        Write("spawns.xml", "<spawns><s id='cat' entity='cat'/><s id='dog' entity='dog'/></spawns>");
        Write("entities.xml", "<entities><templates><enemy type='2'/></templates><entries>\n<e id='cat' template='enemy' unlock='level.c'/>\n"
            + "<e id='dog' template='enemy' unlock='level.c'/>\n<e id='cow' template='enemy'/></entries></entities>");
        foreach (var part in new[] { "animations", "templates", "art" })
            Directory.CreateDirectory(Path.Combine(folder, part));
        var checker = new Checker(folder);
        checker.Run();

        var told = checker.GetBrokenContracts(folder).Where(content => content.Kind == "unlock" && content.Table is null)
            .Select(content => $"{content.Line}: {content.Message}");
        Assert.Collection(told,
            dog => Assert.Equal("3: it is first met on b, so it wants unlock=\"level.b\"", dog),
            cow => Assert.StartsWith("4: no day of the story brings it", cow));
    }

    private void Write(string name, string xml)
    {
        var file = Path.Combine(folder, "metas", name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, xml);
    }

    private string[] Check()
    {
        var checker = new Checker(folder);
        checker.Run();
        return [.. checker.Mistakes.Select(m => m.ToString().Replace($"{folder}/metas/", string.Empty))];
    }
}
