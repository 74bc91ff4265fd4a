namespace Lumo.Engine.Callbacks;

/// <summary>Boxed integers for filtered runs, so that an event of every tick allocates none.</summary>
public static class CallbackFilter
{
    private static readonly object[] small = [.. Enumerable.Range(0, 256).Select(value => (object)value)];

    public static object Of(int value) => (uint)value < (uint)small.Length ? small[value] : value;
}
