namespace Lumo.Logic.Maps;

/// <summary>An element on the map that is being shown.</summary>
public interface IMapElement
{
    T? GetProperty<T>(PropertyKey<T> key);
    object? GetPropertyObject(IPropertyKey key);
    void SetProperty<T>(PropertyKey<T> key, T? value);
    void SetPropertyObject(IPropertyKey key, object? value);
    IMapInterface Map { get; }
}
