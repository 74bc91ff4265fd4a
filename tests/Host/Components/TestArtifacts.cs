namespace Lumo.Host.Components;

/// <summary>Artifacts that work, and are saved with the level.</summary>
public class TestArtifacts : TestComponent, IArtifactComponent
{
    private const int SLOT_COUNT = 3;
    private ArtifactList artifacts;

    public TestArtifacts(LevelEngine level) : base(level, "artifact") => artifacts = new(level, SLOT_COUNT);

    public override void Update() => artifacts.Update();

    public void SetSlotCount(int count) => artifacts.SetSlotCount(count);
    public int GetSlotCount() => artifacts.GetSlotCount();
    public void ReplaceArtifacts(ArtifactDefinition?[]? definitions) => artifacts.ReplaceArtifacts(definitions);
    public void ReplaceArtifact(int slot, ArtifactDefinition? definition) => artifacts.ReplaceArtifact(slot, definition);
    public void SetArtifact(int slot, Artifact? artifact) => artifacts.SetArtifact(slot, artifact);
    public Artifact?[] GetArtifacts() => artifacts.GetAllArtifacts();
    public bool HasArtifact(NamespaceID artifactID) => artifacts.HasArtifact(artifactID);
    public int GetArtifactIndex(NamespaceID artifactID) => artifacts.GetArtifactIndex(artifactID);
    public int GetArtifactIndex(Artifact artifact) => artifacts.GetArtifactIndex(artifact);
    public Artifact? GetArtifactAt(int index) => artifacts.GetArtifactAt(index);

    public override ISerializableLevelComponent ToSerializable() => new SavedArtifacts { artifacts = artifacts.ToSerializable() };
    public override void InitFromSerializable(ISerializableLevelComponent seri) =>
        artifacts = ArtifactList.CreateFromSerializable(((SavedArtifacts)seri).artifacts!, Level);
    public override void LoadFromSerializable(ISerializableLevelComponent seri) => artifacts.LoadFromSerializable(((SavedArtifacts)seri).artifacts!);

    public class SavedArtifacts : ISerializableLevelComponent
    {
        public SerializableArtifactList? artifacts;
    }
}
