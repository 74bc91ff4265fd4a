/*
 * Calls down ten meteors by handing the work to a level buff, which is filled in before it is
 * added.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theStar)]
public class TheStarEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theStar, VelmoraEventDescriptions.theStar, 1)
{
    private const int COUNT = 10;
    private const float DAMAGE_FACTOR = 9;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        var buff = level.NewBuff<BeaconMeteorBuff>();
        BeaconMeteorBuff.SetFaction(buff, contraption.GetFaction());
        // Each deals nine times the contraption's damage.
        BeaconMeteorBuff.SetDamage(buff, contraption.GetDamage() * DAMAGE_FACTOR);
        BeaconMeteorBuff.SetCount(buff, COUNT);
        // One draw seeds a separate generator, so the buff's later draws do not advance the
        // event's own.
        BeaconMeteorBuff.SetRNG(buff, new RandomGenerator(rng.Next()));
        BeaconMeteorBuff.GetTimer(buff)?.ResetTime(1);
        level.AddBuff(buff);
    }
}
