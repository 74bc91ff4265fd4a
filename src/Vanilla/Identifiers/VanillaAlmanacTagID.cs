namespace Lumo.Vanilla.Identifiers;

/// <summary>The tags of almanac entries.</summary>
public static class VanillaAlmanacTagID
{
    public static readonly NamespaceID placementBuried = Get("placement_buried");
    public static readonly NamespaceID placementLand = Get("placement_land");
    public static readonly NamespaceID placementAquatic = Get("placement_aquatic");
    public static readonly NamespaceID placementSuspension = Get("placement_suspension");
    public static readonly NamespaceID lightSource = Get("light_source");
    public static readonly NamespaceID nocturnal = Get("nocturnal");
    public static readonly NamespaceID defensive = Get("defensive");
    public static readonly NamespaceID floorContraption = Get("floor_contraption");
    public static readonly NamespaceID shortEnemy = Get("short_enemy");
    public static readonly NamespaceID tall = Get("tall");
    public static readonly NamespaceID flying = Get("flying");
    public static readonly NamespaceID canTrigger = Get("can_trigger");
    public static readonly NamespaceID fire = Get("fire");
    public static readonly NamespaceID loyal = Get("loyal");
    public static readonly NamespaceID drownproof = Get("drownproof");
    public static readonly NamespaceID controlImmunity = Get("control_immunity");
    public static readonly NamespaceID notUndead = Get("not_undead");
    public static readonly NamespaceID shell = Get("shell");
    public static readonly NamespaceID shellShield = Get("shell_shield");
    public static readonly NamespaceID shellArmor = Get("shell_armor");
    public static readonly NamespaceID mass = Get("mass");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
