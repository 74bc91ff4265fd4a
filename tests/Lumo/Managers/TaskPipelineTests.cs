namespace Lumo.Tests.Managers;

public class TaskPipelineTests
{
    [Fact]
    public void Progress_is_the_mean_of_the_parts_and_names_those_under_way()
    {
        var whole = new TaskProgress();
        Assert.Equal((0, ""), (whole.GetProgress(), whole.GetCurrentTaskName()));

        whole.SetProgress(0.9f, "A");
        var parts = whole.AddChildren(2);
        parts[0].SetProgress(1, "x");
        parts[1].SetProgress(0.5f, "y");
        Assert.Equal((0.75f, "A/y"), (whole.GetProgress(), whole.GetCurrentTaskName()));

        parts[1].SetProgress(1);
        Assert.Equal("A/", whole.GetCurrentTaskName());
        whole.SetCurrentTaskName("");
        Assert.Equal("", whole.GetCurrentTaskName());
    }

    [Fact]
    public async Task Steps_follow_each_other_and_a_failure_stops_them()
    {
        var pipeline = new TaskPipeline();
        Assert.Equal((1, true), (pipeline.GetProgress(), pipeline.IsFinished()));
        var first = new TaskCompletionSource();
        pipeline.AddTask(new PipelineTask("first", progress =>
        {
            progress.SetProgress(0.5f, "half");
            pipeline.AddTask(new PipelineTask("second", _ => throw new InvalidOperationException("no")));
            pipeline.AddTask(new PipelineTask("third", null));
            return first.Task;
        }));

        var run = pipeline.Run();
        Assert.Equal(("first", "half", 0.5f / 3), (pipeline.GetCurrentTaskName(), pipeline.GetCurrentProgressName(), pipeline.GetProgress()));
        first.SetResult();

        await Assert.ThrowsAsync<InvalidOperationException>(() => run);
        Assert.Equal(("second", false), (pipeline.GetCurrentTaskName(), pipeline.IsFinished()));
    }
}
