/*
 * Holds the typed key, operand and condition of a modifier, and serves the untyped members of the
 * base class from them. The constructor chosen decides where the operand comes from. Calculators
 * fetch the operand first and then ask FitsConditionGeneric about it.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>A modifier of a property of one type. Its operand is a constant, or a property of its container.</summary>
public abstract class PropertyModifier<T> : PropertyModifier
{
    protected PropertyModifier(PropertyKey<T> propertyName, T? constValue, int priority) : base(priority)
    {
        PropertyNameGeneric = propertyName;
        ConstValueGeneric = constValue;
        // Marks the operand as constant for GetModifierValueGeneric.
        UsingContainerPropertyNameGeneric = PropertyKey<T>.None;
    }

    protected PropertyModifier(PropertyKey<T> propertyName, PropertyKey<T> buffPropertyName, int priority) : base(priority)
    {
        PropertyNameGeneric = propertyName;
        UsingContainerPropertyNameGeneric = buffPropertyName;
    }

    public PropertyKey<T> PropertyNameGeneric { get; }
    public T? ConstValueGeneric { get; }
    public ModifierCondition<T>? Condition { get; set; }
    public PropertyKey<T> UsingContainerPropertyNameGeneric { get; }

    public override IPropertyKey PropertyName => PropertyNameGeneric;
    public override object? ConstValue => ConstValueGeneric;
    public override IPropertyKey UsingContainerPropertyName => UsingContainerPropertyNameGeneric;

    public override object? GetModifierValue(IModifierSource? container) => GetModifierValueGeneric(container);

    /// <summary>
    /// A key above 0 selects the container's property, and then the container must not be null. A
    /// constant operand needs no container.
    /// </summary>
    public T? GetModifierValueGeneric(IModifierSource? container) =>
        UsingContainerPropertyNameGeneric.Key > 0 ? container!.GetProperty(UsingContainerPropertyNameGeneric) : ConstValueGeneric;

    /// <summary>
    /// Without a condition the modifier counts. The condition is given the operand, not the value
    /// being modified.
    /// </summary>
    public bool FitsConditionGeneric(T? value) => Condition is null || Condition(value);
}
