/*
 * Drops one anvil per hostile enemy, so two enemies sharing a cell bring two anvils.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.anvilShower)]
public class AnvilShowerEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.anvilShower, VelmoraEventDescriptions.anvilShower, 1)
{
    private const float HEIGHT = 600;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        foreach (var enemy in contraption.GetHostileEnemies())
        {
            // Only Y of the cell position is replaced, with 600 itself; enemies outside any cell
            // are skipped.
            if (enemy.GetGrid() is { } grid)
                contraption.SpawnWithParams(VanillaContraptionID.anvil, grid.GetEntityPosition() with { Y = HEIGHT });
        }
    }
}
