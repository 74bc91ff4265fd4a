using System.Reflection;

namespace Lumo.Managers;

/// <summary>Stands for a service that the game runs without. Whoever calls it learns which one he needs.</summary>
public class MissingService : DispatchProxy
{
    private string name = string.Empty;

    public static T Of<T>() where T : class
    {
        var service = Create<T, MissingService>();
        ((MissingService)(object)service).name = typeof(T).Name;
        return service;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? args) =>
        throw new NotSupportedException($"{name}.{method?.Name}: the game runs without this service.");
}
