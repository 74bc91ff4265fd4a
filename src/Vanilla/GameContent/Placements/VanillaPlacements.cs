/*
 * Defines the placements as pairings of one spawn condition with a list of place methods, and in
 * four cases an almanac tag. The classes hold no logic of their own: each hands its choices to the
 * base constructor, and the attribute ties the class to its name. The static import above the
 * namespace lets the lists use bare method names such as entity and firstAid. Several classes
 * share one condition object and differ only in their methods, so a change to a condition reaches
 * all of them.
 */
using static Lumo.Vanilla.GameContent.Placements.VanillaPlaceMethods;

namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>
/// Unlike the normal placement, this one lists no firstAid method.
/// </summary>
[AutoPlacementDefinition(VanillaPlacementNames.any)]
public class AnyPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.any, [entity]);

[AutoPlacementDefinition(VanillaPlacementNames.normal)]
public class NormalPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.normal, [entity, firstAid]);

[AutoPlacementDefinition(VanillaPlacementNames.buried)]
public class BuriedPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.buried, [entity, firstAid], VanillaAlmanacTagID.placementBuried);

[AutoPlacementDefinition(VanillaPlacementNames.aquatic)]
public class AquaticPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.aquatic, [entity, firstAid], VanillaAlmanacTagID.placementAquatic);

/// <summary>
/// The condition is the pad one, but the almanac tag is placementLand.
/// </summary>
[AutoPlacementDefinition(VanillaPlacementNames.pad)]
public class PadPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.pad, [entity, firstAid], VanillaAlmanacTagID.placementLand);

[AutoPlacementDefinition(VanillaPlacementNames.dreamSilk)]
public class DreamSilkPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.dreamSilk, [entity, firstAid]);

[AutoPlacementDefinition(VanillaPlacementNames.devourer)]
public class DevourerPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.devourer, [entity, firstAid]);

[AutoPlacementDefinition(VanillaPlacementNames.coolingCell)]
public class CoolingCellPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.coolingCell, [entity, firstAid]);

[AutoPlacementDefinition(VanillaPlacementNames.suspension)]
public class SuspensionPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.suspension, [entity, firstAid], VanillaAlmanacTagID.placementSuspension);

/// <summary>
/// Shares the normal condition but lists only upgrade, so the plain entity method is not offered
/// here.
/// </summary>
[AutoPlacementDefinition(VanillaPlacementNames.upgrade)]
public class UpgradeNormalPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.normal, [upgrade]);

/// <summary>
/// Pairs the pad condition with upgrade alone, and passes no almanac tag, unlike the pad placement.
/// </summary>
[AutoPlacementDefinition(VanillaPlacementNames.forcePad)]
public class ForcePadPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.pad, [upgrade]);

[AutoPlacementDefinition(VanillaPlacementNames.brickCannon)]
public class BrickCannonPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.normal, [upgradeSideBySide]);

/// <summary>
/// Keeps the entity method and puts drivenser where the normal placement has firstAid.
/// </summary>
[AutoPlacementDefinition(VanillaPlacementNames.drivenser)]
public class DrivenserPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.normal, [entity, drivenser]);

/// <summary>
/// Uses the same condition object as the "any" placement; only the method differs.
/// </summary>
[AutoPlacementDefinition(VanillaPlacementNames.enemy)]
public class EnemyPlacement(string nsp, string name)
    : VanillaPlacementDefinition(nsp, name, VanillaSpawnConditions.any, [enemy]);
