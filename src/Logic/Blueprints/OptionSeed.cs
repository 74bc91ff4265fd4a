/*
 * Makes a blueprint that stands for a seed option and hands each update on to that option, found
 * by identifier.
 */
namespace Lumo.Logic.Blueprints;

/// <summary>The blueprint of an option; both have one identifier.</summary>
public class OptionSeed : SeedDefinition
{
    public OptionSeed(string nsp, string name, int cost) : base(nsp, name)
    {
        SetProperty(LogicSeedProps.SEED_TYPE, SeedTypes.OPTION);
        SetProperty(LogicSeedProps.SEED_OPTION_ID, new NamespaceID(nsp, name));
        SetProperty(EngineSeedProps.COST, cost);
    }

    public override void Update(SeedPack seedPack, float rechargeSpeed)
    {
        base.Update(seedPack, rechargeSpeed);
        // Runs after the base update; without an identifier or a matching option, nothing more
        // happens.
        if (seedPack.Definition.GetSeedOptionID() is { } optionID)
            seedPack.Level.Content.GetSeedOptionDefinition(optionID)?.Update(seedPack, rechargeSpeed);
    }
}
