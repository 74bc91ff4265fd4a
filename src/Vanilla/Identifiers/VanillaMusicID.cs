/*
 * Gathers the music identifiers in one place, taking two from LogicMusicID and building the others
 * from the built-in namespace and a name.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The music of the base content.</summary>
public static class VanillaMusicID
{
    /// <summary>
    /// Taken over from LogicMusicID rather than spelled again, so this class and the logic layer
    /// agree on the value. LogicMusicID must not read this class in its own initialisers, or one
    /// side could see unset fields.
    /// </summary>
    public static readonly NamespaceID mainmenu = LogicMusicID.mainmenu;
    public static readonly NamespaceID choosing = LogicMusicID.choosing;
    public static readonly NamespaceID day = Get("day");
    public static readonly NamespaceID halloween = Get("halloween");
    public static readonly NamespaceID halloweenBoss = Get("halloween_boss");
    public static readonly NamespaceID dreamLevel = Get("dream_level");
    public static readonly NamespaceID nightmareLevel = Get("nightmare_level");
    public static readonly NamespaceID nightmareBoss = Get("nightmare_boss");
    public static readonly NamespaceID nightmareBoss2 = Get("nightmare_boss2");
    public static readonly NamespaceID daziz = Get("daziz");
    public static readonly NamespaceID witherBoss = Get("wither_boss");
    public static readonly NamespaceID mausoleumBoss = Get("mausoleum_boss");
    /// <summary>
    /// Has an underscore before the digit, unlike "nightmare_boss2".
    /// </summary>
    public static readonly NamespaceID mausoleumBoss2 = Get("mausoleum_boss_2");
    public static readonly NamespaceID shipBoss = Get("ship_boss");
    public static readonly NamespaceID palaceBoss = Get("palace_boss");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
