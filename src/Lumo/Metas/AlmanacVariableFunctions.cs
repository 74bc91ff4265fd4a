/*
 * Resolves the functions that almanac expressions call. EvaluateFunctions picks one by name;
 * global and local find another variable and evaluate it with the same context, which can lead
 * back here, while property reads from a game definition. The call stacks in the context are
 * shared through that recursion to stop cycles. Wrong usage and failed lookups throw.
 */
namespace Lumo.Metas;

/// <summary>
/// What almanac expressions can ask for: <c>global("name")</c> and <c>local("name")</c> for other variables, and
/// <c>property("lumo:entity/damage")</c> for a property of the entry's subject, or of the definition named after it.
/// </summary>
public static class AlmanacVariableFunctions
{
    /// <summary>
    /// An unknown function name gives null without looking at the context; the three known ones
    /// throw if it is null.
    /// </summary>
    public static object? EvaluateFunctions(AlmanacVariableContext? context, string name, object?[] args) => name switch
    {
        "global" => GetGlobal(Require(context), args),
        "local" => GetLocal(Require(context), args),
        "property" => GetProperty(Require(context), args),
        _ => null,
    };

    private static AlmanacVariableContext Require(AlmanacVariableContext? context) =>
        context ?? throw new InvalidOperationException("No AlmanacVariableContext provided.");

    private static object? GetGlobal(AlmanacVariableContext context, object?[] args)
    {
        if (args is not [string text])
            throw new ArgumentException("Invalid global() usage");
        var id = NamespaceID.Parse(text, context.Main.BuiltinNamespace);
        var variable = context.Main.ResourceManager.GetAlmanacGlobalVariable(id)
            ?? throw new KeyNotFoundException($"Cannot find global almanac variable {text}");
        return Evaluate(context, variable, context.globalCallStack, id, text);
    }

    private static object? GetLocal(AlmanacVariableContext context, object?[] args)
    {
        if (args is not [string name])
            throw new ArgumentException("Invalid local() usage");
        var variable = context.currentAlmanacEntry.GetLocalVariable(name)
            ?? throw new KeyNotFoundException($"Cannot find local almanac variable {name} in entry {context.currentAlmanacEntry.name}");
        return Evaluate(context, variable, context.localCallStack, name, name);
    }

    /// <summary>
    /// Global and local variables use separate stacks, so a global and a local of the same name do
    /// not clash.
    /// </summary>
    private static object? Evaluate<T>(AlmanacVariableContext context, AlmanacVariable variable, HashSet<T> callStack, T key, string text)
    {
        // If a asks for b and b asks for a, the second a is already in the set and this throws. It
        // stands outside the try so that a refused call does not remove the key its outer call
        // still holds.
        if (!callStack.Add(key))
            throw new InvalidOperationException($"Cyclic dependency detected: {text}");
        try
        {
            return variable.GetVariableValue(context);
        }
        finally
        {
            // Removed even on failure, so one expression may use the same variable twice in a row.
            callStack.Remove(key);
        }
    }

    private static object? GetProperty(AlmanacVariableContext context, object?[] args)
    {
        if (args.Length == 0)
            throw new ArgumentException("Invalid property() usage");
        var entry = context.currentAlmanacEntry.name;
        var property = args[0]?.ToString() ?? string.Empty;
        // An empty name becomes the invalid key without reaching the mapper, and fails the check
        // below.
        var key = property.Length == 0 ? PropertyKeyHelper.Invalid : PropertyMapper.ConvertFromName(property);
        if (!PropertyKeyHelper.IsValid(key))
            throw new KeyNotFoundException($"Cannot find property of key {property} in variable of almanac entry {entry}.");

        // A second argument replaces the entry's own id, and a third its type. An id given as text
        // is parsed with the built-in namespace as default.
        var id = args.Length > 1
            ? args[1] as NamespaceID ?? NamespaceID.Parse(args[1]?.ToString(), context.Main.BuiltinNamespace)
            : context.currentDefinitionID;
        var type = args.Length > 2 ? args[2]?.ToString() ?? string.Empty : context.currentDefinitionType;
        var definition = context.Main.Game.GetDefinition<Definition>(type, id)
            ?? throw new KeyNotFoundException($"Cannot find definition {id} of type {type} in variable of almanac entry {entry}.");
        // A definition that lacks the property yields the key's default value, not an error.
        return definition.TryGetPropertyObject(key, out var value) ? value : key.DefaultValue;
    }
}
