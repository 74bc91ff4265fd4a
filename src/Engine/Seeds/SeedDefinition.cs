namespace Lumo.Engine.Seeds;

/// <summary>A kind of card.</summary>
public class SeedDefinition : Definition
{
    private readonly List<AuraEffectDefinition> auraDefinitions = [];

    public SeedDefinition(string nsp, string name) : base(nsp, name)
    {
        SetProperty(EngineSeedProps.RECHARGE_SPEED, 1f);
    }

    public sealed override string GetDefinitionType() => EngineDefinitionTypes.SEED;

    /// <summary>Each tick, for every pack of this kind in the level.</summary>
    public virtual void Update(SeedPack seedPack, float rechargeSpeed) { }

    public void AddAura(AuraEffectDefinition aura) => auraDefinitions.Add(aura);
    public int GetAuraCount() => auraDefinitions.Count;
    public AuraEffectDefinition GetAuraAt(int index) => auraDefinitions[index];
}
