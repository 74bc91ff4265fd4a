namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("the_fool")]
public class TheFoolEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventNames.theFool, VelmoraEventDescriptions.theFool, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        foreach (var enemy in contraption.GetHostileEnemies())
            enemy.Position = enemy.Position with { X = contraption.Level.GetEnemySpawnX() };
        contraption.PlaySound(VanillaSoundID.timeWarp);
    }
}
