namespace Lumo.Platform.Scenes;

public sealed partial class SceneObject
{
    /// <summary>Ends it and all below it. It is out of the tree at once: no search, frame or picture finds it again.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        UpdateDestroyed();
        EndComponents();
        if (Parent is not null)
        {
            Parent.children.Remove(this);
            Parent = null;
        }
        else
            tree?.Forget(this);
        tree = null;
    }

    private void UpdateDestroyed()
    {
        IsDestroyed = true;
        foreach (var child in children)
            child.UpdateDestroyed();
    }

    private void EndComponents()
    {
        foreach (var child in children.ToArray())
            child.EndComponents();
        foreach (var component in components.ToArray())
            component.Destroy();
        IsActive = false;
    }
}
