/*
 * The rules for where a thing may stand, as terrain tests put in front of the base check of
 * ContraptionSpawnCondition. That base runs them for each cell taken, so a wide contraption needs
 * fitting ground under all of it. The order of the tests decides which error the player sees.
 * TargetSpawnCondition also demands something on the cell to act on, which its subclasses define.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>
/// Reports no error at all, not even for a disabled or occupied cell.
/// </summary>
public class AnySpawnCondition : SpawnCondition
{
    public override NamespaceID? GetSpawnError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) => null;
}

/// <summary>On land, or on something that floats.</summary>
public class NormalSpawnCondition : ContraptionSpawnCondition
{
    protected override NamespaceID? GetSpawnErrorOfGrid(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity)
    {
        if (grid.IsWater())
        {
            // On water a carrier must be present and have a carrier behaviour; another entity in
            // the carrier's place is not enough.
            if (grid.GetCarrierEntity() is not { } carrier || !carrier.HasBehaviour<ICarrierBehaviour>())
                return VanillaGridStatus.needLilypad;
        }
        else if (grid.IsCloud())
        {
            return VanillaGridStatus.notOnAir;
        }

        return base.GetSpawnErrorOfGrid(placement, grid, entity);
    }
}

/// <summary>In the ground.</summary>
public class BuriedSpawnCondition : ContraptionSpawnCondition
{
    protected override NamespaceID? GetSpawnErrorOfGrid(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity)
    {
        if (grid.IsCloud())
            return VanillaGridStatus.notOnAir;
        // Slabs are refused here, which is the difference from PadSpawnCondition.
        if (grid.IsSlab())
            return VanillaGridStatus.notOnPlane;
        return grid.IsWater() ? VanillaGridStatus.notOnWater : base.GetSpawnErrorOfGrid(placement, grid, entity);
    }
}

/// <summary>On open water.</summary>
public class AquaticSpawnCondition : ContraptionSpawnCondition
{
    protected override NamespaceID? GetSpawnErrorOfGrid(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity)
    {
        if (grid.IsCloud())
            return VanillaGridStatus.notOnAir;
        if (!grid.IsWater())
            return VanillaGridStatus.notOnLand;
        // The base goes first so that its errors win. Then any carrier blocks the cell, even if
        // the layers to take are free.
        return base.GetSpawnErrorOfGrid(placement, grid, entity)
            ?? (grid.GetCarrierEntity() is null ? null : VanillaGridStatus.alreadyTaken);
    }
}

/// <summary>On firm ground.</summary>
public class PadSpawnCondition : ContraptionSpawnCondition
{
    protected override NamespaceID? GetSpawnErrorOfGrid(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity)
    {
        if (grid.IsCloud())
            return VanillaGridStatus.notOnAir;
        return grid.IsWater() ? VanillaGridStatus.notOnWater : base.GetSpawnErrorOfGrid(placement, grid, entity);
    }
}

/// <summary>
/// Adds no terrain rule, so cloud and water are both accepted and the base checks alone decide.
/// </summary>
public class SuspensionSpawnCondition : ContraptionSpawnCondition;

/// <summary>On something that it works on.</summary>
public abstract class TargetSpawnCondition(NamespaceID noTargetError) : ContraptionSpawnCondition
{
    /// <summary>
    /// A missing target is reported before a disabled or occupied cell. With a target present the
    /// base check still applies.
    /// </summary>
    protected override NamespaceID? GetSpawnErrorOfGrid(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) =>
        Array.Exists(grid.GetEntities(), IsTarget) ? base.GetSpawnErrorOfGrid(placement, grid, entity) : noTargetError;

    /// <summary>
    /// Must be a plain test, as it can run on each entity of a cell until one matches.
    /// </summary>
    protected abstract bool IsTarget(Entity entity);
}

public class DreamSilkSpawnCondition() : TargetSpawnCondition(VanillaGridStatus.onlyCanSleep)
{
    protected override bool IsTarget(Entity entity) => DreamSilk.CanSleep(entity);
}

public class CoolingCellSpawnCondition() : TargetSpawnCondition(VanillaGridStatus.onlyCanCool)
{
    protected override bool IsTarget(Entity entity) => CoolingCell.CanCool(entity);
}

public class DevourerSpawnCondition() : TargetSpawnCondition(VanillaGridStatus.onlyCanMill)
{
    protected override bool IsTarget(Entity entity) => Devourer.CanMill(entity);
}
