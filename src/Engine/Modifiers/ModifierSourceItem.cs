/*
 * Pairs a modifier with its container, because a shared modifier can read a different operand from
 * each container.
 */
namespace Lumo.Engine.Modifiers;

/// <summary>A modifier in force, with the container on whose behalf it acts.</summary>
public readonly struct ModifierSourceItem(IModifierSource container, PropertyModifier modifier) : IEquatable<ModifierSourceItem>
{
    public readonly IModifierSource container = container;
    public readonly PropertyModifier modifier = modifier;

    public static bool operator ==(ModifierSourceItem a, ModifierSourceItem b) => a.Equals(b);
    public static bool operator !=(ModifierSourceItem a, ModifierSourceItem b) => !a.Equals(b);

    /// <summary>
    /// Compares both by reference, so that removing an item from a list takes out this very pairing
    /// and not a lookalike from another container.
    /// </summary>
    public bool Equals(ModifierSourceItem other) => ReferenceEquals(container, other.container) && ReferenceEquals(modifier, other.modifier);
    public override bool Equals(object? obj) => obj is ModifierSourceItem other && Equals(other);
    public override int GetHashCode() => HashCode.Combine(container, modifier);
}
