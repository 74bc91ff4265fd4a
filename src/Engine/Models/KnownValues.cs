namespace Lumo.Engine.Models;

/// <summary>Keeps the objects that values were last wrapped in, for those that models are told again and again.</summary>
internal static class KnownValues<T> where T : struct, IEquatable<T>
{
    private const int PLACES = 256;

    [ThreadStatic] private static object?[]? known;

    public static object Get(T value)
    {
        ref var place = ref (known ??= new object?[PLACES])[value.GetHashCode() & (PLACES - 1)];
        return place is T old && old.Equals(value) ? place : place = value;
    }
}
