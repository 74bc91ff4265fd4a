namespace Lumo.Vanilla.Identifiers;

/// <summary>Other looks of the world maps.</summary>
public static class VanillaMapPresetID
{
    public static readonly NamespaceID nightmare = Get("nightmare");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
