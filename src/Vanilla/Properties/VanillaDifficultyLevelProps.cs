namespace Lumo.Vanilla.Properties;

/// <summary>What the difficulty changes. The defaults are those of the normal difficulty.</summary>
[PropertyRegistryRegion("level")]
public static class VanillaDifficultyLevelProps
{
    /// <summary>Explosion damage of the gunpowder barrel's death and of gunpowder pickups.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> GUNPOWDER_DAMAGE_MULTIPLIER = new("gunpowderDamageMultiplier", 1f);
    /// <summary>Damage when the elastic cloud bounces an enemy.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> ELASTIC_CLOUD_BOUNCE_DAMAGE_MULTIPLIER = new("elastic_cloud_bounce_damage", 1f);
    /// <summary>Ticks for which the sword tool is paralysed when the zudavezedov takes damage.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> ZUDAVEZEDOV_PARALYSIS_TIME = new("zudavezedovParalysisTime", 45);
    /// <summary>Damage of the ghast's fireballs.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> GHAST_DAMAGE_MULTIPLIER = new("ghastDamageMultiplier", 1f);
    /// <summary>Eggs the mother terror leaves when it dies.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> MOTHER_TERROR_EGG_COUNT = new("motherTerrorEggCount", 1);
    /// <summary>Parasites spawned from a parasitized entity.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> PARASITIZED_TERROR_COUNT = new("parasitizedTerrorCount", 3);
    /// <summary>Damage of the reverse satellite's landing and of the UFO's death.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> REVERSE_SATELLITE_DAMAGE_MULTIPLIER = new("reverseSatelliteDamageMultiplier", 1f);
    /// <summary>Jumps a skeleton horse has when initialised.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> SKELETON_HORSE_JUMP_TIMES = new("skeletonHorseJumpTimes", 1);
    /// <summary>Ticks of the stun after the wicked hermit's warp.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> WICKED_HERMIT_ZOMBIE_STUN_TIME = new("wickedHermitZombieStunTime", 150);
    /// <summary>Damage of the wisp fly's self-destruction.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> WISP_FLY_DAMAGE_MULTIPLIER = new("wisp_fly_damage_multiplier", 1.5f);
    /// <summary>The Frankenstein boss starts in its steel phase.</summary>
    public static readonly VanillaDifficultyPropertyMeta<bool> FRANKENSTEIN_INSTANT_STEEL = new("frankensteinInstantSteel");
    /// <summary>The Frankenstein boss never changes to its steel phase.</summary>
    public static readonly VanillaDifficultyPropertyMeta<bool> FRANKENSTEIN_NO_STEEL = new("frankensteinNoSteel");
    /// <summary>Action speed of the Frankenstein boss.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> FRANKENSTEIN_SPEED = new("frankensteinSpeed", 1f);
    /// <summary>The slender man's mind swap of conveyor blueprints draws from its hard pool instead of its normal pool.</summary>
    public static readonly VanillaDifficultyPropertyMeta<bool> SLENDERMAN_MIND_SWAP_ZOMBIES = new("slendermanMindSwapZombies");
    /// <summary>Fates offered to the player when the slender man makes them choose.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> SLENDERMAN_FATE_CHOICE_COUNT = new("slendermanFateChoiceCount", 3);
    /// <summary>How many times the slender man imposes a fate.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> SLENDERMAN_MAX_FATE_TIMES = new("slendermanMaxFateTimes", 4);
    /// <summary>Closing speed of the crushing walls.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> CRUSHING_WALLS_SPEED = new("crushingWallsSpeed", 4f);
    /// <summary>Damage of the reaper boss's spin.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> NIGHTMAREAPER_SPIN_DAMAGE = new("nightmareaperSpinDamage", 15f);
    /// <summary>Ticks of the reaper boss's countdown timer.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> NIGHTMAREAPER_TIMEOUT = new("nightmareaperTimeout", 2700);
    /// <summary>Health the living wither boss heals itself each tick.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> WITHER_REGENERATION = new("witherRegeneration", 0.5f);
    /// <summary>A wither skull's damage also withers what it hits (900 ticks), unless the target is undead.</summary>
    public static readonly VanillaDifficultyPropertyMeta<bool> WITHER_SKULL_WITHERS_TARGET = new("witherSkullWithersTarget");
    /// <summary>The giant boss adds the body damage it takes to its malleability.</summary>
    public static readonly VanillaDifficultyPropertyMeta<bool> THE_GIANT_IS_MALLEABLE = new("theGiantIsMalleable");
    /// <summary>Radius of the red dragon's detonating fire cells.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> RED_DRAGON_FIRE_EXPLOSION_RADIUS = new("red_dragon_fire_explosion_radius", 32f);
    /// <summary>Speed factor of the red dragon's large fireball.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> RED_DRAGON_GIANT_FIREBALL_SPEED = new("red_dragon_giant_fireball_speed", 1f);
    /// <summary>Tornadoes the red dragon shoots when it flaps its wings.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> RED_DRAGON_TORNADO_COUNT = new("red_dragon_tornado_count", 1);
    /// <summary>Blueprint the locked chest boss spits out.</summary>
    public static readonly VanillaDifficultyPropertyMeta<NamespaceID> LOCKED_CHEST_SPIT_BLUEPRINT_ID =
        new("locked_chest_spit_blueprint_id", new NamespaceID(Global.BuiltinNamespace, "leather_capped_zombie"));
    /// <summary>Starshards the locked chest boss demands as ransom.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> LOCKED_CHEST_REQUIRED_STARSHARDS = new("locked_chest_required_starshards", 1);
    /// <summary>Added to the starshard stage's counter after each wave.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> STARSHARD_CARRIER_COUNTER_INCREAMENT = new("starshardCarrierCounterIncreament", 1f);
    /// <summary>Added to the redstone-drop stage's counter after each wave.</summary>
    public static readonly VanillaDifficultyPropertyMeta<float> REDSTONE_CARRIER_COUNTER_INCREAMENT = new("redstoneCarrierCounterIncreament", 10f);
    /// <summary>Redstones a furnace drops in puzzle mode.</summary>
    public static readonly VanillaDifficultyPropertyMeta<int> IZ_FURNACE_REDSTONE_COUNT = new("izFurnaceRedstoneCount", 8);

