namespace Lumo.Foundation;

/// <summary>Works on a value in the middle of an expression: <c>level.Spawn(...).Let(e => e.Velocity = speed)</c>.</summary>
public static class ScopeFunctions
{
    public static T Let<T>(this T it, Action<T> action)
    {
        action(it);
        return it;
    }

    public static TResult Run<T, TResult>(this T it, Func<T, TResult> action) => action(it);
}
