namespace Lumo.Managers;

/// <summary>How far a piece of work is. With parts, it is as far as they are on average, however long each takes.</summary>
public sealed class TaskProgress
{
    private readonly List<TaskProgress> children = [];
    private float progress;
    private string taskName = string.Empty;

    public TaskProgress AddChild()
    {
        var child = new TaskProgress();
        children.Add(child);
        return child;
    }

    public TaskProgress[] AddChildren(int count)
    {
        var added = new TaskProgress[count];
        for (var i = 0; i < count; i++)
            added[i] = AddChild();
        return added;
    }

    /// <param name="progress">From 0 to 1.</param>
    public void SetProgress(float progress) => this.progress = progress;

    public void SetProgress(float progress, string taskName)
    {
        SetCurrentTaskName(taskName);
        SetProgress(progress);
    }

    public void SetCurrentTaskName(string name) => taskName = name;

    public float GetProgress() => children.Count == 0 ? progress : children.Sum(child => child.GetProgress()) / children.Count;

    /// <summary>What is being done, as a path from the whole to the part.</summary>
    public string GetCurrentTaskName()
    {
        if (children.Count == 0)
            return taskName;
        var part = children.Where(child => child.progress < 1).Select(child => child.GetCurrentTaskName()).FirstOrDefault(name => name.Length > 0);
        return taskName.Length == 0 ? part ?? string.Empty : $"{taskName}/{part}";
    }
}
