namespace Lumo.Vanilla.GameContent.Artifacts;

internal static class ArtifactExt
{
    /// <summary>Every copy that the player carries.</summary>
    public static IEnumerable<Artifact> GetCopies(this LevelEngine level, ArtifactDefinition definition) =>
        level.GetArtifacts().OfType<Artifact>().Where(artifact => artifact.Definition == definition);

    /// <summary>Gives an aura to newcomers now, not with its next search.</summary>
    public static void UpdateAuraOfCopies<T>(this LevelEngine level, ArtifactDefinition definition) where T : AuraEffectDefinition
    {
        foreach (var artifact in level.GetCopies(definition))
            artifact.GetAuraEffect<T>()?.UpdateAura();
    }
}
