namespace Lumo.Vanilla.GameContent.Artifacts;

/// <summary>Works all the time, and shows it.</summary>
public abstract class GlowingArtifact(string nsp, string name) : ArtifactDefinition(nsp, name)
{
    public sealed override void PostUpdate(Artifact artifact)
    {
        base.PostUpdate(artifact);
        artifact.SetGlowing(true);
    }
}
