namespace Lumo.Managers;

/// <summary>Long work in steps, one after the other. Whoever waits for it can ask how far it is.</summary>
public sealed class TaskPipeline
{
    private readonly List<PipelineTask> tasks = [];
    private int currentTaskIndex;

    public void AddTask(PipelineTask task) => tasks.Add(task);
    public void RemoveTask(PipelineTask task) => tasks.Remove(task);
    public void SetCurrentTask(int index) => currentTaskIndex = index;

    /// <summary>Stops at the first step that fails, and fails with it.</summary>
    public async Task Run()
    {
        // Steps may add others.
        for (currentTaskIndex = 0; currentTaskIndex < tasks.Count; currentTaskIndex++)
            await tasks[currentTaskIndex].Run();
    }

    public bool IsFinished() => currentTaskIndex >= tasks.Count;
    public PipelineTask? GetCurrentTask() => currentTaskIndex >= 0 && currentTaskIndex < tasks.Count ? tasks[currentTaskIndex] : null;
    public string GetCurrentTaskName() => GetCurrentTask()?.GetName() ?? string.Empty;
    public string GetCurrentProgressName() => GetCurrentTask()?.GetProgressName() ?? string.Empty;
    public float GetProgress() => tasks.Count == 0 ? 1 : tasks.Sum(task => task.GetProgress()) / tasks.Count;
}
