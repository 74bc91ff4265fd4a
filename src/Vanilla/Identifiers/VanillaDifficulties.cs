/*
 * Identifies the three difficulties by ID, built from literals in the built-in namespace; the IDs
 * themselves carry no order or rank.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The difficulties of the base content.</summary>
public static class VanillaDifficulties
{
    public static readonly NamespaceID easy = Get("easy");
    public static readonly NamespaceID normal = Get("normal");
    public static readonly NamespaceID hard = Get("hard");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
