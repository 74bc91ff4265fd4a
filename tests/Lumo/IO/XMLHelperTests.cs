using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Lumo.Tests.IO;

public class XMLHelperTests
{
    private const string LUMO = "lumo";

    [Theory]
    [InlineData("bool", " True ", true)]
    [InlineData("bool", "yes", null)]
    [InlineData("int", " -12 ", -12)]
    [InlineData("int", "1.5", null)]
    [InlineData("int", "1,000", null)]
    [InlineData("int", "3000000000", null)]
    [InlineData("float", "1.5e1", 15f)]
    [InlineData("float", "1,5", null)]
    [InlineData("string", "", "")]
    [InlineData("string", " a ", " a ")]
    [InlineData("colour", "", null)]
    public void A_value_has_one_text_form_whatever_the_language(string type, string text, object? expected)
    {
        CultureInfo.CurrentCulture = new CultureInfo(string.Empty) { NumberFormat = { NumberDecimalSeparator = ",", NumberGroupSeparator = "." } };

        var found = XMLHelper.TryGetAttributeStruct(new XElement("x", new XAttribute("value", text)), "value", type, out var value);

        Assert.Equal(expected is not null, found);
        Assert.Equal(expected, value);
    }

    [Theory]
    [InlineData("#f80", 1, 136 / 255f, 0, 1)]
    [InlineData("#f808", 1, 136 / 255f, 0, 136 / 255f)]
    [InlineData("#FF800033", 1, 128 / 255f, 0, 0.2f)]
    public void Colours_are_written_in_hexadecimal_digits(string text, float r, float g, float b, float a) =>
        Assert.Equal(new Color(r, g, b, a), Parse($"<x c='{text}'/>").GetAttributeColor("c"));

    [Theory]
    [InlineData("ff8000")]
    [InlineData("#12345")]
    [InlineData("#+1+1+1")]
    public void Other_texts_are_no_colour(string text) =>
        Assert.Null(Parse($"<x c='{text}'/>").GetAttributeColor("c"));

    [Fact]
    public void Identifiers_without_a_namespace_belong_to_the_default_one()
    {
        var node = Parse("<x list='a;b other:c;; d!e' empty='' sprite='leaves[3]' bad='leaves[x]'/>");

        Assert.Equal(["lumo:a", "lumo:b", "other:c"], node.GetAttributeNamespaceIDArray("list", LUMO)!.Select(id => id.ToString()));
        Assert.Empty(node.GetAttributeNamespaceIDArray("empty", LUMO)!);
        Assert.Null(node.GetAttributeNamespaceIDArray("absent", LUMO));
        Assert.Equal(new SpriteReference(new NamespaceID(LUMO, "leaves"), 3), node.GetAttributeSpriteReference("sprite", LUMO));
        Assert.Null(node.GetAttributeSpriteReference("bad", LUMO));
    }

    [Theory]
    [InlineData("<int value='3' null='true'/>", 3)]
    [InlineData("<int null='true'/>", null)]
    [InlineData("<whatever null='true'/>", null)]
    [InlineData("<string value=''/>", "")]
    public void A_value_wins_over_null(string xml, object? expected)
    {
        Assert.True(XMLHelper.TryToProperty(Parse(xml), LUMO, out var value));
        Assert.Equal(expected, value);
    }

    [Fact]
    public void Properties_have_the_type_of_their_element()
    {
        var properties = XMLHelper.ToPropertyDictionary(Parse("""
            <properties>
              <vector2 name="v2" x="1" y="2"/>
              <vector3 name="v3" x="1" y="2" z="3"/>
              <vector2Int name="v2i" x="1" y="2"/>
              <vector3Int name="v3i" x="1" y="2" z="3"/>
              <vector3Array name="v3s" value="[1,2,3] [4,5] [6,7,8]"/>
              <vector2IntArray name="none"/>
              <idArray name="ids" value="a other:b"/>
              <idArray name="semicolon" value="a;b"/>
            </properties>
            """), LUMO);

        Assert.Equal(new Vector2(1, 2), properties["v2"]);
        Assert.Equal(new Vector3(1, 2, 3), properties["v3"]);
        Assert.Equal(new Vector2Int(1, 2), properties["v2i"]);
        Assert.Equal(new Vector3Int(1, 2, 3), properties["v3i"]);
        Assert.Equal(new Vector3[] { new(1, 2, 3), new(6, 7, 8) }, properties["v3s"]);
        Assert.Equal(Array.Empty<Vector2Int>(), properties["none"]);
        Assert.Equal(new NamespaceID[] { new(LUMO, "a"), new("other", "b") }, properties["ids"]);
        Assert.Equal(Array.Empty<NamespaceID>(), properties["semicolon"]);
    }

