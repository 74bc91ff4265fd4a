/*
 * Gives the strings for armor behaviours as compile-time constants, so that calling code need not
 * spell them by hand.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaArmorBehaviourNames
{
    public const string damageState3 = "damage_state_3";
    public const string reflectiveBarrier = "reflective_barrier";
    public const string umbrellaShield = "umbrella_shield";
    public const string cannon = "cannon";
    public const string destroyAfterHalfHP = "destroy_after_half_hp";
}