    public static float GetGunpowderDamageMultiplier(this LevelEngine level) => level.GetProperty(GUNPOWDER_DAMAGE_MULTIPLIER);

    public static float GetElasticCloudBounceDamageMultiplier(this LevelEngine level) =>
        level.GetProperty(ELASTIC_CLOUD_BOUNCE_DAMAGE_MULTIPLIER);

    public static int GetZudavezedovParalysisTime(this LevelEngine level) => level.GetProperty(ZUDAVEZEDOV_PARALYSIS_TIME);

    public static float GetGhastDamageMultiplier(this LevelEngine level) => level.GetProperty(GHAST_DAMAGE_MULTIPLIER);

    public static int GetMotherTerrorEggCount(this LevelEngine level) => level.GetProperty(MOTHER_TERROR_EGG_COUNT);

    public static int GetParasitizedTerrorCount(this LevelEngine level) => level.GetProperty(PARASITIZED_TERROR_COUNT);

    public static float GetReverseSatelliteDamageMultiplier(this LevelEngine level) =>
        level.GetProperty(REVERSE_SATELLITE_DAMAGE_MULTIPLIER);

    public static int GetSkeletonHorseJumpTimes(this LevelEngine level) => level.GetProperty(SKELETON_HORSE_JUMP_TIMES);

    public static int GetWickedHermitZombieStunTime(this LevelEngine level) => level.GetProperty(WICKED_HERMIT_ZOMBIE_STUN_TIME);

    public static float GetWispFlyDamageMultiplier(this LevelEngine level) => level.GetProperty(WISP_FLY_DAMAGE_MULTIPLIER);

    public static bool FrankensteinInstantSteelPhase(this LevelEngine level) => level.GetProperty(FRANKENSTEIN_INSTANT_STEEL);

    public static bool FrankensteinNoSteelPhase(this LevelEngine level) => level.GetProperty(FRANKENSTEIN_NO_STEEL);

    public static float GetFrankensteinSpeed(this LevelEngine level) => level.GetProperty(FRANKENSTEIN_SPEED);

    public static bool SlendermanMindSwapZombies(this LevelEngine level) => level.GetProperty(SLENDERMAN_MIND_SWAP_ZOMBIES);

    public static int GetSlendermanFateChoiceCount(this LevelEngine level) => level.GetProperty(SLENDERMAN_FATE_CHOICE_COUNT);

    public static int GetSlendermanMaxFateTimes(this LevelEngine level) => level.GetProperty(SLENDERMAN_MAX_FATE_TIMES);

    public static float GetCrushingWallsSpeed(this LevelEngine level) => level.GetProperty(CRUSHING_WALLS_SPEED);

    public static float GetNightmareaperSpinDamage(this LevelEngine level) => level.GetProperty(NIGHTMAREAPER_SPIN_DAMAGE);

    public static int GetNightmareaperTimeout(this LevelEngine level) => level.GetProperty(NIGHTMAREAPER_TIMEOUT);

    public static float GetWitherRegeneration(this LevelEngine level) => level.GetProperty(WITHER_REGENERATION);

    public static bool WitherSkullWithersTarget(this LevelEngine level) => level.GetProperty(WITHER_SKULL_WITHERS_TARGET);

    public static bool TheGiantIsMalleable(this LevelEngine level) => level.GetProperty(THE_GIANT_IS_MALLEABLE);

    public static float GetRedDragonFireExplosionRadius(this LevelEngine level) => level.GetProperty(RED_DRAGON_FIRE_EXPLOSION_RADIUS);

    public static float GetRedDragonGiantFireballSpeed(this LevelEngine level) => level.GetProperty(RED_DRAGON_GIANT_FIREBALL_SPEED);

    public static int GetRedDragonTornadoCount(this LevelEngine level) => level.GetProperty(RED_DRAGON_TORNADO_COUNT);

    public static NamespaceID? GetLockedChestSpitBlueprintID(this LevelEngine level) => level.GetProperty(LOCKED_CHEST_SPIT_BLUEPRINT_ID);

    public static int GetLockedChestRequiredStarshards(this LevelEngine level) => level.GetProperty(LOCKED_CHEST_REQUIRED_STARSHARDS);

    public static float GetStarshardCarrierCounterIncreament(this LevelEngine level) =>
        level.GetProperty(STARSHARD_CARRIER_COUNTER_INCREAMENT);

    public static float GetRedstoneCarrierCounterIncreament(this LevelEngine level) =>
        level.GetProperty(REDSTONE_CARRIER_COUNTER_INCREAMENT);

    public static int GetIZFurnaceRedstoneCount(this LevelEngine level) => level.GetProperty(IZ_FURNACE_REDSTONE_COUNT);
}
