namespace Lumo.Vanilla.Identifiers;

/// <summary>Backgrounds of archived dialogues.</summary>
public static class VanillaArchiveBackgrounds
{
    public static readonly SpriteReference nightmare = Get("misc/nightmare");

    public static SpriteReference Get(string path) => new(new NamespaceID(Global.BuiltinNamespace, path));
}
