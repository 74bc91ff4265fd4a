/*
 * Names the reasons for refusing a placement as IDs rather than an enum. Each field is built once,
 * when the class is initialised, by passing a snake_case name to Get. The string, not the field
 * name, is what makes up the ID, so renaming a field is harmless while changing its string makes a
 * different reason.
 */
namespace Lumo.Vanilla.Grids;

/// <summary>Why something cannot be placed on a cell.</summary>
public static class VanillaGridStatus
{
    public static readonly NamespaceID gridDisabled = Get("grid_disabled");
    public static readonly NamespaceID alreadyTaken = Get("already_taken");
    public static readonly NamespaceID outOfBounds = Get("out_of_bounds");
    public static readonly NamespaceID notOnStatues = Get("not_on_statues");
    public static readonly NamespaceID notOnSpawners = Get("not_on_spawners");
    public static readonly NamespaceID needLilypad = Get("need_lilypad");
    public static readonly NamespaceID notOnWater = Get("not_on_water");
    public static readonly NamespaceID notOnPlane = Get("not_on_plane");
    public static readonly NamespaceID notOnLand = Get("not_on_land");
    public static readonly NamespaceID notOnAir = Get("not_on_air");
    public static readonly NamespaceID onlyCanSleep = Get("only_can_sleep");
    public static readonly NamespaceID onlyCanMill = Get("only_can_mill");
    public static readonly NamespaceID onlyUpgrade = Get("only_upgrade");
    public static readonly NamespaceID onlyDrivenser = Get("only_drivenser");
    public static readonly NamespaceID firstAid = Get("first_aid");
    public static readonly NamespaceID notUnlocked = Get("not_unlocked");
    public static readonly NamespaceID rightOfLine = Get("right_of_line");
    public static readonly NamespaceID onlyCanCool = Get("only_can_cool");

    /// <summary>
    /// Puts the name in the built-in namespace; it does not check that the name belongs to one of
    /// the fields above.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
