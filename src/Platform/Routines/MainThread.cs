using System.Collections.Concurrent;

namespace Lumo.Platform.Routines;

/// <summary>Lets tasks that began on the main thread go on there, at the start of a frame.</summary>
public sealed class MainThread : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> calls = [];
    private readonly ManualResetEventSlim called = new();
    private readonly int thread = Environment.CurrentManagedThreadId;

    /// <summary>Calls something on the main thread, from any thread.</summary>
    public void Post(Action action) => Post(static call => ((Action)call!)(), action);

    public override void Post(SendOrPostCallback d, object? state)
    {
        calls.Enqueue((d, state));
        called.Set();
    }

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (Environment.CurrentManagedThreadId == thread)
        {
            d(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Exception? failure = null;
        Post(_ =>
        {
            try
            {
                d(state);
            }
            catch (Exception e)
            {
                failure = e;
            }
            done.Set();
        }, null);
        done.Wait();
        if (failure is not null)
            throw new InvalidOperationException("A call on the main thread failed.", failure);
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Makes what is awaited until the end of the scope resume here.</summary>
    public Scope Enter()
    {
        var before = Current;
        if (before != this)
            SetSynchronizationContext(this);
        return new(before);
    }

    /// <summary>Waits for a call, so long at most.</summary>
    public bool WaitForCall(TimeSpan time) => called.Wait(time);

    /// <summary>Makes the calls that wait. What they ask for in turn waits for the next time.</summary>
    public void Run()
    {
        called.Reset();
        for (var left = calls.Count; left > 0 && calls.TryDequeue(out var next); left--)
        {
            try
            {
                next.Call(next.State);
            }
            catch (Exception e)
            {
                Log.LogError($"A task on the main thread failed: {e.Message}");
                Log.LogException(e);
            }
        }
    }

    public readonly ref struct Scope(SynchronizationContext? before)
    {
        public void Dispose()
        {
            if (Current != before)
                SetSynchronizationContext(before);
        }
    }
}
