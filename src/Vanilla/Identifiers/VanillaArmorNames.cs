/*
 * Holds the path half of the armor ids as constants, which VanillaArmorID joins to the built-in
 * namespace.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaArmorNames
{
    public const string leatherCap = "leather_cap";
    public const string ironHelmet = "iron_helmet";
    public const string mesmerizerCrown = "mesmerizer_crown";
    /// <summary>
    /// The value has an r before the k that the field name lacks, so code and text spell it
    /// differently.
    /// </summary>
    public const string bersekerHelmet = "berserker_helmet";
    public const string bedserkerHelmet = "bedserker_helmet";
    public const string reflectiveBarrier = "reflective_barrier";
    public const string wickedHermitHat = "wicked_hermit_hat";
    public const string skeletonWarriorHelmet = "skeleton_warrior_helmet";
    public const string skeletonWarriorShield = "skeleton_warrior_shield";
    public const string emperorCrown = "emperor_crown";
    public const string umbrellaShield = "umbrella_shield";
    public const string cannon = "cannon";
}
