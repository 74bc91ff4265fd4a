namespace Lumo.Tests.Metas;

public class EntityMetaTests
{
    [Fact]
    public void An_entity_wins_over_its_template_and_a_template_over_its_parents()
    {
        var entity = Read("""
            <templates>
              <a type="1">
                <behaviours><behaviour id="walk"/></behaviours>
                <properties><int name="x" value="1"/><int name="y" value="1"/><int name="z" value="1"/></properties>
              </a>
              <b parent="a">
                <behaviours><behaviour id="bite" priority="-1"/></behaviours>
                <properties><int name="y" value="2"/><int name="z" value="2"/></properties>
              </b>
              <c type="2" parent="b"/>
              <a type="9"/>
            </templates>
            <entries>
              <enemy id="ghost" template="c"><properties><int name="z" value="3"/></properties></enemy>
            </entries>
            """);

        Assert.Equal(2, entity.Type);
        Assert.Equal(["lumo:bite", "lumo:walk", "mod:ghost"], entity.Behaviours.Select(b => b.ToString()));
        Assert.Equal(new Dictionary<string, object?> { ["lumo:entity/x"] = 1, ["lumo:entity/y"] = 2, ["lumo:entity/z"] = 3 }, entity.Properties);
    }

    [Theory]
    [InlineData("", "lumo:a mod:x")]
    [InlineData("<behaviours><behaviour id='b' priority='10'/></behaviours>", "lumo:a mod:x lumo:b")]
    [InlineData("<behaviours includeSelf='false'/>", "lumo:a")]
    [InlineData("<behaviours includeSelf='no'/>", "lumo:a mod:x")]
    [InlineData("<behaviours><behaviour id='mod:x'/></behaviours>", "lumo:a mod:x mod:x")]
    public void Its_own_behaviour_comes_last_of_its_priority(string edits, string expected)
    {
        var entity = Read(
            $"<entries><e id='x' template='t'>{edits}</e></entries><templates><t type='1'><behaviours><behaviour id='a'/></behaviours></t></templates>");

        Assert.Equal(expected, string.Join<NamespaceID>(' ', entity.Behaviours));
    }

    [Fact]
    public void Parents_in_a_circle_are_logged_and_loaded_once()
    {
        using var log = new LogEntries();

        var entity = Read("<templates><a type='1' parent='b'/><b parent='a'><behaviours><behaviour id='walk'/></behaviours></b></templates>"
            + "<entries><e id='x' template='a'/></entries>");

        Assert.Equal(["lumo:walk", "mod:x"], entity.Behaviours.Select(b => b.ToString()));
        Assert.Equal(2, log.All.Count);
        Assert.Contains("leads back to a", log.All[0]);
    }

    [Fact]
    public void Entries_without_a_name_keep_their_place()
    {
        using var log = new LogEntries();
        var list = ReadList("<entries><e id='a'/><e/><e id='c' deathMessage='one\\ntwo'/></entries>");

        Assert.Equal([("a", 0, 8), ("c", 2, 8)], list.metas.Select(m => (m.ID, m.Order, m.Type)));
        Assert.Equal("one\ntwo", list.metas[1].DeathMessage);
        Assert.Equal(["The ID of an EntityMeta is empty."], log.All);
    }

    private static EntityMeta Read(string content) => Assert.Single(ReadList(content).metas);

    private static EntityMetaList ReadList(string content) =>
        EntityMetaList.FromXmlNode("mod", XMLHelper.ReadXmlDocument($"<entities>{content}</entities>").Root!, "lumo");
}
