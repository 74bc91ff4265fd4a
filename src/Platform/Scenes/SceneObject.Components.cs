using System.Diagnostics.CodeAnalysis;

namespace Lumo.Platform.Scenes;

public sealed partial class SceneObject
{
    private readonly List<Component> components = [];

    public IReadOnlyList<Component> Components => components;

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Adds a component that was made, and perhaps set up, before.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.Object is not null)
            throw new InvalidOperationException($"{typeof(T).Name} already belongs to \"{component.Object.Path}\"");
        component.Object = this;
        components.Add(component);
        if (Tree is not null)
        {
            component.Create();
            component.UpdateRunning();
        }
        return component;
    }

    /// <summary>Takes a component away at once.</summary>
    public void Remove(Component component)
    {
        if (components.Remove(component))
            component.End();
    }

    /// <summary>Its first component of a kind, which may be an interface; null without one.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    public Component? Get(Type kind) => components.Find(kind.IsInstanceOfType);

    /// <summary>The nearest component of a kind on it or above it.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var thing = this; thing is not null; thing = thing.Parent)
        {
            if (thing.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    /// <summary>The first component of a kind on it or below it: parents before children, siblings in order.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
        {
            if (child.GetInChildren<T>(includeInactive) is { } found)
                return found;
        }
        return null;
    }

    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        GetAllInChildren(found, includeInactive);
        return found;
    }

    /// <summary>Adds all components of a kind on it and below it to a list, in the same order.</summary>
    public void GetAllInChildren<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive)
            return;
        foreach (var component in components)
        {
            if (component is T match)
                found.Add(match);
        }
        foreach (var child in children)
            child.GetAllInChildren(found, includeInactive);
    }

    private void CreateComponents()
    {
        for (var i = 0; i < components.Count; i++)
            components[i].Create();
        for (var i = 0; i < children.Count; i++)
            children[i].CreateComponents();
    }
}
