using ExpressionEvaluator;

namespace Lumo.Metas;

/// <summary>The entry that the almanac shows, as its variables see it.</summary>
public sealed class AlmanacVariableContext(
    MainManager main, string currentDefinitionType, NamespaceID? currentDefinitionID, AlmanacMetaEntry currentAlmanacEntry)
    : IAttributeContext
{
    public MainManager Main { get; } = main;
    public string currentDefinitionType { get; } = currentDefinitionType;
    public NamespaceID? currentDefinitionID { get; } = currentDefinitionID;
    public AlmanacMetaEntry currentAlmanacEntry { get; } = currentAlmanacEntry;

    /// <summary>The variables being worked out, none of which may ask for itself.</summary>
    public HashSet<NamespaceID> globalCallStack { get; } = [];
    public HashSet<string> localCallStack { get; } = [];

    /// <summary>There are no bare names: variables are asked for with a function.</summary>
    public object? EvaluateVariable(string name) => null;
    public object? EvaluateFunction(string name, object?[] args) => AlmanacVariableFunctions.EvaluateFunctions(this, name, args);
}
