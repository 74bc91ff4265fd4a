/*
 * Builds one NamespaceID for each constant in VanillaArmorNames by passing it through Get, which
 * puts it under Global.BuiltinNamespace. The fields are filled when the type is initialised, so
 * that namespace value must be usable by then.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The armor of the base content.</summary>
public static class VanillaArmorID
{
    public static readonly NamespaceID leatherCap = Get(VanillaArmorNames.leatherCap);
    public static readonly NamespaceID ironHelmet = Get(VanillaArmorNames.ironHelmet);
    public static readonly NamespaceID mesmerizerCrown = Get(VanillaArmorNames.mesmerizerCrown);
    /// <summary>
    /// The path is "berserker_helmet", unlike the field's spelling, and this is a different id from
    /// bedserkerHelmet on the next line.
    /// </summary>
    public static readonly NamespaceID bersekerHelmet = Get(VanillaArmorNames.bersekerHelmet);
    public static readonly NamespaceID bedserkerHelmet = Get(VanillaArmorNames.bedserkerHelmet);
    public static readonly NamespaceID reflectiveBarrier = Get(VanillaArmorNames.reflectiveBarrier);
    public static readonly NamespaceID wickedHermitHat = Get(VanillaArmorNames.wickedHermitHat);
    public static readonly NamespaceID skeletonWarriorHelmet = Get(VanillaArmorNames.skeletonWarriorHelmet);
    public static readonly NamespaceID skeletonWarriorShield = Get(VanillaArmorNames.skeletonWarriorShield);
    public static readonly NamespaceID emperorCrown = Get(VanillaArmorNames.emperorCrown);
    public static readonly NamespaceID umbrellaShield = Get(VanillaArmorNames.umbrellaShield);
    public static readonly NamespaceID cannon = Get(VanillaArmorNames.cannon);

    /// <summary>
    /// Makes no check of its own that the name is listed in VanillaArmorNames.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
