/*
 * Turns IDs into text for the player and puts questions to the loaded content. The callback
 * methods hand the triggers a result or a list to fill, and read it once the run is over. Most
 * text methods look up a definition, let Name choose between its text and a fallback, and end in
 * Translate. Blueprints take a longer path: BlueprintText decides by the type of the seed whether
 * the text comes from the blueprint itself, its entity or its option.
 */
namespace Lumo.Logic.Modding;

/// <summary>The names that players see, and what the game asks its content outside a battle.</summary>
public static class LogicGameExt
{
    public static bool IsSpecialUserName(this IGlobalGame game, string name)
    {
        // Starts at false, so a name is ordinary unless a trigger sets another result.
        var result = new CallbackResult(false);
        game.RunCallbackWithResult(LogicCallbacks.IS_SPECIAL_USER_NAME, new StringCallbackParams(name), result);
        return result.GetValue<bool>();
    }

    public static NamespaceID[] GetInnateBlueprints(this IGlobalGame game)
    {
        // The list travels inside the parameters for triggers to add to. The caller gets a copy as
        // an array, in the order of adding and with duplicates kept.
        var list = new List<NamespaceID>();
        game.RunCallback(LogicCallbacks.GET_INNATE_BLUEPRINTS, new(list));
        return [.. list];
    }

    public static NamespaceID[] GetInnateArtifacts(this IGlobalGame game)
    {
        var list = new List<NamespaceID>();
        game.RunCallback(LogicCallbacks.GET_INNATE_ARTIFACTS, new(list));
        return [.. list];
    }

    public static string GetEntityName(this IGlobalGame game, NamespaceID? entityID) =>
        Name(entityID, game.GetEntityDefinition(entityID), d => d.GetEntityName(), LogicStrings.UNKNOWN_ENTITY_NAME, LogicStrings.CONTEXT_ENTITY_NAME);

    public static string GetEntityTooltip(this IGlobalGame game, NamespaceID? entityID) =>
        Name(entityID, game.GetEntityDefinition(entityID), d => d.GetEntityTooltip(), LogicStrings.UNKNOWN_ENTITY_TOOLTIP, LogicStrings.CONTEXT_ENTITY_TOOLTIP);

    /// <summary>
    /// Does not go through Name: an unknown entity, or one without a message, gives the translated
    /// unknown message and not the ID.
    /// </summary>
    public static string GetEntityDeathMessage(this IGlobalGame game, NamespaceID? entityID) =>
        Translate(game.GetEntityDefinition(entityID)?.GetDeathMessage() ?? LogicStrings.DEATH_MESSAGE_UNKNOWN, LogicStrings.CONTEXT_DEATH_MESSAGE);

    public static string GetArtifactName(this IGlobalGame game, NamespaceID? artifactID) =>
        Name(artifactID, game.GetArtifactDefinition(artifactID), d => d.GetArtifactName(),
            LogicStrings.UNKNOWN_ARTIFACT_NAME, LogicStrings.CONTEXT_ARTIFACT_NAME);

    public static string GetArtifactTooltip(this IGlobalGame game, NamespaceID? artifactID) =>
        Name(artifactID, game.GetArtifactDefinition(artifactID), d => d.GetArtifactTooltip(),
            LogicStrings.UNKNOWN_ARTIFACT_TOOLTIP, LogicStrings.CONTEXT_ARTIFACT_TOOLTIP);

    /// <summary>Not translated.</summary>
    public static string? GetGridErrorMessage(this IGlobalGame game, NamespaceID? id) => game.GetGridErrorDefinition(id)?.Message;

    /// <summary>Not translated.</summary>
    public static string? GetBlueprintErrorMessage(this IGlobalGame game, NamespaceID? id) => game.GetSeedErrorDefinition(id)?.Message;

    public static string GetEntityCounterName(this IGlobalGame game, NamespaceID? counterID) =>
        Name(counterID, game.GetEntityCounterDefinition(counterID), d => d.CounterName,
            LogicStrings.UNKNOWN_ENTITY_COUNTER_NAME, LogicStrings.CONTEXT_ENTITY_COUNTER_NAME);

    public static string GetDifficultyName(this IGlobalGame game, NamespaceID? difficulty) =>
        Name(difficulty, game.GetDifficultyDefinition(difficulty), d => d.GetName(), LogicStrings.DIFFICULTY_UNKNOWN, LogicStrings.CONTEXT_DIFFICULTY);

    public static string GetSeedOptionName(this IGlobalGame game, NamespaceID? id) =>
        Name(id, game.GetSeedOptionDefinition(id), d => d.GetOptionName(), LogicStrings.UNKNOWN_OPTION_NAME, LogicStrings.CONTEXT_BLUEPRINT_OPTION_NAME);

    public static string GetSeedOptionTooltip(this IGlobalGame game, NamespaceID? id) =>
        Name(id, game.GetSeedOptionDefinition(id), d => d.GetOptionTooltip(), string.Empty, LogicStrings.CONTEXT_BLUEPRINT_OPTION_TOOLTIP);

    public static string GetBlueprintName(this IGlobalGame game, NamespaceID? blueprintID) => BlueprintText(
        game, blueprintID, seed => seed.BlueprintName, LogicStrings.CONTEXT_ENTITY_NAME, game.GetEntityName, game.GetSeedOptionName);

    public static string GetBlueprintTooltip(this IGlobalGame game, NamespaceID? blueprintID) => BlueprintText(
        game, blueprintID, seed => seed.BlueprintTooltip, LogicStrings.CONTEXT_ENTITY_TOOLTIP, game.GetEntityTooltip, game.GetSeedOptionTooltip);

    // A blueprint is an entity's, with texts of its own if it likes, or an option's.
    private static string BlueprintText(
        IGlobalGame game,
        NamespaceID? blueprintID,
        Func<EntitySeedDefinition, string?> ownText,
        string context,
        Func<NamespaceID?, string> entityText,
        Func<NamespaceID?, string> optionText)
    {
        // Unlike in Name, a blueprint that is not found is not shown by its ID.
        if (game.GetSeedDefinition(blueprintID) is not { } seed)
            return string.Empty;

        switch (seed.GetSeedType())
        {
            case SeedTypes.ENTITY:
                // The blueprint's own text wins only if it has at least one character; otherwise
                // the entity's text is used. It is translated here because it comes raw from the
                // definition, while entityText and optionText do their own translating.
                if (game.GetEntitySeedDefinition(blueprintID) is { } entitySeed && ownText(entitySeed) is { Length: > 0 } text)
                    return Translate(text, context);
                // An entity ID without a definition still gives a text here, since Name then
                // returns the ID itself.
                return seed.GetSeedEntityID() is { } entityID ? entityText(entityID) : string.Empty;
            case SeedTypes.OPTION:
                return seed.GetSeedOptionID() is { } optionID ? optionText(optionID) : string.Empty;
            default:
                return string.Empty;
        }
    }

    private static string Name<T>(NamespaceID? id, T? definition, Func<T, string?> text, string fallback, string context) where T : Definition
    {
        // The order of the cases matters. No ID gives the word null and an ID without a definition
        // gives the ID, both untranslated; a definition whose text is null gives the translated
        // fallback. An empty text is not null, so it does not bring in the fallback.
        if (id is null)
            return "null";
        return definition is null ? id.ToString() : Translate(text(definition) ?? fallback, context);
    }

    /// <summary>
    /// The context tells equal texts apart that need different translations, so names and tooltips
    /// pass different ones.
    /// </summary>
    private static string Translate(string text, string context) => Global.Localization.GetTextParticular(text, context);
}
