namespace Lumo.Engine.Properties;

/// <summary>Compares keys by their number alone. Where every tick looks up, key the map by the number itself.</summary>
public sealed class PropertyKeyComparer : IEqualityComparer<IPropertyKey>
{
    public static readonly PropertyKeyComparer Instance = new();

    public bool Equals(IPropertyKey? x, IPropertyKey? y) => ReferenceEquals(x, y) || (x is not null && y is not null && x.Key == y.Key);
    public int GetHashCode(IPropertyKey key) => key.Key;
}
