using System.Collections;
using Lumo.Foundation.Timing;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Tests.Routines;

public class RoutineTests
{
    private readonly SceneTree tree = new();
    private readonly SceneObject host;
    private readonly List<string> log = [];

    public RoutineTests() => host = tree.AddRoot("host");

    [Fact]
    public void Waits_for_frames_seconds_others_and_tasks()
    {
        var task = new TaskCompletionSource();
        var other = host.Run(Rest(2));
        host.Run(Steps());
        Frames(5, 0.1f);
        Assert.Equal("begin@0, frame@1, seconds@3, inner@3, inner end@4, other@4", Taken());
        tree.TimeScale = 0;
        Frames(3, 0.1f);
        Assert.Empty(log);
        task.SetException(new InvalidOperationException());
        Frames(1, 0.1f);
        Assert.Equal("task@9, nothing@10", Taken(1));

        IEnumerator Steps()
        {
            Note("begin");
            yield return null;
            Note("frame");
            yield return new WaitSeconds(0.2f);
            Note("seconds");
            yield return Inner();
            yield return other;
            Note("other");
            yield return task.Task;
            Note("task");
            yield return new WaitSeconds(0);
            Note("nothing");
        }

        IEnumerator Inner()
        {
            Note("inner");
            yield return null;
            Note("inner end");
        }
    }

    [Theory]
    [InlineData("destroy")]
    [InlineData("sleep")]
    [InlineData("nap")]
    public void Ends_with_its_object(string end)
    {
        var routine = host.Run(Steps());
        Frames(1);
        switch (end)
        {
            case "destroy":
                host.Destroy();
                break;
            case "sleep":
                host.Active = false;
                break;
            default:
                host.Active = false;
                host.Active = true;
                break;
        }
        Frames(2);
        Assert.True(routine.IsOver);
        Assert.False(routine.Task.IsCompleted);
        Assert.Equal("step, step, cleaned", string.Join(", ", log));

        IEnumerator Steps()
        {
            try
            {
                while (true)
                {
                    log.Add("step");
                    yield return null;
                }
            }
            finally
            {
                log.Add("cleaned");
            }
        }
    }

    [Fact]
    public void A_fault_ends_one_routine_only_and_is_told_to_who_waits_for_it()
    {
        var routine = host.Run(Faulty());
        var good = host.Run(Rest(2));
        Frames(3);
        Assert.True(routine.IsOver && good.Task.IsCompletedSuccessfully);
        Assert.IsType<InvalidOperationException>(routine.Task.Exception?.InnerException);

        static IEnumerator Faulty()
        {
            yield return null;
            yield return "nonsense";
        }
    }

    [Fact]
    public async Task Tasks_resume_on_the_main_thread_and_outlive_their_object()
    {
        var thread = Environment.CurrentManagedThreadId;
        var elsewhere = new TaskCompletionSource();
        Task<(int, int)>? work = null;
        host.Add(new Starter(() => work = Work()));
        Frames(1);
        host.Destroy();
        var helper = new Thread(elsewhere.SetResult);
        helper.Start();
        helper.Join();
        Assert.False(work!.IsCompleted);
        Frames(1);
        Assert.Equal((thread, 2), await work);

        async Task<(int, int)> Work()
        {
            await elsewhere.Task;
            return (Environment.CurrentManagedThreadId, tree.FrameCount);
        }
    }

    private void Frames(int count, float seconds = 0.02f)
    {
        for (; count > 0; count--)
            tree.Update(seconds);
    }

    private static IEnumerator Rest(int frames)
    {
        for (; frames > 0; frames--)
            yield return null;
    }

    private void Note(string what) => log.Add($"{what}@{tree.FrameCount}");

    private string Taken(int framesMore = 0)
    {
        Frames(framesMore);
        var text = string.Join(", ", log);
        log.Clear();
        return text;
    }

    private sealed class Starter(Action start) : Component
    {
        protected override void OnStart() => start();
    }
}
