namespace Lumo.Engine.Levels;

public partial class LevelEngine
{
    private readonly List<ILevelComponent> levelComponents = [];

    /// <summary>Plugs a service of the host in, for the rest of the level.</summary>
    public void AddComponent(ILevelComponent component)
    {
        component.PostAttach(this);
        levelComponents.Add(component);
    }

    public ILevelComponent[] GetComponents() => [.. levelComponents];

    /// <summary>The first component of the type, or null.</summary>
    public T? GetComponent<T>() where T : class
    {
        foreach (var component in levelComponents)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    private void UpdateComponents()
    {
        for (var i = 0; i < levelComponents.Count; i++)
            levelComponents[i].Update();
    }
}
