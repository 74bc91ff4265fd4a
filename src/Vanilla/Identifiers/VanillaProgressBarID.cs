/*
 * Builds the identifiers of the boss health bars from the built-in namespace and a name.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The health bars of the bosses.</summary>
public static class VanillaProgressBarID
{
    public static readonly NamespaceID frankenstein = Get("frankenstein");
    /// <summary>
    /// The map preset "nightmare" has the same namespace and name, so what is meant depends on
    /// where the identifier is used.
    /// </summary>
    public static readonly NamespaceID nightmare = Get("nightmare");
    public static readonly NamespaceID daziz = Get("daziz");
    public static readonly NamespaceID wither = Get("wither");
    public static readonly NamespaceID theGiant = Get("the_giant");
    public static readonly NamespaceID redDragon = Get("red_dragon");
    public static readonly NamespaceID lockedChest = Get("locked_chest");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
