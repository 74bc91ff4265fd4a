using System.Runtime.InteropServices;

namespace Lumo.Platform.Scenes;

/// <summary>A named thing in a scene: it has a place, components that make it something, and children that follow it.</summary>
public sealed partial class SceneObject : IEngineObject
{
    private readonly List<SceneObject> children = [];
    private SceneTree? tree;
    private bool active = true;
    private int sleeps;

    /// <summary>Makes an object under a parent, or one by itself that sleeps until it is put into a scene.</summary>
    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        if (parent is not null)
            SetParent(parent, false);
    }

    public string Name { get; set; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;

    /// <summary>The same without the enumerator that an interface costs, for what walks the tree on every frame.</summary>
    internal ReadOnlySpan<SceneObject> ChildSpan => CollectionsMarshal.AsSpan(children);
    internal ReadOnlySpan<Component> ComponentSpan => CollectionsMarshal.AsSpan(components);

    /// <summary>Where it stands in the tree, for messages: "level/lawn/cell".</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>The running tree that it lives in; null for templates and other things that sleep.</summary>
    public SceneTree? Tree => Parent is null || IsDestroyed ? tree : Parent.Tree;

    /// <summary>Its own switch.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            if (Parent?.IsActive ?? tree is not null)
                UpdateActive();
        }
    }

    /// <summary>Whether it and all above it are active, in a running tree.</summary>
    public bool IsActive { get; private set; }

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null)
                return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    /// <summary>Moves it under another parent, or out of the tree; it keeps its place in the scene or its place under the parent.</summary>
    public void SetParent(SceneObject? parent, bool keepPlace = true)
    {
        if (parent == Parent)
            return;
        if (Holds(parent))
            throw new InvalidOperationException($"\"{Path}\" cannot become a child of its own descendant \"{parent!.Path}\"");
        if (parent is { IsDestroyed: true })
            throw new InvalidOperationException($"\"{parent.Path}\" was destroyed and takes no child \"{Name}\"");
        var place = keepPlace ? WorldMatrix4 : default;
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        MarkMoved();
        if (keepPlace)
            WorldMatrix4 = place;
        foreach (var component in components)
            component.CallMovedToParent(keepPlace);
        Enter();
    }

    /// <summary>Whether a thing is this one, or lies somewhere below it.</summary>
    public bool Holds(SceneObject? thing)
    {
        for (var above = thing; above is not null; above = above.Parent)
        {
            if (above == this)
                return true;
        }
        return false;
    }

    /// <summary>
    /// The descendant at a path of names, inactive ones included. Names need not follow each other: "arm/hand" is the hand somewhere
    /// below the arm, wherever that is. Children come before what is below them.
    /// </summary>
    public SceneObject? Find(string path)
    {
        var found = this;
        foreach (var name in path.AsSpan().Split('/'))
            found = path.AsSpan()[name] is { Length: > 0 } part ? found?.FindName(part) : found;
        return found;
    }

    public override string ToString() => Path;

    private SceneObject? FindName(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
        {
            if (name.SequenceEqual(child.Name))
                return child;
        }
        foreach (var child in children)
        {
            if (child.FindName(name) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Changes each time it falls asleep, so that what must end then can tell.</summary>
    internal int Sleeps => sleeps;

    /// <summary>Makes it a root of a running tree, or takes it out.</summary>
    internal void SetTree(SceneTree? value)
    {
        tree = value;
        Enter();
    }

    private void Enter()
    {
        if (Tree is not null)
            CreateComponents();
        UpdateActive();
    }

    private void UpdateActive()
    {
        if (IsDestroyed)
            return;
        var now = active && (Parent?.IsActive ?? tree is not null);
        if (now == IsActive)
            return;
        IsActive = now;
        if (!now)
            sleeps++;
        // Callbacks may add or remove components and children.
        for (var i = 0; i < components.Count; i++)
            components[i].UpdateRunning();
        for (var i = 0; i < children.Count; i++)
            children[i].UpdateActive();
    }
}
