/*
 * Checks how a base value and a set of modifiers fold into one result, for floats, vectors,
 * integers with bit operators, flags, texts and colours. Short factories build modifiers on the
 * static keys, Fold wraps them into items and runs PropertyCalculator, and the tests compare the
 * outcome with numbers worked by hand. The last two tests call the calculator directly, to look at
 * modifiers that disagree and at allocation.
 */
namespace Lumo.Engine.Tests.Modifiers;

public class CalculatorTests
{
    /// <summary>
    /// A modifier needs a key to be built, but the expected results start from the value handed to
    /// Fold, not from these defaults.
    /// </summary>
    private static readonly PropertyKey<float> speedKey = new(1, 1, 0);
    private static readonly PropertyKey<int> flagsKey = new(1, 2, 0);
    private static readonly PropertyKey<bool> flyingKey = new(1, 3, false);
    private static readonly PropertyKey<string> nameKey = new(1, 4, "");
    private static readonly PropertyKey<Color> tintKey = new(1, 5, Color.White);
    private static readonly PropertyKey<Vector3> scaleKey = new(1, 6, Vector3.One);

    /// <summary>
    /// Runs the typed overload and, through the cast to object, the untyped one, and demands equal
    /// results, so each case covers both paths.
    /// </summary>
    private static T? Fold<T>(T? value, params PropertyModifier[] modifiers)
    {
        // The source can be null because the operands are constants, not values read from a
        // property.
        ModifierSourceItem[] items = [.. modifiers.Select(modifier => new ModifierSourceItem(null!, modifier))];
        var result = PropertyCalculator.CalculateProperty(items, value);
        Assert.Equal(result, PropertyCalculator.CalculateProperty(items, (object?)value));
        return result;
    }

    /// <summary>
    /// Without a priority the modifiers share group 0, where for numbers the kind of operator
    /// decides the order.
    /// </summary>
    private static PropertyModifier F(NumberOperator op, float value, int priority = 0) => new FloatModifier(speedKey, op, value, priority);
    private static PropertyModifier I(IntegerOperator op, int value, int priority = 0) => new IntModifier(flagsKey, op, value, priority);
    private static PropertyModifier B(BooleanOperator op, bool value, int priority = 0) => new BooleanModifier(flyingKey, op, value, priority);
    private static PropertyModifier S(SetOperator op, string? value, int priority = 0) => new StringModifier(nameKey, op, value, priority);

    [Fact]
    public void Numbers_stack_by_priority()
    {
        // The list runs Multiply, AddMultiple, Add, yet the fold adds first: (10 + 5) * (1 + 0.5)
        // * 2 = 45.
        var group = new[] { F(NumberOperator.Multiply, 2), F(NumberOperator.AddMultiple, 0.5f), F(NumberOperator.Add, 5) };
        Assert.Equal(45, Fold(10f, group));
        // Lower priorities go first: the group gives 45, Set at 1 replaces that with 3, and Add at
        // 2 makes it 4.
        Assert.Equal(4, Fold(10f, [F(NumberOperator.Add, 1, 2), F(NumberOperator.Set, 3, 1), .. group]));
        // Multiples of one priority are summed, 10 * (1 + 0.5 + 0.5) = 20; those of different
        // priorities compound, 10 * 1.5 * 1.5 = 22.5.
        Assert.Equal(20, Fold(10f, F(NumberOperator.AddMultiple, 0.5f), F(NumberOperator.AddMultiple, 0.5f)));
        Assert.Equal(22.5f, Fold(10f, F(NumberOperator.AddMultiple, 0.5f, -1), F(NumberOperator.AddMultiple, 0.5f)));
        // Between two Sets of equal priority the later one in the list wins.
        Assert.Equal(2, Fold(10f, F(NumberOperator.Set, 1), F(NumberOperator.Set, 2)));
        Assert.Equal(10, Fold(10f, F((NumberOperator)9, 2)));
        Assert.Equal(10, Fold(10f));
        Assert.Equal(new Vector3(4, 1, 1), Fold(Vector3.One,
            new Vector3Modifier(scaleKey, NumberOperator.Multiply, new Vector3(2, 1, 1), 0),
            new Vector3Modifier(scaleKey, NumberOperator.AddMultiple, new Vector3(1, 0, 0), 0)));
    }

