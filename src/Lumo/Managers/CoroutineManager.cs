using System.Collections;
using Lumo.Platform.Routines;
using Lumo.Platform.Scenes;

namespace Lumo.Managers;

/// <summary>Lets routines wait for tasks and tasks for routines. Whatever it runs ends with its object.</summary>
public sealed class CoroutineManager : Component
{
    /// <summary>Completes when the routine has come to its end, and fails with it; never, if it is stopped first.</summary>
    public Task ToTask(Routine routine) => routine.Task;
    public Task ToTask(IEnumerator routine) => Run(routine).Task;

    /// <summary>Ends when the task has ended, well or not. A failure is logged at once; the task itself tells the waiter of it.</summary>
    public Routine ToCoroutine(Task task)
    {
        task.ContinueWith(
            static failed => Log.LogException(failed.Exception!.GetBaseException()),
            CancellationToken.None,
            TaskContinuationOptions.OnlyOnFaulted | TaskContinuationOptions.ExecuteSynchronously,
            TaskScheduler.Default);
        return Run(Wait(task));
    }

    public Task DelaySeconds(float seconds) => ToTask(Wait(new WaitSeconds(seconds)));

    private static IEnumerator Wait(object instruction)
    {
        yield return instruction;
    }
}
