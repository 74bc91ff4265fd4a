/*
 * Checks how a property key packs its namespace and property into one number, how keys compare,
 * and how full names are split, joined and completed.
 */
namespace Lumo.Engine.Tests;

public class PropertyKeyTests
{
    [Fact]
    public void Numbers_keep_the_namespace_above_the_property()
    {
        // The low 20 bits hold the property, the bits above them the namespace: 1048576 + 5 =
        // 1048581.
        Assert.Equal((1 << 20) + 5, new PropertyKey<int>(1, 5, 0).Key);
        // A property of 1 << 20 does not fit and is cut to 0; spilling over would turn namespace 2
        // into 3.
        Assert.Equal(2 << 20, new PropertyKey<int>(2, 1 << 20, 0).Key);
        Assert.False(PropertyKeyHelper.IsValid(PropertyKeyHelper.Invalid));
    }

    [Fact]
    public void Keys_of_different_value_types_are_one_property()
    {
        var whole = new PropertyKey<int>(1, 5, 0);
        IPropertyKey fraction = new PropertyKey<float>(1, 5, 0);
        // The operator and the comparer look at the number alone; Equals(object) also tells the
        // value types apart.
        Assert.True(whole == fraction);
        Assert.True(PropertyKeyComparer.Instance.Equals(whole, fraction));
        Assert.False(whole.Equals((object)fraction));
    }

    [Theory]
    [InlineData("lumo:entity/cart/speed", "lumo", "entity/cart", "speed")]
    [InlineData("entity/speed", null, "entity", "speed")]
    [InlineData("lumo:speed", "lumo", null, "speed")]
    [InlineData("speed", null, null, "speed")]
    public void Full_names_split_and_join(string text, string? nsp, string? region, string property)
    {
        PropertyKeyHelper.ParsePropertyName(text, out var foundNsp, out var foundRegion, out var foundProperty);
        // The last slash splits region from property, so a region may itself contain slashes.
        // Missing parts are null, and joining leaves out their separators.
        Assert.Equal((nsp, region, property), (foundNsp, foundRegion, foundProperty));
        Assert.Equal(text, PropertyKeyHelper.CombineFullName(nsp, region, property));
    }

    [Theory]
    [InlineData("speed", "entity", "lumo:entity/speed")]
    [InlineData("other:speed", "entity", "other:entity/speed")]
    [InlineData("speed", "", "lumo:speed")]
    public void Data_files_may_leave_out_the_namespace(string name, string region, string expected) =>
        Assert.Equal(expected, PropertyKeyHelper.ParsePropertyFullName(name, "lumo", region));
}
