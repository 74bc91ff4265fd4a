/*
 * Brings down the ceiling when a drum is evoked in the palace: it spawns an artifact pickup above
 * the lawn and up to thirty boulders around it. The boulders share one set of spawn parameters,
 * and only place and velocity are rolled for each.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

// In the palace the ceiling comes down as well.
public partial class ThunderDrum
{
    private const int BOULDERS = 30;
    private const int BOULDER_FACTION = 8;
    private const int BOULDER_TIMEOUT = 150;
    private const float BOULDER_DAMAGE = 80;
    private const float CEILING_HEIGHT = 600;

    public static void PalaceEarthQuake(LevelEngine level)
    {
        var center = level.GetLawnCenter() + Vector3.Up * CEILING_HEIGHT;
        level.SpawnUnlockArtifactPickup(VanillaAreaID.palace, VanillaUnlockID.magmaStone, VanillaArtifactID.magmaStone, center, null);

        var rng = level.CreateRNG();
        var param = new SpawnParams();
        param.SetProperty(EngineEntityProps.FACTION, BOULDER_FACTION);
        param.SetProperty(VanillaEntityProps.MAX_TIMEOUT, BOULDER_TIMEOUT);
        param.SetProperty(VanillaEntityProps.DAMAGE, BOULDER_DAMAGE);
        param.SetProperty(VanillaProjectileProps.NO_DESTROY_OUTSIDE_LAWN, true);
        var width = level.GetGridWidth() * level.GetMaxColumnCount();
        var depth = level.GetGridHeight() * level.GetMaxLaneCount();
        for (var i = 0; i < BOULDERS; i++)
        {
            // Sideways they spread over the whole lawn. In height they start 600 to 1200 above its
            // centre, so they don't all land at once.
            var offset = new Vector3(width * (rng.NextFloat() - 0.5f), CEILING_HEIGHT * rng.NextFloat(), depth * (rng.NextFloat() - 0.5f));
            // A boulder that can't be spawned is skipped, and the others still fall.
            if (level.Spawn(VanillaProjectileID.boulder, center + offset, null, param) is not { } boulder)
                continue;
            var angle = 360 * rng.NextFloat();
            // The speed is between 5 and 10 in any direction. The flat vector's Y becomes Z, so
            // there is no upward or downward push.
            var direction = (Vector2.Right * (5 + 5 * rng.NextFloat())).RotateClockwise(angle);
            boulder.Velocity = new Vector3(direction.X, 0, direction.Y);
        }
    }
}
