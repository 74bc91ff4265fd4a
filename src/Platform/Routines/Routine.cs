using System.Collections;
using System.Runtime.CompilerServices;
using Lumo.Foundation.Timing;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Routines;

/// <summary>
/// Steps that run over many frames. Each step hands back what it waits for: null for the next frame, <see cref="WaitSeconds"/>
/// of scaled time, another routine or its steps, or a task. It ends early when its object is destroyed or falls asleep.
/// </summary>
public sealed class Routine
{
    // Sums of frame times miss their mark by a little.
    private const double TOLERANCE = 1e-5;

    private readonly SceneObject owner;
    private readonly int ownerSleeps;
    private readonly Stack<IEnumerator> steps = [];
    private readonly TaskCompletionSource finished = new();
    private bool isWaiting;
    private object? wait;
    private int sinceFrame;
    private double until;

    internal Routine(SceneObject owner, IEnumerator first)
    {
        this.owner = owner;
        ownerSleeps = owner.Sleeps;
        steps.Push(first);
    }

    /// <summary>Whether it came to its end, or was stopped.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Completes when it comes to its end, and fails with it; never when it is stopped first.</summary>
    public Task Task => finished.Task;

    public TaskAwaiter GetAwaiter() => Task.GetAwaiter();

    /// <summary>Ends it where it stands.</summary>
    public void Stop()
    {
        if (IsOver)
            return;
        IsOver = true;
        while (steps.TryPop(out var step))
            (step as IDisposable)?.Dispose();
    }

    /// <summary>Goes on as far as it can.</summary>
    internal void Step(SceneTree tree)
    {
        if (!owner.IsActive || owner.Sleeps != ownerSleeps)
            Stop();
        try
        {
            while (!IsOver && MayGoOn(tree))
                StepOnce(tree);
        }
        catch (Exception e)
        {
            Log.LogError($"A routine of \"{owner.Path}\" failed: {e.Message}");
            Log.LogException(e);
            Stop();
            finished.SetException(e);
            // It has been told.
            _ = Task.Exception;
        }
    }

    private void StepOnce(SceneTree tree)
    {
        isWaiting = false;
        var step = steps.Peek();
        var more = step.MoveNext();
        if (IsOver)
            return;
        if (more)
        {
            Await(step.Current, tree);
            return;
        }
        (steps.Pop() as IDisposable)?.Dispose();
        if (steps.Count > 0)
            return;
        IsOver = true;
        finished.SetResult();
    }

    private void Await(object? next, SceneTree tree)
    {
        if (next is IEnumerator inner)
        {
            steps.Push(inner);
            return;
        }
        if (next is not (null or WaitSeconds or Routine or System.Threading.Tasks.Task))
            throw new InvalidOperationException($"a routine cannot wait for {next.GetType().Name}");
        (isWaiting, wait, sinceFrame) = (true, next, tree.FrameCount);
        if (next is WaitSeconds rest)
            until = tree.Time + rest.Seconds - TOLERANCE;
    }

    private bool MayGoOn(SceneTree tree) => !isWaiting || wait switch
    {
        Routine other => other.IsOver,
        Task task => task.IsCompleted,
        WaitSeconds => tree.FrameCount > sinceFrame && tree.Time >= until,
        _ => tree.FrameCount > sinceFrame,
    };
}
