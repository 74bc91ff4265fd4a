/*
 * Produces three blueprint pickups of random contraptions, then plays one sound.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.wheelOfFortune)]
public class WheelOfFortuneEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.wheelOfFortune, VelmoraEventDescriptions.wheelOfFortune, 1)
{
    private const int COUNT = 3;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        // Each is drawn from the level's pool separately, with nothing here to rule out the same
        // contraption twice.
        for (var i = 0; i < COUNT; i++)
            contraption.ProduceBlueprint(contraption.Level.GetRandomContraptionFromPool(rng));
        contraption.PlaySound(VanillaSoundID.arcaneIntellect);
    }
}
