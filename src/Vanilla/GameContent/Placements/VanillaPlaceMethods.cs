/*
 * Holds one shared instance of each place method. The classes declare no fields and get all they
 * need as arguments, so several placements can use the same instance.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>The ways of putting something on the lawn.</summary>
public static class VanillaPlaceMethods
{
    public static readonly PlaceMethod entity = new EntityPlaceMethod();
    public static readonly PlaceMethod upgrade = new UpgradePlaceMethod();
    public static readonly PlaceMethod upgradeSideBySide = new UpgradeSideBySidePlaceMethod();
    public static readonly PlaceMethod drivenser = new DrivenserPlaceMethod();
    public static readonly PlaceMethod firstAid = new FirstAidPlaceMethod();
    public static readonly PlaceMethod enemy = new EnemyPlaceMethod();
}
