/*
 * Gives access to the artifact slots, which can be filled from definitions or with ready
 * artifacts.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>The artifacts that the player carries in the level.</summary>
public interface IArtifactComponent : ILevelComponent
{
    void SetSlotCount(int count);
    int GetSlotCount();
    void ReplaceArtifacts(ArtifactDefinition?[]? definitions);
    void ReplaceArtifact(int slot, ArtifactDefinition? definition);
    void SetArtifact(int slot, Artifact? artifact);
    Artifact?[] GetArtifacts();
    bool HasArtifact(NamespaceID artifactID);
    /// <summary>
    /// A negative result means that the artifact is absent; LogicLevelExt.GetArtifact relies on
    /// this.
    /// </summary>
    int GetArtifactIndex(NamespaceID artifactID);
    int GetArtifactIndex(Artifact artifact);
    Artifact? GetArtifactAt(int index);
}
