namespace Lumo.Engine.Modifiers;

/// <summary>Tells by its operand whether a modifier counts.</summary>
public delegate bool ModifierCondition<T>(T? value);
