namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("super_recharge")]
public class SuperRechargeEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventNames.superRecharge, VelmoraEventDescriptions.superRecharge, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        contraption.Level.AddBuff<SuperRechargeBuff>();
        contraption.PlaySound(VanillaSoundID.growBig);
    }
}
