/*
 * Describes a kind of artifact by its properties, its auras and hooks that do nothing unless
 * overridden. One definition serves many artifacts, so the hooks receive the artifact they act
 * for.
 */
namespace Lumo.Logic.Artifacts;

/// <summary>A kind of artifact: something passive that the player carries through a level.</summary>
public abstract class ArtifactDefinition : Definition
{
    private readonly List<AuraEffectDefinition> auraDefinitions = [];

    protected ArtifactDefinition(string nsp, string name) : base(nsp, name)
    {
        // Hides the number on the icon until something sets it to 0 or more.
        SetProperty(LogicArtifactProps.NUMBER, -1);
    }

    public override string GetDefinitionType() => LogicDefinitionTypes.ARTIFACT;

    public virtual void PostUpdate(Artifact artifact) { }
    public virtual void PostAdd(Artifact artifact) { }
    public virtual void PostRemove(Artifact artifact) { }

    public void AddAura(AuraEffectDefinition aura) => auraDefinitions.Add(aura);
    public AuraEffectDefinition[] GetAuras() => [.. auraDefinitions];
}
