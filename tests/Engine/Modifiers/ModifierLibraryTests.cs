/*
 * Checks how ModifierLibrary stores modifiers with their sources and announces which properties
 * must be computed again. The constructor records each announcement in a list, Gather asks which
 * modifiers are in force, and TakeAsked returns the announcements and empties the list. xUnit
 * builds a new instance for each test, so library and list start empty.
 */
namespace Lumo.Engine.Tests.Modifiers;

public class ModifierLibraryTests
{
    private static readonly PropertyKey<float> speedKey = new(1, 1, 0);
    private static readonly PropertyKey<float> factorKey = new(1, 2, 1);
    private static readonly PropertyKey<Color> tintKey = new(1, 3, Color.White);

    private readonly ModifierLibrary library = new();
    private readonly List<int> asked = [];
    private readonly Source first = new(), second = new();

    public ModifierLibraryTests() => library.OnModifiedPropertyNeedsUpdate += name => asked.Add(name.Key);

    private sealed class Source : IModifierSource
    {
        /// <summary>
        /// Answers whatever property is asked for, so a modifier that takes its operand from a key
        /// gets this number.
        /// </summary>
        public float Factor { get; set; }
        public T? GetProperty<T>(PropertyKey<T> name) => GenericHelper.ToGeneric<T>(Factor);
    }

    private List<ModifierSourceItem> Gather(IPropertyKey name)
    {
        var results = new List<ModifierSourceItem>();
        library.GetModifierItemsForProperty(name, results);
        return results;
    }

    private int[] TakeAsked()
    {
        // Copied before clearing, since the result must outlive the emptied list.
        int[] result = [.. asked];
        asked.Clear();
        return result;
    }

    [Fact]
    public void A_modifier_that_does_not_stack_applies_once()
    {
        var speed = new FloatModifier(speedKey, NumberOperator.Add, 1, 0);
        var tint = new ColorModifier(tintKey, Color.Red, 0) { NoStack = true };
        // All four additions are announced, but NoStack limits what is gathered: the tint of the
        // first source only, whereas speed counts for both.
        library.AddModifierCaches([new(first, speed), new(first, tint), new(second, speed), new(second, tint)]);
        Assert.Equal([speedKey.Key, tintKey.Key, speedKey.Key, tintKey.Key], TakeAsked());
        Assert.Equal([new(first, speed), new(second, speed)], Gather(speedKey));
        Assert.Equal([new(first, tint)], Gather(tintKey));
        Assert.Empty(Gather(factorKey));
    }

    [Fact]
    public void A_read_property_asks_for_what_it_modifies()
    {
        // The operand is the property factorKey of the source, not a constant, so a change of that
        // property affects speed.
        var modifier = new FloatModifier(speedKey, NumberOperator.Multiply, factorKey, 0);
        library.AddModifierCaches([new(first, modifier), new(second, new FloatModifier(speedKey, NumberOperator.Add, 1, 0))]);
        // Drops the announcements of the additions.
        TakeAsked();

        first.Factor = 3;
        Assert.Equal(3, modifier.GetModifierValueGeneric(first));
        library.CallPropertyChanged(first, factorKey);
        Assert.Equal([speedKey.Key], TakeAsked());

        // None of these three asks for anything: the second source's modifier has a constant
        // operand, speed is modified but not read, and the last key has the number of factorKey
        // but another value type.
        library.CallPropertyChanged(second, factorKey);
        library.CallPropertyChanged(first, speedKey);
        library.CallPropertyChanged(first, new PropertyKey<int>(1, 2, 0));
        Assert.Empty(TakeAsked());
    }

    [Fact]
    public void A_removed_modifier_is_asked_for_once_more()
    {
        var modifier = new FloatModifier(speedKey, NumberOperator.Multiply, factorKey, 0);
        library.AddModifierCaches([new(first, modifier)]);
        // Removal announces for each item passed, even the one of the second source that was never
        // added: one addition and two removals make three.
        library.RemoveModifierCaches([new(first, modifier), new(second, modifier)]);
        Assert.Equal([speedKey.Key, speedKey.Key, speedKey.Key], TakeAsked());
        Assert.Empty(Gather(speedKey));
        library.CallPropertyChanged(first, factorKey);
        Assert.Empty(TakeAsked());

        // The key stays listed after its last modifier is gone, so clearing announces it once more
        // and only then forgets it.
        Assert.Equal([speedKey], library.GetModifyPropertyKeys());
        library.ClearModifierCaches();
        Assert.Equal([speedKey.Key], TakeAsked());
        Assert.Empty(library.GetModifyPropertyKeys());
    }

    [Fact]
    public void While_clearing_nothing_is_in_force()
    {
        library.AddModifierCaches([new(first, new FloatModifier(speedKey, NumberOperator.Add, 1, 0))]);
        // Subscribed after the addition, so it runs during the clearing; the modifiers must
        // already be gone when the announcement arrives, or a listener would compute with them
        // again.
        library.OnModifiedPropertyNeedsUpdate += name => Assert.Empty(Gather(name));
        library.ClearModifierCaches();
    }
}
