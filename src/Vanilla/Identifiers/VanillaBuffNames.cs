/*
 * Holds the path strings of the buffs, in nested classes that mirror those of VanillaBuffID, where
 * each string becomes an id. A value is the field name in lower case with an underscore before
 * each new word; SeedPack.tutorialDisable is the exception. The groups are not written into the
 * values, so a value has to be unique across all of them and not just within its own. To add a
 * buff, put its constant here and a field of the same name in the matching group there.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>
/// The values are constants, so they can be used where C# demands one, such as in attributes and
/// case labels, which the ids in VanillaBuffID cannot. Renaming a field is caught by the compiler;
/// changing a value is not, and anything that holds the old text stops matching.
/// </summary>
public static class VanillaBuffNames
{
    public static class Level
    {
        public const string levelEasy = "level_easy";
        public const string levelHard = "level_hard";
        /// <summary>
        /// The leading i counts as a word, which gives "i_zombie" and not "izombie". The fields in
        /// Armor and Enemy that begin with iZombie follow the same rule.
        /// </summary>
        public const string iZombieEasy = "i_zombie_easy";
        public const string iZombieHard = "i_zombie_hard";
        public const string debugGodmode = "debug_godmode";
        public const string debugNoRecharge = "debug_no_recharge";
        public const string debugStarshard = "debug_starshard";
        public const string debugEnergy = "debug_energy";
        /// <summary>
        /// Follows the pattern "tutorial", thing, "disable", as does the next line. The third of
        /// the kind is in SeedPack, with "blueprint" as the thing.
        /// </summary>
        public const string tutorialPickaxeDisable = "tutorial_pickaxe_disable";
        public const string tutorialTriggerDisable = "tutorial_trigger_disable";
        public const string swordParalyzed = "sword_paralyzed";
        public const string thunder = "thunder";
        public const string frankensteinStage = "frankenstein_stage";
        public const string pagodaBranchLevel = "pagoda_branch_level";
        public const string taintedSun = "tainted_sun";
        public const string nightmareLevel = "nightmare_level";
        public const string nightmareDecrepify = "nightmare_decrepify";
        /// <summary>
        /// "nightmareaper" is one word and differs from the "nightmare" of the lines above, yet it
        /// begins with the same nine letters, so a search for "nightmare" returns both families.
        /// </summary>
        public const string nightmareaperDarkness = "nightmareaper_darkness";
        public const string slendermanTransition = "slenderman_transition";
        public const string nightmareaperTransition = "nightmareaper_transition";
        public const string nightmareCleared = "nightmare_cleared";
        public const string reverseSatellite = "reverse_satellite";
        public const string littleZombieLevel = "little_zombie_level";
        public const string battleRespite = "battle_respite";
        public const string witherTransition = "wither_transition";
        public const string witherCleared = "wither_cleared";
        public const string delayedSpawnerTrigger = "delayed_spawner_trigger";
        public const string spiritUniverseNight = "spirit_universe_night";
        public const string theGiantTransition = "the_giant_transition";
        public const string theGiantCleared = "the_giant_cleared";
        public const string greedyVacuum = "greedy_vacuum";
        public const string ufoSpawn = "ufo_spawn";
        public const string beaconMeteor = "beacon_meteor";
        public const string sorcerersScrollStarshard = "sorcerers_scroll_starshard";
        public const string skywardNight = "skyward_night";
        public const string superRecharge = "super_recharge";
        public const string ancientEgypt = "ancient_egypt";
    }

    /// <summary>
    /// Repeating the group names of VanillaBuffID keeps the two classes easy to compare side by
    /// side, but nothing enforces it: a constant added only here compiles and gets no ready-made
    /// id.
    /// </summary>
    public static class Grid
    {
        public const string waterStainWet = "water_stain_wet";
        public const string goldenGrid = "golden_grid";
        public const string shipBrokenGrid = "ship_broken_grid";
    }

    public static class Entity
    {
        public const string changeLane = "change_lane";
        public const string temporaryUpdateBeforeGame = "temporary_update_before_game";
        /// <summary>
        /// Long names follow the same rule without shortening, so all seven words after "destroy"
        /// style splitting must be kept when the value is typed elsewhere.
        /// </summary>
        public const string destroyConflictGridEntitiesOnLand = "destroy_conflict_grid_entities_on_land";
        public const string inWater = "in_water";
        public const string whiteFlash = "white_flash";
        public const string parabot = "parabot";
        public const string charm = "charm";
        public const string withered = "withered";
        public const string divineShield = "divine_shield";
        /// <summary>
        /// Contains the whole of "divine_shield", so replacing that text across the code would
        /// alter this value too.
        /// </summary>
        public const string divineShieldCooldown = "divine_shield_cooldown";
        public const string aboveCloud = "above_cloud";
        public const string dragonTooth = "dragon_tooth";
        public const string transfenserGlowing = "transfenser_glowing";
        public const string stoneEyeSlowing = "stone_eye_slowing";
        public const string petrified = "petrified";
        public const string draggedByBalloon = "dragged_by_balloon";
        public const string burning = "burning";
        public const string worldwideCelebration = "worldwide_celebration";
    }

    public static class Armor
    {
        /// <summary>
        /// The "easy" buffs carry their kind in the value: "easy_armor" here, "easy_contraption"
        /// and "easy_blueprint" further down. Without that last word the three would collide, since
        /// the group is not part of the id.
        /// </summary>
        public const string easyArmor = "easy_armor";
        public const string armorDamageColor = "armor_damage_color";
        /// <summary>
        /// The word "armor" stands in the middle, not at the end as in the two lines below, so a
        /// search for values ending in "_armor" misses it.
        /// </summary>
        public const string darkMatterArmorInvisible = "dark_matter_armor_invisible";
        public const string littleZombieArmor = "little_zombie_armor";
        public const string bigTroubleArmor = "big_trouble_armor";
        public const string iZombieSkeletonWarriorArmor = "i_zombie_skeleton_warrior_armor";
    }

    public static class Contraption
    {
        public const string easyContraption = "easy_contraption";
        public const string obsidianArmor = "obsidian_armor";
        /// <summary>
        /// A run of capitals is treated as one word: TNT becomes "tnt", not "t_n_t". UFO is handled
        /// alike, as in "stolen_by_ufo".
        /// </summary>
        public const string mineTNTInvincible = "mine_tnt_invincible";
        public const string moonlightSensorLaunching = "moonlight_sensor_launching";
        public const string moonlightSensorEvoked = "moonlight_sensor_evoked";
        /// <summary>
        /// Ends in "evoke", while the moonlight sensor's value ends in "evoked" and the lily pad's
        /// in "evocation". The ending cannot be worked out from the others, so copy it.
        /// </summary>
        public const string glowstoneEvoke = "glowstone_evoke";
        public const string tntIgnited = "tnt_ignited";
        public const string tntCharged = "tnt_charged";
        public const string sacrificed = "sacrificed";
        public const string magichestInvincible = "magichest_invincible";
        public const string frankensteinShocked = "frankenstein_shocked";
        public const string dreamKeyShield = "dream_key_shield";
        public const string nocturnal = "nocturnal";
        /// <summary>
        /// The passive partner of "carrying_other" below; the two values share no stem, so a search
        /// for one does not lead to the other.
        /// </summary>
        public const string carriedByLilyPad = "carried_by_lily_pad";
        public const string carryingOther = "carrying_other";
        public const string lilyPadEvocation = "lily_pad_evocation";
        public const string dreamButterflyShield = "dream_butterfly_shield";
        public const string darkMatterProduction = "dark_matter_production";
        public const string vortexHopperSpin = "vortex_hopper_spin";
        public const string vortexHopperEvoked = "vortex_hopper_evoked";
        public const string dreamCrystalEvocation = "dream_crystal_evocation";
        public const string dreamSilk = "dream_silk";
        public const string bottledBlackholeDamage = "bottled_blackhole_damage";
        public const string stoneShieldProtected = "stone_shield_protected";
        public const string glowstoneProtected = "glowstone_protected";
        public const string ironCurtain = "iron_curtain";
        public const string miracleMalletReplicaDamage = "miracle_mallet_replica_damage";
        public const string brokenLantern = "broken_lantern";
        public const string eyeOfTheGiant = "eye_of_the_giant";
        /// <summary>
        /// Shares the stem "note_block" with "note_block_charged", which is listed five lines
        /// further down and not beside it.
        /// </summary>
        public const string noteBlockLoud = "note_block_loud";
        public const string lightningOrbEvoked = "lightning_orb_evoked";
        public const string devourerInvincible = "devourer_invincible";
        public const string hellfireCursed = "hellfire_cursed";
        public const string imitated = "imitated";
        public const string noteBlockCharged = "note_block_charged";
        public const string fireworkDispenserEvoked = "firework_dispenser_evoked";
        public const string hfpdUpgraded = "hfpd_upgraded";
        public const string stolenByUFO = "stolen_by_ufo";
        public const string woodenFanBlow = "wooden_fan_blow";
        public const string elasticCloudBounceCooldown = "elastic_cloud_bounce_cooldown";
        public const string elasticCloudEvocation = "elastic_cloud_evocation";
        public const string skywardBeaconNight = "skyward_beacon_night";
        public const string psychicShackled = "psychic_shackled";
    }

    public static class Enemy
    {
        public const string hardEnemy = "hard_enemy";
        public const string randomEnemySpeed = "random_enemy_speed";
        public const string gemCarrier = "gem_carrier";
        public const string punchtonAchievement = "punchton_achievement";
        public const string starshardCarrier = "starshard_carrier";
        public const string redstoneCarrier = "redstone_carrier";
        public const string ghost = "ghost";
        public const string stun = "stun";
        public const string minigameEnemySpeed = "minigame_enemy_speed";
        public const string zudavezedovAngry = "zudavezedov_angry";
        public const string frankensteinTransformer = "frankenstein_transformer";
        public const string boat = "boat";
        public const string spiderClimb = "spider_climb";
        public const string motherTerrorLaid = "mother_terror_laid";
        public const string terrorParasitized = "terror_parasitized";
        public const string gravityPadGravity = "gravity_pad_gravity";
        public const string vortexHopperDrag = "vortex_hopper_drag";
        public const string fly = "fly";
        public const string enemyWeakness = "enemy_weakness";
        public const string forcePadDrag = "force_pad_drag";
        public const string nightmareComeTrue = "nightmare_come_true";
        /// <summary>
        /// Lacks the "armor" of the similar value in the Armor group; that one word keeps the two
        /// ids apart.
        /// </summary>
        public const string darkMatterInvisible = "dark_matter_invisible";
        public const string littleZombie = "little_zombie";
        public const string bigTrouble = "big_trouble";
        public const string soulsandSummoned = "soulsand_summoned";
        public const string dazizMesmerizer = "daziz_mesmerizer";
        public const string wickedHermitWarp = "wicked_hermit_warp";
        /// <summary>
        /// The doubled p is part of the value, and text that refers to this buff has to repeat it
        /// exactly.
        /// </summary>
        public const string wickedHermitWarpped = "wicked_hermit_warpped";
        public const string necrotombstoneRising = "necrotombstone_rising";
        public const string slow = "slow";
        public const string iZombieAttackBooster = "i_zombie_attack_booster";
        public const string iZombieImp = "i_zombie_imp";
        public const string iZombieSkeletonWarrior = "i_zombie_skeleton_warrior";
        public const string shikaisenRevive = "shikaisen_revive";
        public const string paratroop = "paratroop";
        public const string summonedByUFO = "summoned_by_ufo";
        public const string ufoBlueAbsorb = "ufo_blue_absorb";
        /// <summary>
        /// Unrelated by text to the armor name "cannon", which is a complete value of its own and
        /// not a prefix of this one.
        /// </summary>
        public const string heavyCannon = "heavy_cannon";
        public const string waterStainSlide = "water_stain_slide";
        public const string blownByWoodenFan = "blown_by_wooden_fan";
        public const string gravelOnFace = "gravel_on_face";
        public const string controlRodUnstable = "control_rod_unstable";
    }

    public static class Boss
    {
        public const string bossRevenge = "boss_revenge";
        public const string frankensteinSteel = "frankenstein_steel";
        /// <summary>
        /// One ending away from "frankenstein_transformer" in Enemy, so check the last letters when
        /// copying.
        /// </summary>
        public const string frankensteinTransforming = "frankenstein_transforming";
        public const string nightmareaperFall = "nightmareaper_fall";
        public const string nightmareaperEnraged = "nightmareaper_enraged";
        public const string dazizFabric = "daziz_fabric";
        public const string dazizGap = "daziz_gap";
        public const string theGiantInactive = "the_giant_inactive";
        public const string theGiantBlipper = "the_giant_blipper";
        public const string theGiantBlipperKilled = "the_giant_blipper_killed";
        public const string theGiantSnake = "the_giant_snake";
        /// <summary>
        /// The digit stays attached to its word, giving "phase3", whereas
        /// VanillaArmorBehaviourNames writes "damage_state_3" with an underscore before the digit.
        /// </summary>
        public const string theGiantPhase3 = "the_giant_phase3";
    }

    public static class Cart
    {
        public const string cartFadeIn = "cart_fade_in";
    }

    public static class Pickup
    {
        /// <summary>
        /// Puts "ufo" last, as "summoned_by_ufo" and "stolen_by_ufo" do in other groups, so
        /// searching for the ending "_by_ufo" finds all three.
        /// </summary>
        public const string absorbedByUFO = "absorbed_by_ufo";
    }

    public static class Projectile
    {
        public const string projectileWait = "projectile_wait";
        public const string projectileKnockback = "projectile_knockback";
        public const string ghastFireCharge = "ghast_fire_charge";
        public const string invertedMirror = "inverted_mirror";
        public const string hellfireIgnited = "hellfire_ignited";
        /// <summary>
        /// Extends "beacon_meteor" from the Level group; the added words are what keep the
        /// projectile's buff and the level's buff distinct.
        /// </summary>
        public const string beaconMeteorNoDestroy = "beacon_meteor_no_destroy";
    }

    public static class Effect
    {
        public const string breakoutBoardUpgrade = "breakout_board_upgrade";
        public const string waterStainFrozen = "water_stain_frozen";
    }

    public static class SeedPack
    {
        public const string easyBlueprint = "easy_blueprint";
        /// <summary>
        /// Says "blueprint" where the field name does not. Shortening it to match the field would
        /// change the id that VanillaBuffID.SeedPack.tutorialDisable carries.
        /// </summary>
        public const string tutorialDisable = "tutorial_blueprint_disable";
        public const string upgradeEndlessCost = "upgrade_endless_cost";
        public const string theCreaturesHeartReduceCost = "the_creatures_heart_reduce_cost";
        public const string slendermanMindSwap = "slenderman_mind_swap";
        public const string controlRodRecharge = "control_rod_recharge";
    }
}
