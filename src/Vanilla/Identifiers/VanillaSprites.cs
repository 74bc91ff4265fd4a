/*
 * Builds references to sprites from the built-in namespace and a path, where slashes divide
 * folder-like parts, as in "ui/combat".
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>Pictures that the rules name.</summary>
public static class VanillaSprites
{
    public static readonly SpriteReference starshardDefault = Get("starshards/default");
    public static readonly SpriteReference combat = Get("ui/combat");
    public static readonly SpriteReference snipenserLife = Get("ui/snipenser_life");

    public static SpriteReference Get(string path) => new(new NamespaceID(Global.BuiltinNamespace, path));
}
