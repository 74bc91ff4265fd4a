/*
 * Pairs the names of map elements with the built-in namespace, once, when the class is
 * initialised.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>Things on the world maps.</summary>
public static class VanillaMapElementID
{
    public static readonly NamespaceID dreamKey = Get("dream_key");
    public static readonly NamespaceID nightmareBox = Get("nightmare_box");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
