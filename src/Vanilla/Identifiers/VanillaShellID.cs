/*
 * Turns the constants of VanillaShellNames into identifiers in the built-in namespace. An
 * identifier only names a material; how the material behaves is not decided here.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>What bodies and armor are made of.</summary>
public static class VanillaShellID
{
    public static readonly NamespaceID normal = Get(VanillaShellNames.normal);
    public static readonly NamespaceID leather = Get(VanillaShellNames.leather);
    public static readonly NamespaceID flesh = Get(VanillaShellNames.flesh);
    public static readonly NamespaceID bone = Get(VanillaShellNames.bone);
    public static readonly NamespaceID stone = Get(VanillaShellNames.stone);
    public static readonly NamespaceID grass = Get(VanillaShellNames.grass);
    public static readonly NamespaceID metal = Get(VanillaShellNames.metal);
    public static readonly NamespaceID wood = Get(VanillaShellNames.wood);
    /// <summary>
    /// Separate from netherrack below: the two names give two identifiers, and neither covers the
    /// other.
    /// </summary>
    public static readonly NamespaceID nether = Get(VanillaShellNames.nether);
    public static readonly NamespaceID diamond = Get(VanillaShellNames.diamond);
    public static readonly NamespaceID sand = Get(VanillaShellNames.sand);
    public static readonly NamespaceID netherrack = Get(VanillaShellNames.netherrack);
    public static readonly NamespaceID cloud = Get(VanillaShellNames.cloud);
    public static readonly NamespaceID lightning = Get(VanillaShellNames.lightning);
    public static readonly NamespaceID shadow = Get(VanillaShellNames.shadow);

    /// <summary>
    /// Does not mark the result as a shell, so "diamond" gives the same namespace and name as the
    /// pickup "diamond". Pass it only where a shell is expected.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
