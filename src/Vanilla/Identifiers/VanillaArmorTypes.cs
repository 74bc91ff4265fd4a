namespace Lumo.Vanilla.Identifiers;

/// <summary>Kinds of armor, by which models and shapes know where it sits.</summary>
public static class VanillaArmorTypes
{
    public static readonly NamespaceID helmet = Get("helmet");
    public static readonly NamespaceID largeShield = Get("large_shield");
    public static readonly NamespaceID smallShield = Get("small_shield");
    public static readonly NamespaceID handheld = Get("handheld");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
