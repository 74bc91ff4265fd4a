namespace Lumo.Host.SmallGame;

/// <summary>The blueprint of the entity with the same name.</summary>
public class SmallBlueprint : SeedDefinition
{
    public SmallBlueprint(string name, float cost) : base(GameSetup.NAMESPACE, name)
    {
        SetProperty(LogicSeedProps.SEED_ENTITY_ID, SmallMod.Get(name));
        SetProperty(EngineSeedProps.COST, cost);
    }
}
