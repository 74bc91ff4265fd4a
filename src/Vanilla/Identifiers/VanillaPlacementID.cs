/*
 * Turns the constants of VanillaPlacementNames into identifiers in the built-in namespace, so that
 * code can refer to a way of placing by field instead of by text. To add one, put the name there
 * and a field here.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The ways of putting something on the lawn.</summary>
public static class VanillaPlacementID
{
    /// <summary>
    /// An identifier like the others; this class gives it no special treatment as a wildcard.
    /// </summary>
    public static readonly NamespaceID any = Get(VanillaPlacementNames.any);
    /// <summary>
    /// Shares its namespace and name with the shell "normal", so the two are told apart only by
    /// where they are used.
    /// </summary>
    public static readonly NamespaceID normal = Get(VanillaPlacementNames.normal);
    public static readonly NamespaceID buried = Get(VanillaPlacementNames.buried);
    public static readonly NamespaceID aquatic = Get(VanillaPlacementNames.aquatic);
    public static readonly NamespaceID pad = Get(VanillaPlacementNames.pad);
    public static readonly NamespaceID dreamSilk = Get(VanillaPlacementNames.dreamSilk);
    public static readonly NamespaceID devourer = Get(VanillaPlacementNames.devourer);
    public static readonly NamespaceID suspension = Get(VanillaPlacementNames.suspension);
    public static readonly NamespaceID upgrade = Get(VanillaPlacementNames.upgrade);
    public static readonly NamespaceID forcePad = Get(VanillaPlacementNames.forcePad);
    public static readonly NamespaceID brickCannon = Get(VanillaPlacementNames.brickCannon);
    public static readonly NamespaceID drivenser = Get(VanillaPlacementNames.drivenser);
    public static readonly NamespaceID enemy = Get(VanillaPlacementNames.enemy);
    public static readonly NamespaceID coolingCell = Get(VanillaPlacementNames.coolingCell);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
