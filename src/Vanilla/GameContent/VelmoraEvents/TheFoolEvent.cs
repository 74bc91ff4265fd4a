/*
 * Sends hostile enemies back to the column where enemies enter.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theFool)]
public class TheFoolEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theFool, VelmoraEventDescriptions.theFool, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        // Only X changes, so each enemy keeps its lane and height; health and buffs are not
        // touched.
        foreach (var enemy in contraption.GetHostileEnemies())
            enemy.Position = enemy.Position with { X = contraption.Level.GetEnemySpawnX() };
        contraption.PlaySound(VanillaSoundID.timeWarp);
    }
}
