/*
 * Turns the constants in VanillaBossNames into ids under Global.BuiltinNamespace, once, when the
 * type is initialised.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The bosses of the base content.</summary>
public static class VanillaBossID
{
    public static readonly NamespaceID frankenstein = Get(VanillaBossNames.frankenstein);
    public static readonly NamespaceID slenderman = Get(VanillaBossNames.slenderman);
    public static readonly NamespaceID nightmareaper = Get(VanillaBossNames.nightmareaper);
    public static readonly NamespaceID daziz = Get(VanillaBossNames.daziz);
    public static readonly NamespaceID wither = Get(VanillaBossNames.wither);
    public static readonly NamespaceID theGiant = Get(VanillaBossNames.theGiant);
    /// <summary>
    /// A separate id from theGiant. Its path "the_giant_snake_tail" begins with the whole of
    /// "the_giant", so code that tells the two apart must compare full paths and not beginnings.
    /// </summary>
    public static readonly NamespaceID theGiantSnakeTail = Get(VanillaBossNames.theGiantSnakeTail);
    public static readonly NamespaceID redDragon = Get(VanillaBossNames.redDragon);
    public static readonly NamespaceID lockedChest = Get(VanillaBossNames.lockedChest);
    public static readonly NamespaceID pinkWither = Get(VanillaBossNames.pinkWither);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
