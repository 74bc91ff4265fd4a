namespace Lumo.Debugs;

// Knows what one could write next.
public sealed partial class DebugManager
{
    private readonly Dictionary<string, HashSet<string>> idSetDictionary = [];

    /// <summary>To be called when all content is there.</summary>
    public void LoadCommandParameterSuggestions()
    {
        commandIDSet.Clear();
        commandIDSet.UnionWith(Main.Game.GetAllCommandDefinitions().Select(command => command.GetID()));
        foreach (var ids in idSetDictionary.Values)
            ids.Clear();
        foreach (var definition in Main.Game.GetDefinitions())
            RegisterIDSets(definition.GetDefinitionType(), definition.GetID());
        foreach (var id in Main.ResourceManager.GetAllChapterTransitions())
            RegisterIDSets("chapter_transition", id);
        foreach (var id in Main.Game.GetAllUnlockConditions())
            RegisterIDSets("unlock", id);
    }

    /// <param name="parts">What is written before the caret.</param>
    public void FillSuggestions(string[] parts, List<string> suggestions)
    {
        if (GetCommandIDByName(parts[0].ToLowerInvariant()) is not { } id)
            return;
        if (parts.Length == 1)
            FillNameSuggestions(GetCommandNameByID(id), suggestions);
        else if (Main.Game.GetCommandDefinition(id)?.GetVariants() is { } variants)
            FillParameterSuggestions(variants, parts, suggestions);
    }

    private void RegisterIDSets(string type, NamespaceID id)
    {
        if (!idSetDictionary.TryGetValue(type, out var ids))
            idSetDictionary[type] = ids = [];
        ids.Add(id.ToString());
    }

    private void FillNameSuggestions(string typed, List<string> suggestions) => suggestions.AddRange(commandIDSet
        .Where(id => Main.Game.GetCommandDefinition(id) is { } command && (!command.MustInLevel() || Main.LevelManager.GetLevel() is not null))
        .Select(GetCommandNameByID)
        .Where(name => name.StartsWith(typed, StringComparison.OrdinalIgnoreCase)));

    private void FillParameterSuggestions(ICommandVariantMeta[] variants, string[] parts, List<string> suggestions)
    {
        if (parts.Length == 2)
            suggestions.AddRange(variants.Where(variant => variant.HasSubname()).Select(variant => variant.Subname!)
                .Where(name => name.StartsWith(parts[1], StringComparison.Ordinal)));
        if (GetBestFitCommandVariant(variants, parts, true) is not { } best)
            return;
        if (best.Parameters.ElementAtOrDefault(best.GetParameterIndexOfCommandPart(parts.Length - 1)) is { } parameter)
            suggestions.AddRange(GetSuggestionsOfParameter(parameter).Where(candidate => IsMeant(candidate, parts[^1])));
    }

    private IEnumerable<string> GetSuggestionsOfParameter(ICommandParameterMeta parameter) => parameter.Type switch
    {
        "command" => commandIDSet.Select(GetCommandNameByID),
        "id" => idSetDictionary.GetValueOrDefault(parameter.IDType ?? string.Empty) ?? [],
        _ => [],
    };

    // Few people begin with the namespace.
    private static bool IsMeant(string candidate, string typed) => candidate.StartsWith(typed, StringComparison.Ordinal)
        || (candidate.IndexOf(':') is var colon and >= 0 && candidate.AsSpan(colon + 1).StartsWith(typed, StringComparison.Ordinal));
}
