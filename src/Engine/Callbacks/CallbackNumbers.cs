namespace Lumo.Engine.Callbacks;

/// <summary>Counts the events, so that their triggers are found by number.</summary>
internal static class CallbackNumbers
{
    private static int last = -1;

    public static int Next() => Interlocked.Increment(ref last);
}
