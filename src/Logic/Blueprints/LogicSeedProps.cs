namespace Lumo.Logic.Blueprints;

/// <summary>What the framework knows of blueprints.</summary>
[PropertyRegistryRegion("seed")]
public static class LogicSeedProps
{
    /// <summary>Card picture in the desktop layout.</summary>
    public static readonly PropertyMeta<SpriteReference> ICON = new("icon");
    /// <summary>Card picture in the phone layout.</summary>
    public static readonly PropertyMeta<SpriteReference> MOBILE_ICON = new("mobile_icon");
    /// <summary>Model shown while the blueprint is held; also the card picture when the icon is missing.</summary>
    public static readonly PropertyMeta<NamespaceID> MODEL_ID = new("model_id");
    /// <summary>Variant number handed to the placement.</summary>
    public static readonly PropertyMeta<int> VARIANT = new("variant");
    /// <summary>The blueprint upgrades a contraption already on the lawn.</summary>
    public static readonly PropertyMeta<bool> UPGRADE_BLUEPRINT = new("upgradeBlueprint");
    /// <summary><see cref="SeedTypes"/> value.</summary>
    public static readonly PropertyMeta<int> SEED_TYPE = new("seedType");
    /// <summary>Entity placed by an entity blueprint.</summary>
    public static readonly PropertyMeta<NamespaceID> SEED_ENTITY_ID = new("seedEntityId");
    /// <summary>Seed option used by an option blueprint.</summary>
    public static readonly PropertyMeta<NamespaceID> SEED_OPTION_ID = new("seedOptionId");
    /// <summary>The placed contraption has a trigger action.</summary>
    public static readonly PropertyMeta<bool> TRIGGER_ACTIVE = new("triggerActive");
    /// <summary>The blueprint may be placed already triggered.</summary>
    public static readonly PropertyMeta<bool> CAN_INSTANT_TRIGGER = new("canInstantTrigger");
    /// <summary>The blueprint may be placed already evoked.</summary>
    public static readonly PropertyMeta<bool> CAN_INSTANT_EVOKE = new("canInstantEvoke");
    /// <summary>The card twinkles.</summary>
    public static readonly PropertyMeta<bool> TWINKLING = new("twinkling");
    /// <summary>The pack is a command-block copy of its blueprint.</summary>
    public static readonly PropertyMeta<bool> COMMAND_BLOCK = new("command_block");

    public static SpriteReference? GetIcon(this SeedDefinition definition) => definition.GetProperty(ICON);
    public static SpriteReference? GetIcon(this SeedPack seedPack) => seedPack.GetProperty(ICON);
    public static void SetIcon(this SeedDefinition definition, SpriteReference? value) => definition.SetProperty(ICON, value);

    public static SpriteReference? GetMobileIcon(this SeedDefinition definition) => definition.GetProperty(MOBILE_ICON);
    public static SpriteReference? GetMobileIcon(this SeedPack seedPack) => seedPack.GetProperty(MOBILE_ICON);
    public static void SetMobileIcon(this SeedDefinition definition, SpriteReference? value) => definition.SetProperty(MOBILE_ICON, value);

    public static NamespaceID? GetModelID(this SeedDefinition definition) => definition.GetProperty(MODEL_ID);
    public static NamespaceID? GetModelID(this SeedPack seedPack) => seedPack.GetProperty(MODEL_ID);
    public static void SetModelID(this SeedDefinition definition, NamespaceID? value) => definition.SetProperty(MODEL_ID, value);

    public static int GetVariant(this SeedDefinition definition) => definition.GetProperty(VARIANT);
    public static int GetVariant(this SeedPack seedPack) => seedPack.GetProperty(VARIANT);
    public static void SetVariant(this SeedDefinition definition, int value) => definition.SetProperty(VARIANT, value);

    public static bool IsUpgradeBlueprint(this SeedDefinition definition) => definition.GetProperty(UPGRADE_BLUEPRINT);
    public static bool IsUpgradeBlueprint(this SeedPack seedPack) => seedPack.GetProperty(UPGRADE_BLUEPRINT);

    public static int GetSeedType(this SeedDefinition definition) => definition.GetProperty(SEED_TYPE);
    public static int GetSeedType(this SeedPack seedPack) => seedPack.GetProperty(SEED_TYPE);

    public static NamespaceID? GetSeedEntityID(this SeedDefinition definition) => definition.GetProperty(SEED_ENTITY_ID);
    public static NamespaceID? GetSeedEntityID(this SeedPack seedPack) => seedPack.GetProperty(SEED_ENTITY_ID);

    public static NamespaceID? GetSeedOptionID(this SeedDefinition definition) => definition.GetProperty(SEED_OPTION_ID);
    public static NamespaceID? GetSeedOptionID(this SeedPack seedPack) => seedPack.GetProperty(SEED_OPTION_ID);

    public static bool IsTriggerActive(this SeedDefinition definition) => definition.GetProperty(TRIGGER_ACTIVE);
    public static bool IsTriggerActive(this SeedPack seedPack) => seedPack.GetProperty(TRIGGER_ACTIVE);

    public static bool CanInstantTrigger(this SeedDefinition definition) => definition.GetProperty(CAN_INSTANT_TRIGGER);

    public static bool CanInstantEvoke(this SeedDefinition definition) => definition.GetProperty(CAN_INSTANT_EVOKE);

    public static bool IsTwinkling(this SeedPack seedPack) => seedPack.GetProperty(TWINKLING);
    public static void SetTwinkling(this SeedPack seedPack, bool value) => seedPack.SetProperty(TWINKLING, value);

    public static bool IsCommandBlock(this SeedPack seedPack) => seedPack.GetProperty(COMMAND_BLOCK);
    public static void SetCommandBlock(this SeedPack seedPack, bool value) => seedPack.SetProperty(COMMAND_BLOCK, value);
}