    [Fact]
    public void A_condition_looks_at_the_operand()
    {
        // The operand is the modifier's own 5, not the property's 10: 5 > 5 fails, so the modifier
        // is skipped, whereas 10 > 5 would have let it through.
        var modifier = new FloatModifier(speedKey, NumberOperator.Add, 5, 0) { Condition = operand => operand > 5 };
        Assert.Equal(10, Fold(10f, modifier));
        modifier.Condition = operand => operand < 6;
        Assert.Equal(15, Fold(10f, modifier));
    }

    [Fact]
    public void Bits_are_set_masked_shifted_then_counted()
    {
        Assert.Equal(0b0110, Fold(0b0101, I(IntegerOperator.BitAnd, 0b0110), I(IntegerOperator.BitOr, 0b0010)));
        // 1 << 3 = 8, then 8 >> 1 = 4; shifting right first would lose the only bit and give 0.
        Assert.Equal(4, Fold(1, I(IntegerOperator.BitLeftShift, 3), I(IntegerOperator.BitRightShift, 1)));
        // C# takes the shift count of an int modulo 32, so 33 shifts by 1.
        Assert.Equal(2, Fold(1, I(IntegerOperator.BitLeftShift, 33)));
        Assert.Equal(-4, Fold(-8, I(IntegerOperator.BitRightShift, 1)));
        // The addition comes before the reversal, whatever the list order: ~(5 + 1) = -7, while ~5
        // + 1 would be -5.
        Assert.Equal(-7, Fold(5, I(IntegerOperator.BitReverse, 0), I(IntegerOperator.Add, 1)));
        Assert.Equal(5, Fold(5, I(IntegerOperator.BitReverse, 0), I(IntegerOperator.BitReverse, 0)));
        Assert.Equal(0b1001, Fold(0b0101, I(IntegerOperator.BitXor, 0b1100)));
        // Integers stack as floats do: (3 + 2) * (1 + 1) * 3 = 30.
        Assert.Equal(30, Fold(3, I(IntegerOperator.Add, 2), I(IntegerOperator.AddMultiple, 1), I(IntegerOperator.Multiply, 3)));
        Assert.Equal(7, Fold(3, I(IntegerOperator.Set, 7, 1), I(IntegerOperator.Multiply, 3)));
        Assert.Equal(int.MinValue, Fold(int.MaxValue, I(IntegerOperator.Add, 1)));
        // Priority outranks the operator: the mask at 1 clears the bit set at 0, and in the next
        // case the bit set at 1 survives the mask at 0.
        Assert.Equal(0, Fold(0, I(IntegerOperator.BitOr, 1), I(IntegerOperator.BitAnd, 0, 1)));
        Assert.Equal(1, Fold(0, I(IntegerOperator.BitOr, 1, 1), I(IntegerOperator.BitAnd, 0)));
    }

    [Fact]
    public void Flags_combine_by_priority()
    {
        // Or is applied before Not: false becomes true and is then turned to false. In the next
        // case two Nots cancel out.
        Assert.False(Fold(false, B(BooleanOperator.Or, true), B(BooleanOperator.Not, false)));
        Assert.True(Fold(false, B(BooleanOperator.Or, true), B(BooleanOperator.Not, true), B(BooleanOperator.Not, true)));
        Assert.True(Fold(true, B(BooleanOperator.Set, true, 1), B(BooleanOperator.And, false)));
        Assert.False(Fold(true, B(BooleanOperator.Set, true), B(BooleanOperator.And, false, 1)));
        Assert.False(Fold(true, B(BooleanOperator.SetNot, true)));
        Assert.False(Fold(true, B(BooleanOperator.Xor, true)));
        Assert.True(Fold(true, B(BooleanOperator.Xor, true), B(BooleanOperator.Xor, true)));
    }

    [Fact]
    public void The_highest_priority_replaces_a_text()
    {
        Assert.Equal("B", Fold("", S(SetOperator.Set, "A", 5), S(SetOperator.Set, "B", 10)));
        // On a tie the first text listed wins, unlike numbers, where the last Set does.
        Assert.Equal("A", Fold("", S(SetOperator.Set, "A", 5), S(SetOperator.Set, "B", 5)));
        // SetIfNotNull with null steps aside for the next lower priority, while a plain Set with
        // null wins and makes the result null.
        Assert.Equal("A", Fold("", S(SetOperator.SetIfNotNull, null, 10), S(SetOperator.Set, "A", 5)));
        Assert.Null(Fold("", S(SetOperator.Set, null, 10), S(SetOperator.Set, "A", 5)));
        Assert.Equal("base", Fold("base", S(SetOperator.SetIfNotNull, null)));

        // The throwing condition proves that the search stops at the winner: B at priority 1
        // decides, so the condition of the lower modifier is never evaluated.
        var lower = new StringModifier(nameKey, SetOperator.Set, "A", 0) { Condition = _ => throw new InvalidOperationException("read in vain") };
        Assert.Equal("B", Fold("", lower, S(SetOperator.Set, "B", 1)));
    }

