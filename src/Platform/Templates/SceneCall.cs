using System.Reflection;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Templates;

/// <summary>
/// A call that documents describe: "SoundPlayer.Play(lumo:hit)" calls the component on the object that speaks, and
/// "arm/hand Fist.Close" one on an object below it.
/// </summary>
public sealed class SceneCall
{
    private readonly string text;
    private readonly string path;
    private readonly Type component;
    private readonly Target target;

    private SceneCall(string text, string path, Type component, Target target)
    {
        this.text = text;
        this.path = path;
        this.component = component;
        this.target = target;
    }

    /// <summary>Makes the call; whom it cannot find, it tells the log.</summary>
    public void Invoke(SceneObject from)
    {
        var called = path.Length == 0 ? from : from.Find(path);
        if (called?.Get(component) is { } found)
            target.Invoke(found);
        else
            Log.LogWarning($"\"{from.Path}\" finds nobody for {text}");
    }

    public override string ToString() => text;

    internal static SceneCall? Read(string text, ClassNames classes, ContentReaders readers, out string problem)
    {
        var rest = text.Trim();
        var argument = "";
        if (rest.EndsWith(')') && rest.IndexOf('(') is var bracket and > 0)
        {
            argument = rest[(bracket + 1)..^1];
            rest = rest[..bracket];
        }
        var space = rest.LastIndexOf(' ');
        var names = rest[(space + 1)..].Split('.');
        problem = $"\"{text}\" is no call: write Component.Method or Component.Method(value)";
        if (names.Length != 2 || classes.Find(names[0], out problem) is not { } type)
            return null;
        var target = FindTarget(type, names[1], argument, readers, out problem);
        return target is null ? null : new(text, rest[..Math.Max(0, space)].Trim(), type, target);
    }

    private static Target? FindTarget(Type type, string name, string argument, ContentReaders readers, out string problem)
    {
        var wanted = argument.Length == 0 ? 0 : 1;
        problem = $"{type.Name} has no method {name} that takes {(wanted == 0 ? "nothing" : $"\"{argument}\"")}";
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public))
        {
            var parameters = method.GetParameters();
            if (method.Name != name || method.ReturnType != typeof(void) || parameters.Length != wanted)
                continue;
            if (wanted == 0)
                return (Target)Activator.CreateInstance(typeof(Plain<>).MakeGenericType(type), method)!;
            var kind = parameters[0].ParameterType;
            if (readers.CanRead(kind) && readers.Read(kind, argument, out var misread) is { } value && misread is null)
                return (Target)Activator.CreateInstance(typeof(With<,>).MakeGenericType(type, kind), method, value)!;
        }
        return null;
    }

    private abstract class Target
    {
        public abstract void Invoke(Component called);
    }

    private sealed class Plain<TComponent>(MethodInfo method) : Target where TComponent : Component
    {
        private readonly Action<TComponent> call = method.CreateDelegate<Action<TComponent>>();

        public override void Invoke(Component called) => call((TComponent)called);
    }

    private sealed class With<TComponent, T>(MethodInfo method, T argument) : Target where TComponent : Component
    {
        private readonly Action<TComponent, T> call = method.CreateDelegate<Action<TComponent, T>>();

        public override void Invoke(Component called) => call((TComponent)called, argument);
    }
}
