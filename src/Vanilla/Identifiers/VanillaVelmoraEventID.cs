namespace Lumo.Vanilla.Identifiers;

/// <summary>Some of what can happen when the random-event contraption is released.</summary>
public static class VanillaVelmoraEventID
{
    public static readonly NamespaceID obsidianPrison = Get(VanillaVelmoraEventNames.obsidianPrison);
    public static readonly NamespaceID chinaTown = Get(VanillaVelmoraEventNames.chinaTown);
    public static readonly NamespaceID theTower = Get(VanillaVelmoraEventNames.theTower);
    public static readonly NamespaceID redstoneReady = Get(VanillaVelmoraEventNames.redstoneReady);
    public static readonly NamespaceID aceOfDiamonds = Get(VanillaVelmoraEventNames.aceOfDiamonds);
    public static readonly NamespaceID hellMetal = Get(VanillaVelmoraEventNames.hellMetal);
    public static readonly NamespaceID ancientEgypt = Get(VanillaVelmoraEventNames.ancientEgypt);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
