using System.Reflection;

namespace Lumo.ContentCheck.Contract;

/// <summary>What the whole code does with properties, identifiers and classes.</summary>
internal sealed class CodeUse
{
    private readonly Dictionary<FieldInfo, HashSet<MethodBase>> writers = [];
    private readonly HashSet<MethodBase> called = [];

    public CodeUse(IEnumerable<Type> types)
    {
        foreach (var method in types.Where(static type => !type.ContainsGenericParameters)
            .SelectMany(CompiledMethod.AllOf).Where(static method => !method.ContainsGenericParameters))
            CompiledMethod.Follow(method, [], (target, given) => { Note(method, target, given); return null; }, Note);
    }

    /// <summary>The properties that something reads.</summary>
    public HashSet<FieldInfo> Read { get; } = [];

    /// <summary>What anything tells a figure, and a class that does.</summary>
    public Dictionary<string, Type> Told { get; } = [];

    /// <summary>The identifiers that something is done with, and where they stand.</summary>
    public HashSet<FieldInfo> Named { get; } = [];

    /// <summary>The classes of which something makes or seeks an object.</summary>
    public HashSet<Type> Wanted { get; } = [];

    /// <summary>Whether something sets or changes a property. A setter that nobody calls does not.</summary>
    public bool IsSet(FieldInfo property) =>
        writers.TryGetValue(property, out var methods)
        && methods.Any(method => !method.Name.StartsWith("Set", StringComparison.Ordinal) || method.IsVirtual || called.Contains(method));

    private void Note(MethodBase caller, MethodBase target, object?[] given)
    {
        called.Add(target);
        if (FigureTalk.Read(target.Name, given) is { } told)
            Told.TryAdd(told, caller.DeclaringType!);
        Wanted.UnionWith(target is ConstructorInfo ? [target.DeclaringType!] : target.IsGenericMethod ? target.GetGenericArguments() : []);
        foreach (var field in given.OfType<FieldInfo>().Where(static field => typeof(IPropertyKey).IsAssignableFrom(field.FieldType)))
        {
            if (target.Name is "GetProperty" or "TryGetProperty" or "GetPropertyObject" or "GetBehaviourField" or "IsProperty"
                or "op_Equality" or "op_Inequality")
                Read.Add(field);
            else if (!writers.TryAdd(field, [caller]))
                writers[field].Add(caller);
        }
    }

    private void Note(FieldInfo field)
    {
        if (field.FieldType == typeof(NamespaceID))
            Named.Add(field);
    }
}
