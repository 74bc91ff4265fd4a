using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Platform.Scenes;

public sealed partial class SceneObject
{
    private bool hasEnded;

    public bool IsDestroyed { get; private set; }

    /// <summary>
    /// Ends it and all below it. No search, frame or picture finds it again; its components hear of it at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        var running = Tree;
        Leave();
        if (running is null)
            End();
        else
            running.EndLater(this);
    }

    /// <summary>The same, and its components hear of it before this returns.</summary>
    public void DestroyNow()
    {
        if (!IsDestroyed)
            Leave();
        End();
    }

    /// <summary>Starts steps that end with this object, or when it falls asleep; they run to their first wait at once.</summary>
    public Routine Run(IEnumerator steps)
    {
        var routine = new Routine(this, steps);
        if (Tree is { } running && IsActive)
            running.Run(routine);
        else
        {
            Log.LogWarning($"\"{Path}\" sleeps and runs no routine");
            routine.Stop();
        }
        return routine;
    }

    internal void End()
    {
        if (hasEnded)
            return;
        hasEnded = true;
        for (var i = 0; i < children.Count; i++)
            children[i].End();
        for (var i = 0; i < components.Count; i++)
            components[i].End();
        Parent = null;
        tree = null;
    }

    private void Leave()
    {
        if (Parent is null)
            tree?.Forget(this);
        else
            Parent.children.Remove(this);
        MarkDestroyed(Tree);
    }

    private void MarkDestroyed(SceneTree? running)
    {
        // Its parent may have ended before its components hear of it.
        tree = running;
        IsDestroyed = true;
        if (IsActive)
            sleeps++;
        IsActive = false;
        foreach (var component in components)
            running?.Remove(component);
        foreach (var child in children)
            child.MarkDestroyed(running);
    }
}
