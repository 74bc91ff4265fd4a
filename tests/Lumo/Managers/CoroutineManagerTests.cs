using Lumo.Platform.Scenes;

namespace Lumo.Tests.Managers;

public class CoroutineManagerTests
{
    private readonly SceneTree tree = new();
    private readonly CoroutineManager coroutines;

    public CoroutineManagerTests() => coroutines = tree.AddRoot("Main").Add<CoroutineManager>();

    [Fact]
    public void A_delay_ends_in_a_later_frame_of_scaled_time()
    {
        var (zero, second) = (coroutines.DelaySeconds(0), coroutines.DelaySeconds(1));
        Assert.False(zero.IsCompleted);
        tree.TimeScale = 0.5f;
        tree.Update(1.5f);
        Assert.Equal((true, false), (zero.IsCompleted, second.IsCompleted));
        tree.Update(0.5f);
        Assert.True(second.IsCompleted);
    }

    [Fact]
    public void A_routine_ends_with_a_task_whose_failure_is_logged_at_once()
    {
        using var log = new LogEntries();
        var task = new TaskCompletionSource();
        var routine = coroutines.ToCoroutine(task.Task);
        var waiter = coroutines.ToTask(routine);
        tree.Update(0.1f);
        Assert.False(routine.IsOver);

        task.SetException(new InvalidOperationException("lost"));
        Assert.Equal("lost", Assert.Single(log.All));
        tree.Update(0.1f);
        tree.Update(0.1f);
        Assert.True(routine.IsOver && waiter.IsCompletedSuccessfully);
    }
}
