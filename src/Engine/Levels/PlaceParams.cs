namespace Lumo.Engine.Levels;

/// <summary>What a place method is told about the placing.</summary>
public class PlaceParams
{
    private readonly PropertyDictionary properties = new();

    public T? GetProperty<T>(PropertyKey<T> key) => properties.GetProperty(key);
    public void SetProperty<T>(PropertyKey<T> key, T? value) => properties.SetProperty(key, value);
}
