using System.Reflection;

namespace Lumo.Host.Services;

/// <summary>Does nothing but note the call, and answers with nothing: false, 0, no text, an empty list, a finished task.</summary>
public class SilentService : DispatchProxy
{
    private TestGame game = null!;

    public static T Of<T>(TestGame game) where T : class
    {
        var proxy = Create<T, SilentService>();
        ((SilentService)(object)proxy).game = game;
        return proxy;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? args)
    {
        game.Calls.Add(new(method!.Name, [.. args ?? []]));
        SetOutParameters(method, args);
        var type = method.ReturnType;
        if (type == typeof(Task))
            return Task.CompletedTask;
        if (type.IsArray)
            return Array.CreateInstance(type.GetElementType()!, 0);
        return type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type) : null;
    }

    private static void SetOutParameters(MethodInfo method, object?[]? args)
    {
        foreach (var parameter in method.GetParameters().Where(static parameter => parameter.IsOut))
        {
            if (parameter.ParameterType.GetElementType() is { IsValueType: true } type)
                args![parameter.Position] = Activator.CreateInstance(type);
        }
    }
}
