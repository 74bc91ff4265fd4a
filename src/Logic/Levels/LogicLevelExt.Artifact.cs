/*
 * Offers the artifact component's work directly on the level. Each call looks up the component;
 * without one, changes are dropped and questions get a neutral answer: 0 slots, no artifacts,
 * false, -1 or null. Artifacts can be given by definition or by identifier, where identifiers are
 * first turned into definitions.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static IArtifactComponent? GetArtifactComponent(this LevelEngine level) => level.GetComponent<IArtifactComponent>();

    public static void SetArtifactSlotCount(this LevelEngine level, int count) => level.GetArtifactComponent()?.SetSlotCount(count);
    public static int GetArtifactSlotCount(this LevelEngine level) => level.GetArtifactComponent()?.GetSlotCount() ?? 0;
    public static void ReplaceArtifacts(this LevelEngine level, ArtifactDefinition?[]? definitions) =>
        level.GetArtifactComponent()?.ReplaceArtifacts(definitions);
    public static void ReplaceArtifact(this LevelEngine level, int slot, ArtifactDefinition? definition) =>
        level.GetArtifactComponent()?.ReplaceArtifact(slot, definition);
    public static void SetArtifact(this LevelEngine level, int slot, Artifact? artifact) =>
        level.GetArtifactComponent()?.SetArtifact(slot, artifact);
    /// <summary>
    /// An empty array stands in for a missing component, so callers can loop without a null check.
    /// </summary>
    public static Artifact?[] GetArtifacts(this LevelEngine level) => level.GetArtifactComponent()?.GetArtifacts() ?? [];
    public static bool HasArtifact(this LevelEngine level, NamespaceID artifactID) =>
        level.GetArtifactComponent()?.HasArtifact(artifactID) ?? false;
    /// <summary>
    /// The -1 for a missing component reads the same as an artifact that is not carried.
    /// </summary>
    public static int GetArtifactIndex(this LevelEngine level, NamespaceID artifactID) =>
        level.GetArtifactComponent()?.GetArtifactIndex(artifactID) ?? -1;
    public static int GetArtifactIndex(this LevelEngine level, Artifact artifact) =>
        level.GetArtifactComponent()?.GetArtifactIndex(artifact) ?? -1;
    public static Artifact? GetArtifactAt(this LevelEngine level, int index) => level.GetArtifactComponent()?.GetArtifactAt(index);

    /// <summary>An identifier that names no artifact leaves its slot empty.</summary>
    public static void ReplaceArtifacts(this LevelEngine level, NamespaceID?[]? artifacts) =>
        level.ReplaceArtifacts(artifacts?.Select(id => NamespaceID.IsValid(id) ? level.Content.GetArtifactDefinition(id) : null).ToArray());

    /// <summary>
    /// Finds the slot first and then reads it, so it yields the artifact at work in the level, not
    /// its definition.
    /// </summary>
    public static Artifact? GetArtifact(this LevelEngine level, NamespaceID artifactID)
    {
        var index = level.GetArtifactIndex(artifactID);
        // A negative index never reaches GetArtifactAt; with no component the index is -1, and the
        // result is null.
        return index < 0 ? null : level.GetArtifactAt(index);
    }
}
