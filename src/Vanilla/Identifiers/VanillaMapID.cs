/*
 * Builds the identifiers of the world maps from the built-in namespace and a name.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The world maps.</summary>
public static class VanillaMapID
{
    public static readonly NamespaceID halloween = Get("halloween");
    public static readonly NamespaceID dream = Get("dream");
    public static readonly NamespaceID ombrevale = Get("ombrevale");
    public static readonly NamespaceID castle = Get("castle");
    public static readonly NamespaceID mausoleum = Get("mausoleum");
    public static readonly NamespaceID ship = Get("ship");
    public static readonly NamespaceID palace = Get("palace");

    /// <summary>
    /// Only joins the two parts; whether a map of that name exists is not checked here.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
