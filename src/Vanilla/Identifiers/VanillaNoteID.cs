/*
 * Turns the constants of VanillaNoteNames into identifiers in the built-in namespace; a new note
 * needs its name there first.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The pages of the story.</summary>
public static class VanillaNoteID
{
    public static readonly NamespaceID help = Get(VanillaNoteNames.help);
    public static readonly NamespaceID prologue = Get(VanillaNoteNames.prologue);
    public static readonly NamespaceID halloween = Get(VanillaNoteNames.halloween);
    public static readonly NamespaceID dream = Get(VanillaNoteNames.dream);
    public static readonly NamespaceID castle = Get(VanillaNoteNames.castle);
    public static readonly NamespaceID mausoleum = Get(VanillaNoteNames.mausoleum);
    public static readonly NamespaceID ship = Get(VanillaNoteNames.ship);
    public static readonly NamespaceID palace = Get(VanillaNoteNames.palace);

    /// <summary>
    /// Adds nothing that marks a note: "halloween" gives the same namespace and name as the map and
    /// the music called "halloween".
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
