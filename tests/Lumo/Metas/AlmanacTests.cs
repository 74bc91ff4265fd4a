namespace Lumo.Tests.Metas;

public sealed class AlmanacTests
{
    private static readonly NamespaceID drum = new("lumo", "drum");

    [Fact]
    public void Only_listed_entries_are_counted_and_each_group_for_itself()
    {
        var category = Read("""
            <almanac><misc>
              <entry id='a'/><entry id='b' hidden='true'/><entry id='c'/>
              <group id='g'><entry id='d'/></group><group/>
            </misc><misc/></almanac>
            """).GetCategory("misc")!;

        Assert.Equal([0, -1, 1], category.entries.Select(entry => entry.index));
        Assert.Equal([0], Assert.Single(category.groups).entries.Select(entry => entry.index));
        Assert.Equal((false, true), (category.entries[0].pictureFixedSize, category.entries[0].pictureZoom));
    }

    [Fact]
    public void Stories_of_a_list_come_before_a_single_one()
    {
        var entry = Read("""
            <almanac><misc><entry>
              <flavor><p>never</p></flavor>
              <flavors><flavor><p>one</p><p>two</p></flavor><flavor><conditions/><p>secret</p></flavor></flavors>
            </entry></misc></almanac>
            """).categories[0].entries[0];

        Assert.Equal(["one\ntwo", "secret"], entry.GetAllFlavors());
        Assert.Equal(["one\ntwo"], entry.GetValidFlavors(null!));
        Assert.True(entry.IsEmpty());
    }

    [Theory]
    [InlineData("int", "2", "second")]
    [InlineData("int", "two", null)]
    [InlineData("id", "lumo:2", "second")]
    [InlineData("float", "2", null)]
    public void The_value_of_a_tag_is_found_by_its_text(string type, string text, string? expected)
    {
        var tags = Read(
            $"<almanac><tags><tag id='t'/></tags><tags><enum id='e' type='{type}'><a value='1'/><b value='2' name='second'/></enum></tags></almanac>");

        Assert.Equal(expected, tags.enums[0].FindValueByString(text, "lumo")?.name);
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f, 1), tags.tags[0].backgroundColor);
    }

    [Theory]
    [InlineData("3.14159", 2, "3.14")]
    [InlineData("2.50", 2, "2.5")]
    [InlineData("2.6", 0, "3")]
    [InlineData("nothing", 2, "0")]
    [InlineData("\"plenty\"", 2, "plenty")]
    [InlineData("global(\"half\") * 4", 2, "2")]
    [InlineData("property(\"lumo:entity/maxHealth\") / 3", 2, "100")]
    [InlineData("property(\"lumo:entity/maxHealth\", \"drum\", \"entity\")", 2, "300")]
    [InlineData("property(\"lumo:entity/gravity\")", 2, "0")]
    public async Task A_variable_shows_its_value(string expression, int precision, string expected) =>
        Assert.Equal(expected, await Show(expression, precision));

    [Theory]
    [InlineData("local(\"v\")", "Cyclic dependency detected: v")]
    [InlineData("global(\"chicken\")", "Cyclic dependency detected: chicken")]
    [InlineData("global(1)", "Invalid global() usage")]
    [InlineData("local(\"w\")", "Cannot find local almanac variable w in entry the drum")]
    [InlineData("property(\"lumo:entity/maxHealth\", \"lute\")", "Cannot find definition lumo:lute of type entity in variable of almanac entry the drum.")]
    [InlineData("property(\"loudness\")", "Cannot find property of key loudness in variable of almanac entry the drum.")]
    [InlineData("property()", "Failed to execute almanac variable expression property()")]
    public async Task A_variable_shows_what_is_wrong_with_it(string expression, string mistake)
    {
        var text = await Show(expression, 2);

        Assert.StartsWith("[ERR: ", text);
        Assert.Contains(mistake, text);
    }

    /// <summary>What the page of a drum with 300 health shows for the expression.</summary>
    private static async Task<string> Show(string expression, int precision)
    {
        using var content = new SmallContent(
            ("entities",
                "<entities><entries><contraption id='drum'><properties><float name='maxHealth' value='300'/></properties></contraption></entries></entities>"),
            ("almanac", $"""
                <almanac>
                  <globalVariables>
                    <variable name='half'>1 / 2</variable>
                    <variable name='chicken'>global("egg")</variable><variable name='egg'>global("chicken")</variable>
                  </globalVariables>
                  <contraptions><entry id='drum' name='the drum'><variables>
                    <variable name='v' decimalPrecision='{precision}'>{expression}</variable>
                  </variables></entry></contraptions>
                </almanac>
                """));
        content.Main.Game.AddMod(await content.Load());
        var entry = content.Main.ResourceManager.GetAlmanacMetaEntry("contraptions", drum)!;
        return entry.GetLocalVariable("v")!.GetValueString(new AlmanacVariableContext(content.Main, "entity", drum, entry));
    }

    private static AlmanacMetaList Read(string xml) => AlmanacMetaList.FromXmlNode(XMLHelper.ReadXmlDocument(xml).Root!, "lumo");
}
