/*
 * Brings in six reverse satellites at the enemy spawn X, standing on the ground of random lanes.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theHangedMan)]
public class TheHangedManEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theHangedMan, VelmoraEventDescriptions.theHangedMan, 1)
{
    private const int COUNT = 6;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        var x = level.GetEnemySpawnX();
        for (var i = 0; i < COUNT; i++)
        {
            // The lane is drawn anew each time, so one lane may get several and another none.
            var z = level.GetEntityLaneZ(rng.Next(level.GetMaxLaneCount()));
            contraption.Spawn(VanillaEnemyID.reverseSatellite, new Vector3(x, level.GetGroundY(x, z), z));
        }
    }
}
