namespace Lumo.Vanilla.Identifiers;

/// <summary>The areas of the base content.</summary>
public static class VanillaAreaID
{
    public static readonly NamespaceID day = Get(VanillaAreaNames.day);
    public static readonly NamespaceID halloween = Get(VanillaAreaNames.halloween);
    public static readonly NamespaceID dream = Get(VanillaAreaNames.dream);
    public static readonly NamespaceID castle = Get(VanillaAreaNames.castle);
    public static readonly NamespaceID mausoleum = Get(VanillaAreaNames.mausoleum);
    public static readonly NamespaceID mausoleumMinigame = Get(VanillaAreaNames.mausoleumMinigame);
    public static readonly NamespaceID ship = Get(VanillaAreaNames.ship);
    public static readonly NamespaceID palace = Get(VanillaAreaNames.palace);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
