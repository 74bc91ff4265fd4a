namespace Lumo;

/// <summary>Measures what an action allocates once it has been compiled for good.</summary>
public static class Allocations
{
    public static long Of<T>(Func<T> action) => Of(() => { action(); });

    public static long Of(Action action)
    {
        var least = long.MaxValue;
        // The optimised code arrives in the background, and until then some boxing is real.
        for (var attempt = 0; attempt < 200 && least > 0; attempt++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 100; i++)
                action();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            if (least > 0)
                Thread.Sleep(5);
        }
        return least / 100;
    }
}
