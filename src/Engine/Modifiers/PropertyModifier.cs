namespace Lumo.Engine.Modifiers;

/// <summary>
/// Changes one property of an object while it is in force, without touching the stored value. Created once with the definition that
/// lists it and shared by all that use the definition.
/// </summary>
public abstract class PropertyModifier(int priority) : IPropertyModifier
{
    /// <summary>Lower priorities act first.</summary>
    public int Priority { get; set; } = priority;

    /// <summary>Applies once to a target, however many buffs of the definition it carries.</summary>
    public bool NoStack { get; set; }

    public virtual void PostAdd(IModifierSource container, IBuffTarget target)
    {
    }

    public virtual void PostRemove(IModifierSource container, IBuffTarget target)
    {
    }

    public abstract object? GetModifierValue(IModifierSource? container);
    public abstract ModifierCalculator? GetCalculator();
    public abstract IPropertyKey PropertyName { get; }
    public abstract object? ConstValue { get; }

    /// <summary>The container's property that is the operand; number 0 when the operand is constant.</summary>
    public abstract IPropertyKey UsingContainerPropertyName { get; }
}
