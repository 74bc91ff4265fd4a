namespace Lumo.Logic.Waves;

/// <summary>What waves ask of the enemies that they may bring.</summary>
[PropertyRegistryRegion("spawn")]
public static class LogicSpawnProps
{
    /// <summary>The lowest wave level at which the weighted pick prefers this enemy.</summary>
    public static readonly PropertyMeta<int> MIN_SPAWN_WAVE = new("minSpawnWave");
    /// <summary>Cost in spawn points; 0 or less keeps the spawn out of waves and of endless levels.</summary>
    public static readonly PropertyMeta<int> SPAWN_LEVEL = new("spawn_level");
    /// <summary>May be placed in water lanes.</summary>
    public static readonly PropertyMeta<bool> SPAWN_IN_WATER = new("spawn_in_water");
    /// <summary>May be placed in air lanes.</summary>
    public static readonly PropertyMeta<bool> SPAWN_IN_AIR = new("spawn_in_air");
    /// <summary>The entity that a wave makes.</summary>
    public static readonly PropertyMeta<NamespaceID> SPAWN_ENTITY = new("spawn_entity");
    /// <summary>Variant of that entity, read by content spawns.</summary>
    public static readonly PropertyMeta<int> SPAWN_ENTITY_VARIANT = new("spawn_entity_variant");
    /// <summary>Never appears in endless levels.</summary>
    public static readonly PropertyMeta<bool> NO_ENDLESS = new("no_endless");
    /// <summary>Area tags in whose areas the spawn does not appear in endless levels.</summary>
    public static readonly PropertyMeta<NamespaceID[]> EXCLUDED_AREA_TAGS = new("excluded_area_tags");
    /// <summary>The entity shown before the battle.</summary>
    public static readonly PropertyMeta<NamespaceID> PREVIEW_ENTITY = new("preview_entity");
    /// <summary>Variant given to the preview entity.</summary>
    public static readonly PropertyMeta<int> PREVIEW_VARIANT = new("preview_variant");
    /// <summary>How many previews stand for the spawn.</summary>
    public static readonly PropertyMeta<int> PREVIEW_COUNT = new("previewCount", 1);
    /// <summary>Weight before any decay.</summary>
    public static readonly PropertyMeta<int> WEIGHT_BASE = new("weightBase");
    /// <summary>Flag from which the weight decays.</summary>
    public static readonly PropertyMeta<int> WEIGHT_DECAY_START = new("weightDecayStart");
    /// <summary>Flag after which the weight decays no further.</summary>
    public static readonly PropertyMeta<int> WEIGHT_DECAY_END = new("weightDecayEnd");
    /// <summary>Weight lost per flag.</summary>
    public static readonly PropertyMeta<int> WEIGHT_DECAY = new("weightDecay");

    public static int GetMinSpawnWave(this SpawnDefinition definition) => definition.GetProperty(MIN_SPAWN_WAVE);

    public static int GetSpawnLevel(this SpawnDefinition definition) => definition.GetProperty(SPAWN_LEVEL);

    public static bool SpawnInWater(this SpawnDefinition definition) => definition.GetProperty(SPAWN_IN_WATER);

    public static bool SpawnInAir(this SpawnDefinition definition) => definition.GetProperty(SPAWN_IN_AIR);

    public static NamespaceID? GetSpawnEntity(this SpawnDefinition definition) => definition.GetProperty(SPAWN_ENTITY);

    public static int GetSpawnEntityVariant(this SpawnDefinition definition) => definition.GetProperty(SPAWN_ENTITY_VARIANT);

    public static bool IsNoEndless(this SpawnDefinition definition) => definition.GetProperty(NO_ENDLESS);

    public static NamespaceID[]? GetExcludedAreaTags(this SpawnDefinition definition) => definition.GetProperty(EXCLUDED_AREA_TAGS);

    public static NamespaceID? GetPreviewEntity(this SpawnDefinition definition) => definition.GetProperty(PREVIEW_ENTITY);

    public static int GetPreviewVariant(this SpawnDefinition definition) => definition.GetProperty(PREVIEW_VARIANT);

    public static int GetPreviewCount(this SpawnDefinition definition) => definition.GetProperty(PREVIEW_COUNT);

    public static int GetWeightBase(this SpawnDefinition definition) => definition.GetProperty(WEIGHT_BASE);

    public static int GetWeightDecayStartFlag(this SpawnDefinition definition) => definition.GetProperty(WEIGHT_DECAY_START);

    public static int GetWeightDecayEndFlag(this SpawnDefinition definition) => definition.GetProperty(WEIGHT_DECAY_END);

    public static int GetWeightDecayPerFlag(this SpawnDefinition definition) => definition.GetProperty(WEIGHT_DECAY);
}