    [Fact]
    public void Colours_are_laid_over_each_other()
    {
        var half = new Color(1, 0, 0, 0.5f);
        // Alpha is weighted like the other components: 0.5 * 0.5 + 1 * (1 - 0.5) = 0.75.
        Assert.Equal(new Color(0.5f, 0, 0.5f, 0.75f), Fold(Color.Blue, new ColorModifier(tintKey, half, 0)));
        Assert.Equal(half, Fold(Color.Blue, ColorModifier.Override(tintKey, half, 0)));
        Assert.Equal(new Color(0.5f, 0.5f, 0, 0.5f), Fold(new Color(0.5f, 1, 1), ColorModifier.Multiply(tintKey, new Color(1, 0.5f, 0, 0.5f), 0)));
        Assert.Equal(Color.Green, Fold(Color.Blue, ColorModifier.Override(tintKey, Color.Green, 3), ColorModifier.Override(tintKey, Color.Red, -3)));
        // With equal priorities the later colour ends on top.
        Assert.Equal(Color.Green, Fold(Color.Blue, ColorModifier.Override(tintKey, Color.Red, 0), ColorModifier.Override(tintKey, Color.Green, 0)));

        Color src = new(0.1f, 0.2f, 0.3f, 0.4f), dst = new(0.5f, 0.6f, 0.7f, 0.8f);
        // Expected factor for each operator number, for component 1, where src is 0.2 and dst 0.6,
        // with alphas 0.4 and 0.8. The differences stay written out because 1 - 0.8f is not
        // exactly 0.2f in float arithmetic, and the comparison is exact.
        float[] factors = [1, 0, 0.4f, 0.8f, 0.6f, 1 - 0.8f, 0.2f, 0.6f, 0.8f, 1 - 0.6f, 0];
        for (var op = 0; op < factors.Length; op++)
            Assert.Equal(factors[op], ColorCalculator.GetBlendedComponent(src, dst, (BlendOperator)op, 1));
    }

    [Fact]
    public void Modifiers_of_one_property_must_agree()
    {
        // The cast to object leaves the calculator to be found from the modifiers, and a float and
        // an int modifier name two different ones.
        ModifierSourceItem[] items = [new(null!, F(NumberOperator.Add, 1)), new(null!, I(IntegerOperator.Add, 2))];
        var error = Assert.Throws<MultipleValueModifierException>(() => PropertyCalculator.CalculateProperty(items, (object)1f));
        Assert.Equal(
            "Modifiers of property has multiple different calculators: Lumo.Engine.Modifiers.FloatCalculator,Lumo.Engine.Modifiers.IntCalculator",
            error.Message);
        // Asked for a type, only the calculators of that type count.
        Assert.Equal(3, PropertyCalculator.CalculateProperty(items, 1));

        // Neither modifier works on Vector2, so no calculator is left. Null items, by contrast,
        // simply give back the value.
        var missing = Assert.Throws<NullReferenceException>(() => PropertyCalculator.CalculateProperty(items, Vector2.Zero));
        Assert.Equal("Calculator for property does not exists.", missing.Message);
        Assert.Equal(Vector2.One, PropertyCalculator.CalculateProperty(null, Vector2.One));
        // A value the float calculator cannot handle comes back unchanged, even with a float
        // modifier in the list.
        Assert.Equal("text", CalculatorMap.floatCalculator.Calculate("text", items));
    }

    [Fact]
    public void Folding_allocates_nothing()
    {
        // The lists are filled before measuring, so only the fold counts. The priorities run 2, 0,
        // 1, so ordering them must not allocate either.
        List<ModifierSourceItem> numbers =
            [new(null!, F(NumberOperator.Add, 1, 2)), new(null!, F(NumberOperator.Multiply, 2)), new(null!, F(NumberOperator.Set, 3, 1))];
        List<ModifierSourceItem> colors = [new(null!, new ColorModifier(tintKey, Color.Red, 0)), new(null!, new ColorModifier(tintKey, Color.Blue, 1))];
        Assert.Equal(0, Allocations.Of(() => PropertyCalculator.CalculateProperty(numbers, 1f)));
        Assert.Equal(0, Allocations.Of(() => PropertyCalculator.CalculateProperty(colors, Color.White)));
    }
}
