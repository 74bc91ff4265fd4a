/*
 * Checks that definitions are looked up by type text, ID and C# class together, and that a missing
 * serialized field is named in its error. Plain and Special differ only in class, so two
 * definitions can share type and ID and still be told apart.
 */
using System.Collections.Immutable;

namespace Lumo.Engine.Tests;

public class DefinitionGroupTests
{
    private class Plain(string type, string name) : Definition("test", name)
    {
        public override string GetDefinitionType() => type;
    }

    private class Special(string type, string name) : Plain(type, name);

    [Fact]
    public void Finds_the_first_of_the_requested_class()
    {
        var group = new DefinitionGroup();
        var a = new NamespaceID("test", "a");
        Definition first = new Plain("x", "a"), special = new Special("x", "a"), other = new Special("y", "a"), late = new Special("x", "b");
        // The null among them has to be skipped by Add.
        foreach (var definition in new[] { first, special, null, other, late })
            group.Add(definition);

        Assert.Same(first, group.GetDefinition<Definition>("x", a));
        Assert.Same(special, group.GetDefinition<Special>("x", a));
        Assert.Same(other, group.GetDefinition<Special>("y", a));
        Assert.Null(group.GetDefinition<Special>("x", new NamespaceID("test", "c")));
        Assert.Null(group.GetDefinition<Special>("z", a));
        Assert.Null(group.GetDefinition<Special>("x", null));
        Assert.Same(special, group.GetDefinitionByType<Special>("x"));
        Assert.Empty(group.GetDefinitions<Special>("z"));
        // Grouped by type, so "late" comes before "other" although it was added after it.
        Assert.Equal([first, special, late, other], group.GetDefinitions());

        var added = new Special("x", "c");
        // Added after lookups were made, so a result remembered from them would lack it.
        group.Add(added);
        Assert.Equal([special, late, added], group.GetDefinitions<Special>("x").ToImmutableArray<Definition>());
    }

    [Fact]
    public void A_missing_field_is_named() =>
        Assert.Equal("Missing serialization property Special.id.", MissingSerializeDataException.Property<Special>("id").Message);
}
