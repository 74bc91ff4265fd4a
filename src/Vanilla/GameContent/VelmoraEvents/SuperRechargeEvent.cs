/*
 * Speeds up recharging by adding a buff to the level rather than to the contraption, whose only
 * other part is playing the sound.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.superRecharge)]
public class SuperRechargeEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.superRecharge, VelmoraEventDescriptions.superRecharge, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        contraption.Level.AddBuff<SuperRechargeBuff>();
        contraption.PlaySound(VanillaSoundID.growBig);
    }
}
