using Lumo.Platform.Templates;

namespace Lumo.Platform.Scenes;

public sealed partial class SceneObject
{
    /// <summary>Its copy, while one is being made.</summary>
    internal SceneObject? Twin { get; private set; }

    /// <summary>
    /// Makes an object like this one with all below it, as it was authored: what components only came to know while running is not
    /// copied. References between the copied objects lead to the copies. Without a parent the copy sleeps.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null)
    {
        var copy = CopyObjects();
        CopyMembers();
        ForgetTwins();
        if (parent is not null)
            copy.SetParent(parent, false);
        return copy;
    }

    /// <summary>The same with a name of its own.</summary>
    public SceneObject Copy(SceneObject? parent, string name)
    {
        var copy = Copy();
        copy.Name = name;
        if (parent is not null)
            copy.SetParent(parent, false);
        return copy;
    }

    private SceneObject CopyObjects()
    {
        Twin = new SceneObject(Name) { active = active, localPosition = localPosition, localAngles = localAngles, localScale = localScale };
        foreach (var component in components)
        {
            component.Twin = (Component)AuthoredType.Of(component.GetType()).Create();
            Twin.Add(component.Twin);
        }
        foreach (var child in children)
            child.CopyObjects().SetParent(Twin, false);
        return Twin;
    }

    private void CopyMembers()
    {
        foreach (var component in components)
        {
            foreach (var member in AuthoredType.Of(component.GetType()).Members)
                member.Copy(component, component.Twin!);
        }
        foreach (var child in children)
            child.CopyMembers();
    }

    private void ForgetTwins()
    {
        Twin = null;
        foreach (var component in components)
            component.Twin = null;
        foreach (var child in children)
            child.ForgetTwins();
    }
}
