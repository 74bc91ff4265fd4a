/*
 * Deals a lightning strike at a point the caller has chosen. Shock collects the colliders around
 * the point, lets ShockGrids add those on connected wet cells to the same list, and only then
 * deals the damage. CreateArc is the visible bolt and hurts nobody, so a caller who wants both has
 * to call both.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

// The lightning strike that clouds use as well.
public partial class TeslaCoil
{
    private const int ARC_POINTS = 20;
    private const int ARC_TIME = 30;

    private static readonly DamageEffectList shockEffects = new(
        VanillaDamageEffects.LIGHTNING, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);

    /// <summary>Strikes a point. On a wet cell it spreads to the wet cells around it, and who stands in several suffers several times.</summary>
    public static void Shock(
        Entity source, float damage, int faction, float shockRadius, Vector3 targetPosition, DamageEffectList? damageEffects = null)
    {
        // A caller who names no effects gets the lightning ones.
        damageEffects ??= shockEffects;
        var level = source.Level;
        // Deaths can strike again while the damage is dealt.
        using var lease = ListPool<IEntityCollider>.Rent(out var detected);
        var param = new OverlapParams
        {
            faction = faction,
            hostileMask = EntityCollisionHelper.MASK_VULNERABLE,
        };
        level.OverlapSphereNonAlloc(targetPosition, shockRadius, param, detected);
        // Only a strike at or below ground level can spread. With the ground at 0, a point at
        // height 40 stays a plain sphere even over water.
        if (targetPosition.Y <= level.GetGroundY(targetPosition) && level.IsConductiveAt(targetPosition.X, targetPosition.Z))
            ShockGrids(source, targetPosition, param, detected);
        // Repeated entries are kept on purpose: a collider found by the sphere and again on two
        // cells is in the list three times and is hurt three times.
        foreach (var collider in detected)
            collider.TakeDamage(damage, damageEffects, source);
    }

    public static void CreateArc(Entity source, Vector3 sourcePosition, Vector3 targetPosition)
    {
        if (source.Spawn(VanillaEffectID.electricArc, sourcePosition) is not { } arc)
            return;
        ElectricArc.Connect(arc, targetPosition);
        ElectricArc.SetPointCount(arc, ARC_POINTS);
        // The end point and the number of points are set before the arc is updated from them.
        ElectricArc.UpdateArc(arc);
        arc.Timeout = ARC_TIME;
    }

    private static void ShockGrids(Entity source, Vector3 position, OverlapParams param, List<IEntityCollider> detected)
    {
        var level = source.Level;
        using var lease = SetPool<LawnGrid>.Rent(out var grids);
        // A set holds each cell once, so repeated damage comes from standing in several cells and
        // not from one cell counted twice.
        level.GetConnectedConductiveGrids(position, 1, 1, grids);
        foreach (var grid in grids)
        {
            Detection.OverlapGridGroundNonAlloc(level, grid.Column, grid.Lane, param, detected);
            var x = level.GetColumnCenterX(grid.Column);
            var z = level.GetLaneCenterZ(grid.Lane);
            // The particles appear at ground height in the middle of each cell, whether or not
            // anybody was found there.
            source.Spawn(VanillaEffectID.waterLightningParticles, new Vector3(x, level.GetGroundY(x, z), z));
        }
    }
}
