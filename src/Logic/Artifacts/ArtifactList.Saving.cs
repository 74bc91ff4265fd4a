namespace Lumo.Logic.Artifacts;

public partial class ArtifactList
{
    public SerializableArtifactList ToSerializable() => new() { artifacts = [.. artifacts.Select(artifact => artifact?.ToSerializable())] };

    /// <summary>The first pass: the artifacts themselves. They are in the level already, so nothing is told that they came.</summary>
    public static ArtifactList CreateFromSerializable(SerializableArtifactList seri, LevelEngine level)
    {
        var saved = seri.artifacts ?? [];
        var list = new ArtifactList(level, saved.Length);
        for (var slot = 0; slot < saved.Length; slot++)
        {
            if (saved[slot] is not { } entry || Artifact.CreateFromSerializable(entry, level) is not { } artifact)
                continue;
            list.artifacts[slot] = artifact;
            artifact.OnHighlighted += list.HighlightSlot;
        }

        return list;
    }

    /// <summary>The second pass, when everything exists that their auras hold on to.</summary>
    public void LoadFromSerializable(SerializableArtifactList seri)
    {
        var saved = seri.artifacts ?? [];
        for (var slot = 0; slot < Math.Min(saved.Length, artifacts.Length); slot++)
        {
            if (saved[slot] is not { } entry || artifacts[slot] is not { } artifact)
                continue;
            artifact.LoadFromSerializable(entry);
            Level.IncreaseLevelObjectReference(artifact, true);
        }
    }
}
