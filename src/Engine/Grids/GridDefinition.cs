namespace Lumo.Engine.Grids;

/// <summary>A kind of lawn cell.</summary>
public abstract class GridDefinition(string nsp, string name) : Definition(nsp, name)
{
    private readonly List<AuraEffectDefinition> auraDefinitions = [];

    public sealed override string GetDefinitionType() => EngineDefinitionTypes.GRID;

    /// <summary>The sound of placing the entity on such a cell.</summary>
    public virtual NamespaceID? GetPlaceSound(Entity entity) => null;

    public void AddAura(AuraEffectDefinition aura) => auraDefinitions.Add(aura);
    public int GetAuraCount() => auraDefinitions.Count;
    public AuraEffectDefinition GetAuraAt(int index) => auraDefinitions[index];
}
