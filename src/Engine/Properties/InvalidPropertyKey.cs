/*
 * Stands for a property that could not be found: its number 0 fails PropertyKeyHelper.IsValid, and
 * a request to recompute it goes on to PropertyKey<object>.None, which has the same number and a
 * null default.
 */
namespace Lumo.Engine.Properties;

/// <summary>What a look-up gives when there is no such property.</summary>
public readonly struct InvalidPropertyKey : IPropertyKey
{
    public int Key => 0;
    public Type Type => typeof(object);
    public object? DefaultValue => null;

    void IPropertyKey.Recompute(ModifiableProperties properties, bool triggersEvaluation) =>
        ((IPropertyKey)PropertyKey<object>.None).Recompute(properties, triggersEvaluation);

    void IPropertyKey.Recompute(ModifiableProperties properties, object? beforeValue, bool triggersEvaluation) =>
        ((IPropertyKey)PropertyKey<object>.None).Recompute(properties, beforeValue, triggersEvaluation);
}
