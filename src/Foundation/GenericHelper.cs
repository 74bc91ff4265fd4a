namespace Lumo.Foundation;

/// <summary>Reads a boxed value as a requested type. Nothing reads as the type's default, and numbers only widen.</summary>
public static class GenericHelper
{
    public static T? ToGeneric<T>(object? value)
    {
        TryToGeneric<T>(value, out var result);
        return result;
    }

    public static bool TryToGeneric<T>(object? value, out T? result)
    {
        if (value is T same)
        {
            result = same;
            return true;
        }
        if (value is null)
        {
            result = default;
            return true;
        }
        return TryConvertBaseType(value, out result);
    }

    /// <summary>Only the widening of numbers: byte, short, int, long, float, double, each to any that follows it.</summary>
    public static bool TryConvertBaseType<T>(object? value, out T? result)
    {
        // The compiler drops the branches of other types, and with them the boxing.
        result = default;
        if (typeof(T) == typeof(float))
            return Take(value switch { int i => i, byte b => b, short s => s, long l => (float?)l, _ => null }, out result);
        if (typeof(T) == typeof(int))
            return Take(value switch { byte b => b, short s => (int?)s, _ => null }, out result);
        if (typeof(T) == typeof(long))
            return Take(value switch { int i => i, byte b => b, short s => (long?)s, _ => null }, out result);
        if (typeof(T) == typeof(double))
            return Take(value switch { float f => f, int i => i, byte b => b, short s => s, long l => (double?)l, _ => null }, out result);
        if (typeof(T) == typeof(short))
            return Take(value is byte b ? b : (short?)null, out result);
        return false;
    }

    private static bool Take<TNumber, T>(TNumber? number, out T? result) where TNumber : struct
    {
        result = number is { } given ? (T)(object)given : default;
        return number.HasValue;
    }
}
