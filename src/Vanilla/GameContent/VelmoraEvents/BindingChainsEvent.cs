namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("binding_chains")]
public class BindingChainsEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventNames.bindingChains, VelmoraEventDescriptions.bindingChains, 1)
{
    private const int COUNT = 3;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        Palace.LockRandomBlueprints(level, Palace.GetBlueprintsToLock(level), COUNT, rng);
        contraption.PlaySound(VanillaSoundID.locked);
    }
}
