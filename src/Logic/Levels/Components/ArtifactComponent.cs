/*
 * Keeps the level's artifacts by wrapping one ArtifactList, to which updates, changes and lookups
 * are passed on. The list can be exchanged when a saved level is restored, so SetArtifacts is
 * where it is put in place and its highlight event is tied to the component's own. Restoring has
 * two steps: InitFromSerializable builds the list, and LoadFromSerializable then loads the saved
 * data into that same list.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>The artifacts that are at work in the level.</summary>
public sealed class ArtifactComponent : LogicLevelComponent, IArtifactComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "artifact");

    /// <summary>
    /// The slot count of a fresh list; SetSlotCount can change it later.
    /// </summary>
    private const int ARTIFACT_COUNT = 3;

    /// <summary>
    /// Not null after construction, because the constructor goes through SetArtifacts.
    /// </summary>
    private ArtifactList artifacts = null!;

    public ArtifactComponent(LevelEngine level) : base(level, componentID) => SetArtifacts(new ArtifactList(level, ARTIFACT_COUNT));

    /// <summary>With the slot of an artifact that has just done something.</summary>
    public event Action<int>? OnArtifactHighlighted;

    public override void Update() => artifacts.Update();

    public void SetSlotCount(int count) => artifacts.SetSlotCount(count);
    public int GetSlotCount() => artifacts.GetSlotCount();
    public void ReplaceArtifacts(ArtifactDefinition?[]? definitions) => artifacts.ReplaceArtifacts(definitions);
    public void ReplaceArtifact(int slot, ArtifactDefinition? definition) => artifacts.ReplaceArtifact(slot, definition);
    public void SetArtifact(int slot, Artifact? artifact) => artifacts.SetArtifact(slot, artifact);
    public Artifact?[] GetArtifacts() => artifacts.GetAllArtifacts();
    public bool HasArtifact(NamespaceID artifactID) => artifacts.HasArtifact(artifactID);
    public bool HasArtifact(ArtifactDefinition definition) => artifacts.HasArtifact(definition);
    public int GetArtifactIndex(NamespaceID artifactID) => artifacts.GetArtifactIndex(artifactID);
    public int GetArtifactIndex(ArtifactDefinition definition) => artifacts.GetArtifactIndex(definition);
    public int GetArtifactIndex(Artifact artifact) => artifacts.GetArtifactIndex(artifact);
    public Artifact? GetArtifactAt(int index) => artifacts.GetArtifactAt(index);

    public override ISerializableLevelComponent ToSerializable() => new SerializableArtifactComponent { artifacts = artifacts.ToSerializable() };

    /// <summary>
    /// Replaces the whole list. A save without one gives a fresh list of three slots, and data of
    /// another type changes nothing.
    /// </summary>
    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is SerializableArtifactComponent saved)
            SetArtifacts(saved.artifacts is { } list ? ArtifactList.CreateFromSerializable(list, Level) : new ArtifactList(Level, ARTIFACT_COUNT));
    }

    /// <summary>
    /// Works on the list that is already there and does not replace it; a save without a list is
    /// skipped.
    /// </summary>
    public override void LoadFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is SerializableArtifactComponent { artifacts: { } saved })
            artifacts.LoadFromSerializable(saved);
    }

    private void SetArtifacts(ArtifactList list)
    {
        artifacts = list;
        // Passed on through the component's event, so its subscribers stay subscribed when the
        // list is exchanged.
        artifacts.OnArtifactHighlighted += slot => OnArtifactHighlighted?.Invoke(slot);
    }
}
