/*
 * Holds a level's artifacts by slot and tells them when they come and go. SetArtifact and
 * ReplaceArtifacts pass newcomers through Enter and leavers through Leave, which pair the
 * artifact's hooks with the highlight subscription. A highlight raised by an artifact goes out
 * again as the number of its slot. Empty slots are null, so the searches skip or tolerate them.
 */
namespace Lumo.Logic.Artifacts;

/// <summary>The artifact slots of a level.</summary>
public partial class ArtifactList(LevelEngine level, int slotCount)
{
    private Artifact?[] artifacts = new Artifact?[slotCount];

    public event Action<int>? OnArtifactHighlighted;

    public LevelEngine Level { get; } = level;

    public int GetSlotCount() => artifacts.Length;

    /// <summary>What no longer has a slot is removed.</summary>
    public void SetSlotCount(int count)
    {
        // Must come before the resize, since SetArtifact ignores slots beyond the array. Going
        // from 5 slots to 3 empties slots 3 and 4; growing skips the loop.
        for (var slot = count; slot < artifacts.Length; slot++)
            SetArtifact(slot, null);
        Array.Resize(ref artifacts, count);
    }

    public void SetArtifact(int slot, Artifact? artifact)
    {
        // As an unsigned number -1 becomes 4294967295, so one comparison rejects negative slots as
        // well as those past the end.
        if ((uint)slot >= (uint)artifacts.Length)
            return;
        // The old artifact still holds its slot while its removal hook runs, and the new one
        // already holds it when its own hook runs.
        Leave(artifacts[slot]);
        artifacts[slot] = artifact;
        Enter(artifact);
    }

    public void ReplaceArtifact(int slot, ArtifactDefinition? definition) =>
        SetArtifact(slot, definition is null ? null : new Artifact(Level, definition));

    /// <summary>Fills all slots. Artifacts that are wanted again stay as they are, wherever they go.</summary>
    public void ReplaceArtifacts(ArtifactDefinition?[]? definitions)
    {
        // No list at all empties every slot; a list that is too short empties only the slots past
        // its end.
        if (definitions is null)
        {
            for (var slot = 0; slot < artifacts.Length; slot++)
                SetArtifact(slot, null);
            return;
        }

        // Artifacts not yet given a place. What is left at the end has to leave. For example,
        // slots A, B, empty and wanted B, C: B moves to slot 0, a new C enters slot 1, slot 2
        // stays empty and A leaves.
        var old = artifacts.OfType<Artifact>().ToList();
        for (var slot = 0; slot < artifacts.Length; slot++)
        {
            var definition = slot < definitions.Length ? definitions[slot] : null;
            var kept = definition is null ? null : old.Find(artifact => artifact.Definition == definition);
            if (definition is null || kept is not null)
            {
                // A kept artifact moves without Enter or Leave, so its state stays and no hook
                // runs. It is taken off the old list, so that a definition wanted twice cannot put
                // one artifact in two slots.
                artifacts[slot] = kept;
                if (kept is not null)
                    old.Remove(kept);
                continue;
            }

            artifacts[slot] = new Artifact(Level, definition);
            Enter(artifacts[slot]);
        }

        // Leavers are told only after all slots are filled, so their hooks see the new
        // arrangement.
        old.ForEach(Leave);
    }

    public void Update()
    {
        // Artifacts may replace each other while they act.
        for (var slot = 0; slot < artifacts.Length; slot++)
            artifacts[slot]?.Update();
    }

    public bool HasArtifact(ArtifactDefinition definition) => GetArtifactIndex(definition) >= 0;
    public bool HasArtifact(NamespaceID id) => GetArtifactIndex(id) >= 0;
    public bool HasArtifact(Artifact artifact) => GetArtifactIndex(artifact) >= 0;
    public bool HasArtifact<T>() where T : ArtifactDefinition => Array.Exists(artifacts, static artifact => artifact?.Definition is T);
    public Artifact[] GetArtifacts(ArtifactDefinition definition) =>
        [.. artifacts.OfType<Artifact>().Where(artifact => artifact.Definition == definition)];
    public Artifact[] GetArtifacts<T>() where T : ArtifactDefinition =>
        [.. artifacts.OfType<Artifact>().Where(static artifact => artifact.Definition is T)];
    /// <summary>
    /// The searches return the first match, or -1 when there is none.
    /// </summary>
    public int GetArtifactIndex(Artifact artifact) => Array.IndexOf(artifacts, artifact);
    public int GetArtifactIndex(ArtifactDefinition definition) => Array.FindIndex(artifacts, artifact => artifact?.Definition == definition);
    public int GetArtifactIndex(NamespaceID id) => Array.FindIndex(artifacts, artifact => artifact?.Definition.GetID() == id);
    public Artifact? GetArtifactAt(int index) => (uint)index < (uint)artifacts.Length ? artifacts[index] : null;
    /// <summary>
    /// A copy, so callers cannot change the slots through it.
    /// </summary>
    public Artifact?[] GetAllArtifacts() => [.. artifacts];

    private void Enter(Artifact? artifact)
    {
        if (artifact is null)
            return;
        // The hook runs before the subscription, so a highlight raised inside it is not passed on.
        artifact.PostAdd();
        artifact.OnHighlighted += HighlightSlot;
    }

    private void Leave(Artifact? artifact)
    {
        if (artifact is null)
            return;
        artifact.PostRemove();
        artifact.OnHighlighted -= HighlightSlot;
    }

    /// <summary>
    /// The slot is looked up at each highlight, so an artifact that ReplaceArtifacts moved reports
    /// its new place.
    /// </summary>
    private void HighlightSlot(Artifact artifact) => OnArtifactHighlighted?.Invoke(GetArtifactIndex(artifact));
}
