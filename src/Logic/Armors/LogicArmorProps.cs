namespace Lumo.Logic.Armors;

/// <summary>What the framework asks of armor.</summary>
[PropertyRegistryRegion("armor")]
public static class LogicArmorProps
{
    /// <summary>By which shapes and models pick the armor's place and picture.</summary>
    public static readonly PropertyMeta<NamespaceID> ARMOR_TYPE = new("armor_type");
    /// <summary>Damage passes an ignored armor by.</summary>
    public static readonly PropertyMeta<bool> IGNORED = new("ignored");

    public static NamespaceID? GetArmorType(this ArmorDefinition definition) => definition.GetProperty(ARMOR_TYPE);
    public static void SetArmorType(this ArmorDefinition definition, NamespaceID? value) => definition.SetProperty(ARMOR_TYPE, value);

    public static bool IsIgnored(this ArmorDefinition definition) => definition.GetProperty(IGNORED);
    public static bool IsIgnored(this Armor armor) => armor.GetProperty(IGNORED);
    public static void SetIgnored(this ArmorDefinition definition, bool value) => definition.SetProperty(IGNORED, value);
}