    [Fact]
    public void Bad_properties_are_logged_and_left_out()
    {
        using var log = new LogEntries();

        var properties = XMLHelper.ToPropertyDictionary(
            Parse("<properties><vector3 name='place' x='1' y='2'/><int value='1'/><int name='good' value='1'/></properties>"), LUMO);

        Assert.Equal(["good"], properties.Keys);
        Assert.Equal(
            [
                "Cannot create property \"place\" of type \"vector3\" from xml node.",
                "Cannot create property \"\" of type \"int\" from xml node.",
            ],
            log.All);
    }

    [Fact]
    public void Full_names_hold_the_region_and_the_namespace()
    {
        Dictionary<string, object?> target = new() { ["lumo:entity/hp"] = 1f };

        XMLHelper.LoadPropertiesFromNode(
            Parse("<properties><float name='hp' value='5'/><float name='mod:hp' value='6'/></properties>"), LUMO, "entity", target);

        Assert.Equal(new() { ["lumo:entity/hp"] = 5f, ["mod:entity/hp"] = 6f }, target);
    }

    [Theory]
    [InlineData("<properties>\n<int name='a b' value='1'/></properties>", "line 1: <properties>: Invalid NamespaceID a b.")]
    [InlineData("<properties><int name='a' value='1'/>\n<int name='a' value='2'/></properties>", "line 2: <int a>: The property \"a\" is given twice.")]
    public void A_name_that_is_bad_or_given_twice_ends_the_reading(string xml, string message) =>
        Assert.Equal(message, Assert.Throws<InvalidDataException>(() => XMLHelper.LoadPropertiesFromNode(Parse(xml), LUMO, "entity", [])).Message);

    [Fact]
    public void Behaviours_are_added_replaced_in_place_and_removed()
    {
        using var log = new LogEntries();
        List<BehaviourItem> behaviours = [new(new(LUMO, "a"), 0), new(new(LUMO, "b"), 0)];
        Dictionary<string, object?> properties = [];

        XMLHelper.LoadBehavioursFromNode(Parse("""
            <behaviours>
              <behaviour id="c"/>
              <behaviour operator="replace" source="a" id="d" priority="3"/>
              <properties behaviour="d"><float name="interval" value="2"/></properties>
              <behaviour operator="remove" id="b"/>
              <behaviour id="c" priority="9"/>
              <behaviour operator="remove" id="x"/>
              <behaviour operator="replace" source="x" id="y"/>
              <behaviour operator="replace" id="y"/>
              <behaviour/>
            </behaviours>
            """), LUMO, "entity_behaviour", behaviours, properties);

        Assert.Equal([new(new(LUMO, "d"), 3), new(new(LUMO, "c"), 0)], behaviours);
        Assert.Equal(new() { ["lumo:entity_behaviour/d/interval"] = 2f }, properties);
        Assert.Equal(
            [
                "Trying to add behaviour lumo:c to the list which already has this.",
                "Cannot find behaviour lumo:x to remove.",
                "Failed to replace behaviour lumo:x to lumo:y, cannot find the behaviour to replace.",
                "Failed to replace behaviour to lumo:y, the behaviour id to replace is invalid.",
                "The id attribute of an EntityBehaviour node is invalid.",
            ],
            log.All);
    }

    [Fact]
    public void A_gradient_without_keys_is_stepped_and_opaque()
    {
        var gradient = XMLHelper.ToGradient(Parse("<x/>"));

        Assert.True(gradient.Stepped);
        Assert.Equal([(0, new Color(1, 0, 1)), (0.5f, Color.Black)], gradient.ColorKeys);
        Assert.Equal([(0, 1)], gradient.AlphaKeys);
    }

    [Fact]
    public void Document_type_definitions_are_refused() =>
        Assert.Throws<XmlException>(() => XMLHelper.ReadXmlDocument("<!DOCTYPE x [<!ENTITY a 'b'>]><x>&a;</x>"));

    [Theory]
    [InlineData("a & b", "<p><text><![CDATA[a & b]]></text></p>")]
    [InlineData("plain", "<p><text>plain</text></p>")]
    public void Texts_with_special_characters_stay_readable(string text, string expected)
    {
        var parent = new XElement("p");
        XMLHelper.CreateTextOrCDataNode(parent, "text", text);

        Assert.Equal(expected, parent.ToString(SaveOptions.DisableFormatting));
    }

    private static XElement Parse(string xml) => XMLHelper.ReadXmlDocument(xml).Root!;
}
