/*
 * Turns the seed into a mine on the grid nearest to where it lands, and sets that mine's rise
 * timer so that little waiting remains. The base class clears the collision masks, so the seed
 * does its work on reaching the ground.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Becomes a mine that is ready almost at once.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.mineTNTSeed)]
public class MineTNTSeed(string nsp, string name) : LandingProjectileBehaviour(nsp, name)
{
    private const int REMAINING_RISE_TIME = 31;

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        var level = entity.Level;
        var (column, lane) = (entity.GetColumn(), level.GetNearestEntityLane(entity.Position.Z));
        if (level.GetGrid(column, lane) is { } grid && grid.CanSpawnEntity(VanillaContraptionID.mineTNT)
            && entity.Spawn(VanillaContraptionID.mineTNT, level.GetEntityGridPosition(column, lane)) is { } mine)
            MineTNT.GetRiseTimer(mine)?.Frame = REMAINING_RISE_TIME;
        // The seed goes whether or not a mine was placed; landing on a missing or unsuitable grid
        // wastes it.
        entity.Remove();
    }
}
