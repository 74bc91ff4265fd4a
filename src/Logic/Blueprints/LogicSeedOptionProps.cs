/*
 * Names the properties of seed options and reads them from the definition. There are no setters
 * here, and the values belong to the option, not to a single pack. Several names, such as "icon",
 * also occur in LogicSeedProps, which is a separate region for blueprints.
 */
namespace Lumo.Logic.Blueprints;

/// <summary>What blueprints that place nothing are described by.</summary>
[PropertyRegistryRegion("seed_option")]
public static class LogicSeedOptionProps
{
    /// <summary>Message identifier of the option's name.</summary>
    public static readonly PropertyMeta<string> NAME = new("name");
    /// <summary>Message identifier of its tooltip.</summary>
    public static readonly PropertyMeta<string> TOOLTIP = new("tooltip");
    /// <summary>Desktop card picture.</summary>
    public static readonly PropertyMeta<SpriteReference> ICON = new("icon");
    /// <summary>Phone card picture.</summary>
    public static readonly PropertyMeta<SpriteReference> MOBILE_ICON = new("mobile_icon");
    /// <summary>Model.</summary>
    public static readonly PropertyMeta<NamespaceID> MODEL_ID = new("model_id");
    /// <summary>Energy cost.</summary>
    public static readonly PropertyMeta<int> COST = new("cost");

    public static string? GetOptionName(this SeedOptionDefinition definition) => definition.GetProperty(NAME);

    public static string? GetOptionTooltip(this SeedOptionDefinition definition) => definition.GetProperty(TOOLTIP);

    /// <summary>
    /// LogicSeedProps has a method of this name for blueprints; the type of the receiver decides
    /// which one is called.
    /// </summary>
    public static SpriteReference? GetIcon(this SeedOptionDefinition definition) => definition.GetProperty(ICON);

    public static SpriteReference? GetMobileIcon(this SeedOptionDefinition definition) => definition.GetProperty(MOBILE_ICON);

    public static NamespaceID? GetModelID(this SeedOptionDefinition definition) => definition.GetProperty(MODEL_ID);

    /// <summary>
    /// Separate from the cost that the OptionSeed constructor stores under EngineSeedProps.COST, so
    /// changing one does not change the other.
    /// </summary>
    public static int GetCost(this SeedOptionDefinition definition) => definition.GetProperty(COST);
}
