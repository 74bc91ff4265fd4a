/*
 * Tests identifiers made of a namespace and a path: parsing, equality, name conversion and an
 * editable reference that builds them. Parsing validates its text, whereas the constructor accepts
 * anything, so an identifier made directly has to be checked with IsValid.
 */
namespace Lumo.Foundation.Tests;

public class NamespaceIDTests
{
    /// <summary>
    /// The default namespace only helps a text without a colon; an empty part before the colon is
    /// not filled in. Slashes are allowed in the path but not in the namespace, and letters need
    /// not be Latin.
    /// </summary>
    [Theory]
    [InlineData("cart", "lumo", "lumo:cart")]
    [InlineData("other:cart", "lumo", "other:cart")]
    [InlineData("lumo:stage/dream_1.x-y", null, "lumo:stage/dream_1.x-y")]
    [InlineData("梦:小车", null, "梦:小车")]
    [InlineData(":cart", "lumo", null)]
    [InlineData("lumo:", "lumo", null)]
    [InlineData("a:b:c", "lumo", null)]
    [InlineData("a/b:c", "lumo", null)]
    [InlineData("a b", "lumo", null)]
    [InlineData("cart", null, null)]
    [InlineData("cart", "", null)]
    [InlineData("", "lumo", null)]
    [InlineData(null, "lumo", null)]
    public void Parses(string? text, string? defaultNamespace, string? expected)
    {
        Assert.Equal(expected is not null, NamespaceID.TryParse(text, defaultNamespace, out var id));
        // A failed parse leaves the identifier null.
        Assert.Equal(expected, id?.ToString());
    }

    [Fact]
    public void A_text_without_namespace_is_refused_when_strict()
    {
        Assert.Equal("lumo:cart", NamespaceID.ParseStrict("lumo:cart").ToString());
        // ParseStrict takes no default namespace, so a bare path fails, and the message quotes the
        // text.
        Assert.Equal("Invalid NamespaceID cart.", Assert.Throws<FormatException>(() => NamespaceID.ParseStrict("cart")).Message);
        Assert.Equal("Invalid NamespaceID a:b:c.", Assert.Throws<FormatException>(() => NamespaceID.Parse("a:b:c", "lumo")).Message);
    }

    [Fact]
    public void Equality_goes_by_both_parts_valid_or_not()
    {
        var bad = new NamespaceID("a b", "c");
        Assert.False(NamespaceID.IsValid(bad));
        // Equality compares both parts as text, with case, even if they are invalid.
        Assert.True(bad == new NamespaceID("a b", "c"));
        Assert.Equal(bad.GetHashCode(), new NamespaceID("a b", "c").GetHashCode());
        Assert.False(new NamespaceID("Lumo", "Cart") == new NamespaceID("lumo", "cart"));
        Assert.Equal(":", new NamespaceID(null, null).ToString());
        NamespaceID? none = null;
        Assert.False(NamespaceID.IsValid(none));
        // The operator accepts null on either side.
        Assert.True(none == null);
        Assert.False(none == bad);
    }

    /// <summary>
    /// A capital gets an underscore before it unless it comes first or follows a separator. A run
    /// of separators becomes one underscore, even at the start.
    /// </summary>
    [Theory]
    [InlineData("FooBar", "foo_bar")]
    [InlineData("Foo Bar", "foo_bar")]
    [InlineData("a--b", "a_b")]
    [InlineData("-a", "_a")]
    [InlineData("HP", "h_p")]
    public void Converts_mixed_case(string name, string expected) => Assert.Equal(expected, NamespaceID.ConvertName(name));

    [Fact]
    public void A_reference_keeps_its_identifier_until_it_is_edited()
    {
        var reference = new NamespaceIDReference { spacename = "lumo", path = "cart" };
        var first = reference.Get();
        // Repeated calls return the same object until the path changes; then a new identifier is
        // built.
        Assert.Same(first, reference.Get());
        reference.path = "bucket";
        Assert.Equal("lumo:bucket", reference.Get().ToString());
        // The model type and a dot go before the path, and the namespace stays.
        Assert.Equal("lumo:armor.bucket", reference.Get().ToModelID(EngineModelID.TYPE_ARMOR).ToString());
    }
}
