namespace Lumo.Engine.Properties;

/// <summary>What a look-up gives when there is no such property.</summary>
public readonly struct InvalidPropertyKey : IPropertyKey
{
    public int Key => 0;
    public Type Type => typeof(object);
    public object? DefaultValue => null;
}
