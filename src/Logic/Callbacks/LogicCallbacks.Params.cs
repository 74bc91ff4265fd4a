/*
 * Argument bundles for the application callbacks, one struct for each payload that LogicCallbacks
 * declares. Handlers answer through the callback's result or by filling a list carried in the
 * struct.
 */
namespace Lumo.Logic.Callbacks;

public static partial class LogicCallbacks
{
    public record struct PostPointerActionParams(int type, int button, Vector2 screenPos, Vector2 delta, PointerPhase phase);

    public record struct TalkActionParams(ITalkSystem system, string action, string[] parameters);

    /// <summary>The tags follow from the properties of the source entity.</summary>
    public record struct GetAlmanacEntryTagsParams(
        string category, NamespaceID entryID, NamespaceID? sourceEntityID, List<AlmanacEntryTagInfo> tags);

    /// <summary>
    /// A copy of the struct still refers to the same list, so what a handler adds reaches the
    /// caller.
    /// </summary>
    public record struct GetInnateBlueprintsParams(List<NamespaceID> list);

    public record struct GetInnateArtifactsParams(List<NamespaceID> list);

    public record struct GetBlueprintStyleParams(SeedDefinition blueprintDefinition, bool isCommandBlock);

    public record struct PostUserLoadParams(int userIndex, string userName);
}
