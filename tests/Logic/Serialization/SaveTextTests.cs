using MongoDB.Bson;

namespace Lumo.Logic.Tests.Serialization;

public class SaveTextTests
{
    public class Animal
    {
        public string? name;
        public int legs;
        public Animal? friend;
    }

    public class Bird : Animal
    {
        public float wings;
    }

    /// <summary>Derived, but unknown to the saves.</summary>
    public class Ghost : Animal;

    public class Cage
    {
        private readonly int bars = 3;
        private NamespaceID? key;
        public Animal? animal;

        public int Bars => bars;
        public NamespaceID? Key { get => key; set => key = value; }
    }

    static SaveTextTests()
    {
        SerializeHelper.RegisterClass<Bird>();
        SerializeHelper.RegisterClass<Animal>();
    }

    public static TheoryData<object, string> Texts => new()
    {
        { new Animal(), """{ "_t" : "Animal", "name" : null, "legs" : 0, "friend" : null }""" },
        { new Bird { name = "\"雨\"\t\u0001", wings = 0.5f }, """{ "_t" : "Bird", "name" : "\"雨\"\t\u0001", "legs" : 0, "friend" : null, "wings" : 0.5 }""" },
        // Classes that nobody registered leave out what says nothing.
        { new Cage(), """{ "_t" : "Cage", "bars" : 3 }""" },
        {
            new Cage { Key = new("lumo", "key"), animal = new Bird { wings = 2 } },
            """{ "_t" : "Cage", "animal" : { "_t" : "Bird", "name" : null, "legs" : 0, "friend" : null, "wings" : 2.0 }, "bars" : 3, "key" : "lumo:key" }"""
        },
        {
            new Numbers { small = int.MinValue, large = long.MaxValue, near = 5, values = [1e20, double.NaN, double.NegativeInfinity, -3] },
            """{ "_t" : "Numbers", "small" : -2147483648, "large" : NumberLong("9223372036854775807"), "near" : NumberLong(5),"""
            + """ "values" : [1E+20, NaN, -Infinity, -3.0] }"""
        },
        { new SpriteHolder { sprite = new(new("lumo", "grass"), 3) }, """{ "_t" : "SpriteHolder", "sprite" : "lumo:grass[3]" }""" },
    };

    public class Numbers
    {
        public int small;
        public long large;
        public long near;
        public double[]? values;
    }

    public class SpriteHolder
    {
        public SpriteReference? sprite;
    }

    [Theory]
    [MemberData(nameof(Texts))]
    public void Classes_have_one_layout_and_come_back(object saved, string text)
    {
        Assert.Equal(text, SerializeHelper.ToBson(saved));
        var read = typeof(SerializeHelper).GetMethod(nameof(SerializeHelper.FromBson))!.MakeGenericMethod(saved.GetType()).Invoke(null, [text]);
        Assert.Null(StateInspector.FindDifference(saved, read));
    }

    [Fact]
    public void A_text_for_readers_looks_the_same_on_all_systems() => Assert.Equal(
        "{\r\n  \"_t\" : \"Animal\",\r\n  \"name\" : null,\r\n  \"legs\" : 4,\r\n  \"friend\" : null\r\n}",
        SerializeHelper.ToBson(new Animal { legs = 4 }, true));

    [Fact]
    public void Space_of_any_kind_stands_between_words() =>
        Assert.Equal(4, SerializeHelper.FromBson<Animal>("{\t\"name\"\t:\tnull\t,\n\"legs\":4\t}").legs);

    [Fact]
    public void Several_objects_follow_each_other()
    {
        var text = SerializeHelper.ToBson(new Animal { name = "}" }) + "\r\n" + SerializeHelper.ToBson(new Animal { legs = 4 }, true);
        using var reader = new StringReader(text);
        Assert.Equal("}", SerializeHelper.ReadBson<Animal>(reader).name);
        Assert.Equal(4, SerializeHelper.ReadBson<Animal>(reader).legs);
        Assert.Throws<FormatException>(() => SerializeHelper.ReadBson<Animal>(reader));
    }

    [Theory]
    [InlineData("", "no saved document")]
    [InlineData("PK\u0003", "begins with 'P'")]
    [InlineData("""{ "name" : "a", "legs" : """, "ends too early")]
    [InlineData("""{ "legs" : 4 } }""", "follows")]
    [InlineData("""{ "legs" : "four" }""", "legs")]
    [InlineData("""{ "legs" : 4four }""", "'4four'")]
    [InlineData("""{ "legs" : 4 "name" : "a" }""", "in the place of ','")]
    [InlineData("""{ "legs" : 4 ]""", "in the place of ','")]
    [InlineData("""{ "legs" : 4, "fins" : 2 }""", "'fins' does not match")]
    [InlineData("""{ "friend" : { "_t" : "Dragon" } }""", "'Dragon'")]
    [InlineData("""{ "friend" : { "_t" : "System.IO.FileInfo, System.Runtime" } }""", "System.IO.FileInfo")]
    // Known classes, which are no animals or not saved.
    [InlineData("""{ "friend" : { "_t" : "SerializableLevel" } }""", "'SerializableLevel'")]
    [InlineData("""{ "friend" : { "_t" : "Ghost" } }""", "'Ghost'")]
    [InlineData("""{ "name" : /"/, "friend" : [[[[ }""", "'/\"/'")]
    [InlineData("""{ "name" : "a\""", "does not end")]
    public void Bad_texts_fail_with_their_reason(string text, string reason)
    {
        var error = Assert.ThrowsAny<Exception>(() => SerializeHelper.FromBson<Animal>(text));
        Assert.Contains(reason, error.ToString());
    }

    [Fact]
    public void Deep_texts_fail_instead_of_ending_the_process()
    {
        var depth = 100_000;
        var text = string.Concat(Enumerable.Repeat("{ \"friend\" : ", depth)) + "null" + new string('}', depth);
        Assert.Contains("deep", Assert.Throws<FormatException>(() => SerializeHelper.FromBson<Animal>(text)).Message);
    }

    [Fact]
    public void Nothing_is_written_that_could_not_be_read()
    {
        var loop = new Animal();
        loop.friend = loop;
        Assert.Throws<BsonSerializationException>(() => SerializeHelper.ToBson(loop));
        Assert.Throws<BsonSerializationException>(() => SerializeHelper.ToBson(new Animal { friend = new Ghost() }));
    }

    [Fact]
    public void A_class_cannot_be_registered_after_its_first_use()
    {
        SerializeHelper.ToBson(new SpriteHolder());
        Assert.Throws<InvalidOperationException>(SerializeHelper.RegisterClass<SpriteHolder>);
    }
}
