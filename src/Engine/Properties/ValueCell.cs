using System.Diagnostics.CodeAnalysis;

namespace Lumo.Engine.Properties;

/// <summary>A place for a value that would be boxed anew with every write.</summary>
internal abstract class ValueCell
{
    public abstract object Boxed { get; }

    [return: NotNullIfNotNull(nameof(stored))]
    public static object? Unwrap(object? stored) => stored is ValueCell cell ? cell.Boxed : stored;

    /// <summary>Reads what a store holds, be it a cell or a plain object.</summary>
    public static bool TryRead<T>(object? stored, out T? value)
    {
        if (typeof(T).IsValueType)
        {
            if (stored is ValueCell<T> cell)
            {
                value = cell.Value;
                return true;
            }
            // What a definition gave.
            if (stored is T plain)
            {
                value = plain;
                return true;
            }
        }
        return GenericHelper.TryToGeneric(Unwrap(stored), out value);
    }
}

internal sealed class ValueCell<T>(T value) : ValueCell
{
    /// <summary>Whether the type would be boxed, and is always a value: a nullable one may be nothing.</summary>
    public static readonly bool Fits = default(T) is not null;

    private T value = value;
    private object? boxed;

    public T Value
    {
        get => value;
        set
        {
            this.value = value;
            boxed = null;
        }
    }

    public override object Boxed => boxed ??= value!;
}
