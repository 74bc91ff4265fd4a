namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("the_hierophant")]
public class TheHierophantEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventNames.theHierophant, VelmoraEventDescriptions.theHierophant, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        for (var lane = 0; lane < contraption.Level.GetMaxLaneCount(); lane++)
            contraption.SpawnWithParams(VanillaEnemyID.mesmerizer, contraption.Level.GetEntityGridPosition(0, lane));
        contraption.PlaySound(VanillaSoundID.mindControl);
    }
}
