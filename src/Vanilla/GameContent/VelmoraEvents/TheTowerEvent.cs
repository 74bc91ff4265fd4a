/*
 * Drops sixteen flying TNT at random points above the lawn.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theTower)]
public class TheTowerEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theTower, VelmoraEventDescriptions.theTower, 1)
{
    private const int COUNT = 16;
    private const float MIN_X = 220;
    private const float MAX_X = 1020;
    /// <summary>
    /// Heights are spread from 600 to 2000, so the TNT does not all land at once.
    /// </summary>
    private const float MIN_HEIGHT = 600;
    private const float MAX_HEIGHT = 2000;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        for (var i = 0; i < COUNT; i++)
        {
            var x = rng.Next(MIN_X, MAX_X);
            var y = rng.Next(MIN_HEIGHT, MAX_HEIGHT);
            // Z is drawn between the grid's bottom and top edges, not snapped to lanes, so TNT may
            // fall between two rows.
            var z = rng.Next(level.GetGridBottomZ(), level.GetGridTopZ());
            contraption.SpawnWithParams(VanillaProjectileID.flyingTnt, new Vector3(x, y, z));
        }
    }
}
