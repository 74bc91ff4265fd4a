namespace Lumo.Managers;

public delegate Task TaskAction(TaskProgress progress);

/// <summary>A step of a <see cref="TaskPipeline"/>.</summary>
public sealed class PipelineTask(string name, TaskAction? action, TaskProgress progress)
{
    public PipelineTask(string name, TaskAction? action) : this(name, action, new TaskProgress())
    {
    }

    public string GetName() => name;
    public float GetProgress() => progress.GetProgress();
    public string GetProgressName() => progress.GetCurrentTaskName();
    public Task Run() => action?.Invoke(progress) ?? Task.CompletedTask;
}
