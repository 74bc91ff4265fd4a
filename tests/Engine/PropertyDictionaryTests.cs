/*
 * Checks PropertyDictionary, which stores values by registered key, and PropertyDictionaryString,
 * which stores them by free name. The tests follow a value through writing, typed reading, removal
 * and the serializable form, and back. The static keys are registered in the region dictionary,
 * which gives saved names such as test:dictionary/speed.
 */
namespace Lumo.Engine.Tests;

[PropertyRegistryRegion("dictionary")]
public class PropertyDictionaryTests
{
    /// <summary>
    /// The third argument is an obsolete name, under which older data is still found.
    /// </summary>
    private static readonly PropertyMeta<float> speedKey = new("speed", 1.5f, "velocity");
    private static readonly PropertyMeta<int> countKey = new("count", 7);
    private static readonly PropertyMeta<NamespaceID> kindKey = new("kind", new NamespaceID("test", "none"));

    [Fact]
    public void Writing_tells_whether_anything_changed()
    {
        var properties = new PropertyDictionary();
        // Null for an absent property stores nothing, hence the count of 0.
        Assert.False(properties.SetProperty(kindKey, null));
        Assert.Equal(0, properties.Count);
        Assert.True(properties.SetProperty(kindKey, new NamespaceID("test", "a")));
        // A new but equal object counts as no change, so values are compared by content.
        Assert.False(properties.SetProperty(kindKey, new NamespaceID("test", "a")));
        // Null over an existing value is a change and keeps the entry: the count stays 1 and
        // reading succeeds with null. RemoveProperty is what brings the default back.
        Assert.True(properties.SetProperty(kindKey, null));
        Assert.Equal(1, properties.Count);
        Assert.True(properties.TryGetProperty(kindKey, out var kind));
        Assert.Null(kind);
        Assert.True(properties.RemoveProperty(kindKey));
        Assert.Equal("test:none", properties.GetProperty(kindKey)?.ToString());
    }

    [Fact]
    public void A_value_of_another_kind_reads_as_the_default()
    {
        var properties = new PropertyDictionary();
        // SetPropertyObject accepts a value of a type other than the key's. On reading, the int 3
        // converts to the float 3, but a float is not turned into an int, so count falls back to
        // its default 7.
        properties.SetPropertyObject(speedKey, 3);
        properties.SetPropertyObject(countKey, 3f);
        Assert.True(properties.TryGetProperty(speedKey, out var speed));
        Assert.Equal(3f, speed);
        Assert.False(properties.TryGetProperty(countKey, out var count));
        Assert.Equal(7, count);
    }

    [Fact]
    public void Saves_by_full_name_and_leaves_out_what_has_none()
    {
        var properties = new PropertyDictionary();
        properties.SetProperty(speedKey, 2f);
        // The invalid key has no full name to save under, so its value is stored but left out of
        // the saved form.
        properties.SetPropertyObject(PropertyKeyHelper.Invalid, 1);
        var saved = properties.ToSerializable();
        Assert.Equal(["test:dictionary/speed"], saved.properties!.Keys);

        // The obsolete velocity is loaded as speed; the two unregistered names are dropped and do
        // not stop the load.
        saved.properties = new() { ["test:dictionary/velocity"] = 4f, ["test:dictionary/gone"] = 1, ["test:dictionary/lost"] = 2 };
        properties.LoadFromSerializable(saved);
        Assert.Equal(4f, properties.GetProperty(speedKey));
        Assert.Equal(["test:dictionary/speed"], properties.ToSerializable().properties!.Keys);
        // Loading null empties the dictionary.
        properties.LoadFromSerializable(null);
        Assert.Equal(0, properties.Count);
    }

    /// <summary>Saves are written while the battle goes on.</summary>
    [Fact]
    public void What_is_saved_changes_no_more()
    {
        // Three mutable values, the last an array of arrays, so copying just the outer array would
        // still share the inner one.
        var (timer, list, lines) = (new FrameTimer(5), new List<int> { 1 }, new int[][] { [1] });
        var properties = new PropertyDictionary();
        properties.SetPropertyObject(speedKey, timer);
        properties.SetPropertyObject(countKey, list);
        var freeForm = new PropertyDictionaryString();
        freeForm.SetProperty("lines", lines);
        var (saved, savedFreeForm) = (properties.ToSerializable().properties!, freeForm.ToSerializable().properties!);

        // Changes the originals after saving; the saved copies must still show 5, 1 and 1, and
        // keep their types.
        timer.Run();
        list.Add(2);
        lines[0][0] = 2;

        Assert.Equal(5, Assert.IsType<FrameTimer>(saved["test:dictionary/speed"]).Frame);
        Assert.Equal([1], Assert.IsType<List<int>>(saved["test:dictionary/count"]));
        Assert.Equal([[1]], Assert.IsType<int[][]>(savedFreeForm["lines"]));
    }

    [Fact]
    public void Reading_allocates_nothing()
    {
        var properties = new PropertyDictionary();
        properties.SetProperty(speedKey, 2f);
        // Stored as a byte and read as an int, so the conversion must not allocate either.
        properties.SetPropertyObject(countKey, (byte)3);
        Assert.Equal(0, Allocations.Of(() => properties.GetProperty(speedKey) + properties.GetProperty(countKey)));
    }

    [Fact]
    public void Free_form_properties_go_by_name()
    {
        var properties = new PropertyDictionaryString();
        Assert.True(properties.SetProperty("angle", 3));
        Assert.False(properties.SetProperty("angle", 3));
        properties = PropertyDictionaryString.FromSerializable(properties.ToSerializable());
        // Written as an int and read as a float after a round trip through the saved form.
        Assert.Equal(3f, properties.GetProperty<float>("angle"));
        // A free name has no declared default, so a miss gives the default of the type.
        Assert.False(properties.TryGetProperty<float>("missing", out var missing));
        Assert.Equal(0f, missing);
    }
}
