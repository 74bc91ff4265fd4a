/*
 * Pins the stored form of engine values in BSON and what is accepted when they are read back.
 * Write and Read pass a value through the same generic holder, whose type argument acts as the
 * declared type. With a concrete type the plain form is enough; with object the stored form must
 * also carry the exact type.
 */
using MongoDB.Bson;
using MongoDB.Bson.IO;
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Tests;

[PropertyRegistryRegion("values")]
public class ValueSerializerTests
{
    private static readonly PropertyMeta<DayOfWeek> dayKey = new("day");

    /// <summary>
    /// A BSON root must be a document, so a bare string, array or null needs a field around it.
    /// </summary>
    private class Holder<T>
    {
        public T? value;
    }

    private static string Write<T>(T? value) =>
        new Holder<T> { value = value }.ToBsonDocument()["value"].ToJson(new JsonWriterSettings { OutputMode = JsonOutputMode.Shell });

    private static T? Read<T>(string json) => BsonSerializer.Deserialize<Holder<T>>($"{{ value: {json} }}").value;

    [Fact]
    public void Each_value_has_its_form()
    {
        Assert.Equal("\"lumo:cart\"", Write(new NamespaceID("lumo", "cart")));
        Assert.Equal("null", Write<NamespaceID>(null));
        Assert.Equal("[1.0, 2.5, -3.0]", Write(new Vector3(1, 2.5f, -3)));
        Assert.Equal("[1, -2]", Write(new Vector2Int(1, -2)));
        Assert.Equal("\"#FF8000FF\"", Write(new Color(1, 0.5f, 0)));
        // Channels are clamped before conversion: 1.5 becomes FF, and both -0.2 and NaN become 00.
        Assert.Equal("\"#FF0000FF\"", Write(new Color(1.5f, -0.2f, float.NaN)));
    }

    [Fact]
    public void Each_form_reads_back()
    {
        // A text without a namespace gets lumo, and the wrapped form with a type name is read too.
        Assert.Equal("lumo:cart", Read<NamespaceID>("'cart'")?.ToString());
        Assert.Equal("lumo:cart", Read<NamespaceID>("{ _t: 'NamespaceID', _v: 'lumo:cart' }")?.ToString());
        Assert.Null(Read<NamespaceID>("':cart'"));
        Assert.Null(Read<NamespaceID>("null"));
        Assert.Equal(new Vector2(0.1f, -3), Read<Vector2>(Write(new Vector2(0.1f, -3))));
        Assert.Equal(default, Read<Vector3>("null"));
        // Colours come back in steps of 1/255: 0.5 is written as 80, which is 128, and returns as
        // 128/255.
        Assert.Equal(new Color(1, 128 / 255f, 0), Read<Color>("'#FF8000FF'"));
        Assert.Equal(Color.Clear, Read<Color>("'mud'"));
    }

    [Fact]
    public void A_form_of_another_kind_fails()
    {
        Assert.ThrowsAny<FormatException>(() => Read<NamespaceID>("1"));
        Assert.ThrowsAny<FormatException>(() => Read<Vector2>("'1, 2'"));
        Assert.ThrowsAny<Exception>(() => Read<Vector2>("[1.0, 2.0, 3.0]"));
    }

    [Fact]
    public void A_generator_goes_on_where_it_stopped()
    {
        var generator = new RandomGenerator(5);
        // One draw moves the state off its seed, so a copy that kept only the seed would give the
        // wrong next number.
        generator.Next();
        var copy = Read<RandomGenerator>(Write(generator));
        Assert.Equal(generator.Next(), copy!.Next());
    }

    /// <summary>
    /// Holds pairs that a loose reader would merge: 2L fits an int and 2f looks like a double, yet
    /// both must keep their type.
    /// </summary>
    public static TheoryData<object?> Values => new((object?[])
    [
        null, true, 1, 2L, 3L << 40, 0.1, "x", 0.1f, 2f, (short)3, (byte)4, DayOfWeek.Friday, new NamespaceID("a", "b"), new Vector3(1, 2, 3),
        new NamespaceID[] { new("a", "b") }, new float[] { 1, 2.5f }, new object[] { 1f, 2, "x" },
    ]);

    [Theory]
    [MemberData(nameof(Values), DisableDiscoveryEnumeration = true)]
    public void An_undeclared_value_keeps_its_exact_type(object? value)
    {
        // T is object here, so the reader learns the type from the stored form alone.
        var back = Read<object>(Write(value));
        Assert.Equal(value?.GetType(), back?.GetType());
        Assert.Equal(value, back);
    }

    [Fact]
    public void A_file_names_only_types_that_saves_know()
    {
        // An unknown type name, or a document without one, is refused on reading, and an unknown
        // type is refused on writing.
        Assert.ThrowsAny<FormatException>(() => Read<object>("{ _t: 'System.Text.StringBuilder', _v: 1 }"));
        Assert.ThrowsAny<FormatException>(() => Read<object>("{ a: 1 }"));
        Assert.Throws<BsonSerializationException>(() => Write<object>(new System.Text.StringBuilder()));
        Assert.Equal(0, (int)dayKey.DefaultValue);
    }
}
