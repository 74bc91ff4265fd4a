using System.Reflection;

namespace Lumo.Platform.Templates;

/// <summary>Finds the classes that documents name.</summary>
internal sealed class ClassNames(Type kind)
{
    private readonly Dictionary<string, Type?> classes = [];

    public void Add(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (!type.IsAbstract && !type.ContainsGenericParameters && type.IsAssignableTo(kind)
                && !classes.TryAdd(type.Name, type) && classes[type.Name] != type)
                classes[type.Name] = null;
        }
    }

    /// <summary>The class of a name; otherwise the problem says what is wrong with it.</summary>
    public Type? Find(string name, out string problem)
    {
        problem = classes.TryGetValue(name, out var type) ? $"there are several classes {name}" : $"there is no {kind.Name} {name}";
        return type;
    }
}
