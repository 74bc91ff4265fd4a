namespace Lumo.Vanilla.Identifiers;

/// <summary>The behaviours of armor.</summary>
public static class VanillaArmorBehaviourID
{
    public static readonly NamespaceID damageState3 = Get(VanillaArmorBehaviourNames.damageState3);
    public static readonly NamespaceID reflectiveBarrier = Get(VanillaArmorBehaviourNames.reflectiveBarrier);
    public static readonly NamespaceID umbrellaShield = Get(VanillaArmorBehaviourNames.umbrellaShield);
    public static readonly NamespaceID cannon = Get(VanillaArmorBehaviourNames.cannon);
    public static readonly NamespaceID destroyAfterHalfHP = Get(VanillaArmorBehaviourNames.destroyAfterHalfHP);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
