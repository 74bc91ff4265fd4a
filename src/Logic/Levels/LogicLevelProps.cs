/*
 * Gives typed access to the values a level keeps under named property keys. Accessors hand a key
 * to GetProperty or SetProperty, so the state lives in the LevelEngine or StageDefinition and this
 * class holds only the keys. A few do more than pass the value through: the artifact generator is
 * created on first read, the starshard count is clamped to the slots, and a disabling reason is
 * turned into a yes or no. The CanUse methods at the end combine those answers with each tool's
 * active state, and are what to ask before a tool is used.
 */
namespace Lumo.Logic.Levels;

/// <summary>What the framework keeps on a level.</summary>
[PropertyRegistryRegion("level")]
public static class LogicLevelProps
{
    /// <summary>Colour laid over the level screen.</summary>
    public static readonly PropertyMeta<Color> SCREEN_COVER = new("screenCover");
    /// <summary>The player cannot pause.</summary>
    public static readonly PropertyMeta<bool> PAUSE_DISABLED = new("pause_disabled");
    /// <summary>Rotation of the level camera.</summary>
    public static readonly PropertyMeta<float> CAMERA_ROTATION = new("cameraRotation");
    /// <summary>The level's music plays in low quality.</summary>
    public static readonly PropertyMeta<bool> MUSIC_LOW_QUALITY = new("musicLowQuality");
    /// <summary>The level's graphics are downgraded.</summary>
    public static readonly PropertyMeta<bool> GRAPHICS_DOWNGRADE = new("graphicsDowngrade");
    /// <summary>The generator of artifact rules.</summary>
    public static readonly PropertyMeta<RandomGenerator> ARTIFACT_RNG = new("artifactRNG");
    /// <summary>Contraptions a random blueprint may become.</summary>
    public static readonly PropertyMeta<NamespaceID[]> RANDOM_CONTRAPTION_POOL = new("random_contraption_pool");
    /// <summary>Starshards the player holds in the level.</summary>
    public static readonly PropertyMeta<int> STARSHARD_COUNT = new("starshardCount");
    /// <summary>How many starshards the player can hold.</summary>
    public static readonly PropertyMeta<int> STARSHARD_SLOT_COUNT = new("starshardSlotCount");
    /// <summary>Reason why starshards are disabled (valid = disabled).</summary>
    public static readonly PropertyMeta<NamespaceID> STARSHARD_DISABLE_ID = new("starshardDisableID");
    /// <summary>Show the disabled mark on the starshard slot.</summary>
    public static readonly PropertyMeta<bool> STARSHARD_DISABLE_ICON = new("starshardDisableIcon");
    /// <summary>Reason why the pickaxe is disabled.</summary>
    public static readonly PropertyMeta<NamespaceID> PICKAXE_DISABLE_ID = new("pickaxeDisableID");
    /// <summary>Show the disabled mark on the pickaxe.</summary>
    public static readonly PropertyMeta<bool> PICKAXE_DISABLE_ICON = new("pickaxeDisableIcon");
    /// <summary>Uses of the pickaxe left.</summary>
    public static readonly PropertyMeta<int> PICKAXE_REMAIN_COUNT = new("pickaxeRemainCount");
    /// <summary>Limit of pickaxe uses; 0 or less is no limit.</summary>
    public static readonly PropertyMeta<int> PICKAXE_COUNT_LIMIT = new("pickaxeCountLimit");
    /// <summary>Reason why the trigger tool is disabled.</summary>
    public static readonly PropertyMeta<NamespaceID> TRIGGER_DISABLE_ID = new("triggerDisableID");
    /// <summary>Where the last enemy was.</summary>
    public static readonly PropertyMeta<Vector3> LAST_ENEMY_POSITION = new("lastEnemyPosition");
    /// <summary>The held item stays inside the screen.</summary>
    public static readonly PropertyMeta<bool> KEEP_HELD_ITEM_IN_SCREEN = new("keepHeldItemInScreen");
    /// <summary>The held item that using a starshard gives.</summary>
    public static readonly PropertyMeta<NamespaceID> STARSHARD_HELD_TYPE = new("starshard_held_type", LogicHeldTypes.starshard);
    /// <summary>Exponent of the wave budget.</summary>
    public static readonly PropertyMeta<float> SPAWN_POINTS_POWER = new("spawnPointsPower");
    /// <summary>Factor of the wave budget.</summary>
    public static readonly PropertyMeta<float> SPAWN_POINTS_MUTLIPLIER = new("spawnPointsMultiplier");
    /// <summary>Addend of the wave budget.</summary>
    public static readonly PropertyMeta<float> SPAWN_POINTS_ADDITION = new("spawnPointsAddition");
    /// <summary>Budget factor of boss stages, read by content.</summary>
    public static readonly PropertyMeta<float> BOSS_SPAWN_POINTS_MULTIPLIER = new("boss_spawn_points_multiplier", 1f);
    /// <summary>Forces day or night (<see cref="LogicDayNightCycles"/>).</summary>
    public static readonly PropertyMeta<int> DAY_NIGHT_CYCLE_OVERRIDE = new("day_night_cycle_override");
    /// <summary>The level counts as having enemies even without a living one.</summary>
    public static readonly PropertyMeta<bool> ASSUME_HAS_ENEMIES = new("assume_has_enemies");
    /// <summary>All enemies of the level are gone.</summary>
    public static readonly PropertyMeta<bool> ALL_ENEMIES_CLEARED = new("allEnemiesCleared");
    /// <summary>Huge waves come without their event.</summary>
    public static readonly PropertyMeta<bool> IGNORE_HUGE_WAVE_EVENT = new("ignoreHugeWaveEvent");
    /// <summary>The level has no lane carts.</summary>
    public static readonly PropertyMeta<bool> NO_CARTS = new("noCarts");
    /// <summary>God mode, read by the content's game-over checks and enemy rules.</summary>
    public static readonly PropertyMeta<bool> GODMODE = new("godmode");

    public static Color GetScreenCover(this LevelEngine level) => level.GetProperty(SCREEN_COVER);
    public static void SetScreenCover(this LevelEngine level, Color value) => level.SetProperty(SCREEN_COVER, value);

    public static bool IsPauseDisabled(this LevelEngine level) => level.GetProperty(PAUSE_DISABLED);
    public static void SetPauseDisabled(this LevelEngine level, bool value) => level.SetProperty(PAUSE_DISABLED, value);

    public static float GetCameraRotation(this LevelEngine level) => level.GetProperty(CAMERA_ROTATION);
    public static void SetCameraRotation(this LevelEngine level, float value) => level.SetProperty(CAMERA_ROTATION, value);

    public static bool IsMusicLowQuality(this LevelEngine level) => level.GetProperty(MUSIC_LOW_QUALITY);

    public static bool AreGraphicsDowngrade(this LevelEngine level) => level.GetProperty(GRAPHICS_DOWNGRADE);

    /// <summary>
    /// Creates the generator on the first read and stores it on the level, so this getter can
    /// change the level. Later calls find the stored one and go on with its sequence.
    /// </summary>
    public static RandomGenerator GetArtifactRNG(this LevelEngine level)
    {
        var rng = level.GetProperty(ARTIFACT_RNG);
        if (rng is null)
        {
            rng = level.CreateRNG();
            // Without this store each call would make a new generator, and the draws would no
            // longer form one continuing sequence.
            level.SetArtifactRNG(rng);
        }

        return rng;
    }

    /// <summary>
    /// Replaces the generator that later artifact draws use. Passing null drops the current one,
    /// and the next GetArtifactRNG then creates and stores another.
    /// </summary>
    public static void SetArtifactRNG(this LevelEngine level, RandomGenerator? value) => level.SetProperty(ARTIFACT_RNG, value);

    /// <summary>
    /// The result may be null, so a caller has to handle a level without a pool before it picks an
    /// entry.
    /// </summary>
    public static NamespaceID[]? GetRandomContraptionPool(this LevelEngine level) => level.GetProperty(RANDOM_CONTRAPTION_POOL);
    public static void SetRandomContraptionPool(this LevelEngine level, NamespaceID[]? value) =>
        level.SetProperty(RANDOM_CONTRAPTION_POOL, value);

    public static int GetStarshardCount(this LevelEngine level) => level.GetProperty(STARSHARD_COUNT);
    /// <summary>
    /// Clamps to the range from 0 to the slot count. With 3 slots, 5 is stored as 3 and -1 as 0.
    /// The outer Max wins, so a slot count of 0 or less gives 0. Set the slot count before the
    /// count, or the clamp works with the old limit.
    /// </summary>
    public static void SetStarshardCount(this LevelEngine level, int value) =>
        level.SetProperty(STARSHARD_COUNT, Math.Max(Math.Min(value, level.GetStarshardSlotCount()), 0));
    /// <summary>
    /// Goes through the clamping setter, so a surplus is lost and a shortage stops at 0. With 2
    /// held and 3 slots, adding 2 gives 3 and adding -5 gives 0. A negative value spends
    /// starshards.
    /// </summary>
    public static void AddStarshardCount(this LevelEngine level, int value) => level.SetStarshardCount(level.GetStarshardCount() + value);

    public static int GetStarshardSlotCount(this LevelEngine level) => level.GetProperty(STARSHARD_SLOT_COUNT);
    /// <summary>
    /// Writes the limit alone; the held count is clamped only when it is next set. With 4 held,
    /// lowering the slots from 5 to 3 leaves 4 until SetStarshardCount or AddStarshardCount runs.
    /// </summary>
    public static void SetStarshardSlotCount(this LevelEngine level, int value) => level.SetProperty(STARSHARD_SLOT_COUNT, value);

    /// <summary>
    /// Returns the reason itself, for callers that need to tell one cause from another. Use
    /// IsStarshardDisabled for a plain yes or no.
    /// </summary>
    public static NamespaceID? GetStarshardDisableID(this LevelEngine level) => level.GetProperty(STARSHARD_DISABLE_ID);
    /// <summary>
    /// There is no separate flag: the tool is disabled exactly while the stored reason is a valid
    /// ID. Clearing the reason enables it again.
    /// </summary>
    public static bool IsStarshardDisabled(this LevelEngine level) => NamespaceID.IsValid(level.GetProperty(STARSHARD_DISABLE_ID));

    /// <summary>
    /// Reads its own flag and does not look at the reason, so a starshard can be disabled without
    /// the mark being asked for.
    /// </summary>
    public static bool ShouldShowStarshardDisableIcon(this LevelEngine level) => level.GetProperty(STARSHARD_DISABLE_ICON);

    public static NamespaceID? GetPickaxeDisableID(this LevelEngine level) => level.GetProperty(PICKAXE_DISABLE_ID);
    /// <summary>
    /// Derived from the reason ID in the same way as for starshards. It says nothing about used-up
    /// pickaxes, which CanUsePickaxe checks separately.
    /// </summary>
    public static bool IsPickaxeDisabled(this LevelEngine level) => NamespaceID.IsValid(level.GetProperty(PICKAXE_DISABLE_ID));

    public static bool ShouldShowPickaxeDisableIcon(this LevelEngine level) => level.GetProperty(PICKAXE_DISABLE_ICON);

    public static int GetPickaxeRemainCount(this LevelEngine level) => level.GetProperty(PICKAXE_REMAIN_COUNT);
    /// <summary>
    /// Stores the value as given, with no clamp to the limit or to 0, unlike the starshard count.
    /// </summary>
    public static void SetPickaxeRemainCount(this LevelEngine level, int value) => level.SetProperty(PICKAXE_REMAIN_COUNT, value);
    /// <summary>
    /// Pass -1 to spend one use. The sum is not clamped, so 0 plus -1 is stored as -1, which
    /// CanUsePickaxe treats like 0.
    /// </summary>
    public static void AddPickaxeRemainCount(this LevelEngine level, int value) =>
        level.SetPickaxeRemainCount(level.GetPickaxeRemainCount() + value);

    public static int GetPickaxeCountLimit(this LevelEngine level) => level.GetProperty(PICKAXE_COUNT_LIMIT);
    /// <summary>
    /// Reads the limit from the stage definition, without a running level. The level overload asks
    /// the level's own property lookup instead.
    /// </summary>
    public static int GetPickaxeCountLimit(this StageDefinition stage) => stage.GetProperty(PICKAXE_COUNT_LIMIT);
    /// <summary>
    /// Leaves the remaining uses as they are. A level that gets a limit also needs its remaining
    /// count set, since CanUsePickaxe tests both.
    /// </summary>
    public static void SetPickaxeCountLimit(this LevelEngine level, int value) => level.SetProperty(PICKAXE_COUNT_LIMIT, value);
    public static void SetPickaxeCountLimit(this StageDefinition stage, int value) => stage.SetProperty(PICKAXE_COUNT_LIMIT, value);
    /// <summary>
    /// Decides whether the remaining count matters at all: a limit of 5 makes it count, while 0 or
    /// -1 makes CanUsePickaxe ignore it.
    /// </summary>
    public static bool IsPickaxeCountLimited(this LevelEngine level) => level.GetPickaxeCountLimit() > 0;

    public static NamespaceID? GetTriggerDisableID(this LevelEngine level) => level.GetProperty(TRIGGER_DISABLE_ID);
    /// <summary>
    /// Follows the same rule as the other two tools: a valid reason ID means disabled.
    /// </summary>
    public static bool IsTriggerDisabled(this LevelEngine level) => NamespaceID.IsValid(level.GetProperty(TRIGGER_DISABLE_ID));

    public static Vector3 GetLastEnemyPosition(this LevelEngine level) => level.GetProperty(LAST_ENEMY_POSITION);
    public static void SetLastEnemyPosition(this LevelEngine level, Vector3 value) => level.SetProperty(LAST_ENEMY_POSITION, value);

    public static bool KeepHeldItemInScreen(this LevelEngine level) => level.GetProperty(KEEP_HELD_ITEM_IN_SCREEN);

    /// <summary>
    /// The key is built with LogicHeldTypes.starshard as its second argument, so levels that use
    /// another held item have to set this property.
    /// </summary>
    public static NamespaceID? GetStarshardHeldType(this LevelEngine level) => level.GetProperty(STARSHARD_HELD_TYPE);

    /// <summary>
    /// The three wave budget values are read through the level, but their setters here write to the
    /// stage definition. A stage's value takes effect only through the level's property lookup.
    /// </summary>
    public static float GetSpawnPointPower(this LevelEngine level) => level.GetProperty(SPAWN_POINTS_POWER);
    public static void SetSpawnPointPower(this StageDefinition stage, float value) => stage.SetProperty(SPAWN_POINTS_POWER, value);

    public static float GetSpawnPointMultiplier(this LevelEngine level) => level.GetProperty(SPAWN_POINTS_MUTLIPLIER);
    public static void SetSpawnPointMultiplier(this StageDefinition stage, float value) =>
        stage.SetProperty(SPAWN_POINTS_MUTLIPLIER, value);

    public static float GetSpawnPointAddition(this LevelEngine level) => level.GetProperty(SPAWN_POINTS_ADDITION);
    public static void SetSpawnPointAddition(this StageDefinition stage, float value) => stage.SetProperty(SPAWN_POINTS_ADDITION, value);

    public static float GetBossSpawnPointMultiplier(this StageDefinition stage) => stage.GetProperty(BOSS_SPAWN_POINTS_MULTIPLIER);
    /// <summary>
    /// The key is built with 1f, the factor that leaves a budget unchanged. The stage overload
    /// reads the same key from the definition.
    /// </summary>
    public static float GetBossSpawnPointMultiplier(this LevelEngine level) => level.GetProperty(BOSS_SPAWN_POINTS_MULTIPLIER);

    public static int GetDayNightCycleOverride(this LevelEngine level) => level.GetProperty(DAY_NIGHT_CYCLE_OVERRIDE);

    /// <summary>
    /// A flag of its own, not combined with IsAllEnemiesCleared; code that decides whether enemies
    /// remain has to ask for it explicitly.
    /// </summary>
    public static bool AssumeHasEnemies(this LevelEngine level) => level.GetProperty(ASSUME_HAS_ENEMIES);

    public static bool IsAllEnemiesCleared(this LevelEngine level) => level.GetProperty(ALL_ENEMIES_CLEARED);
    /// <summary>
    /// Records the state and counts nothing, so the caller must have found out that the enemies are
    /// gone.
    /// </summary>
    public static void SetAllEnemiesCleared(this LevelEngine level, bool value) => level.SetProperty(ALL_ENEMIES_CLEARED, value);

    public static bool IgnoreHugeWaveEvent(this LevelEngine level) => level.GetProperty(IGNORE_HUGE_WAVE_EVENT);
    public static void SetIgnoreHugeWaveEvent(this LevelEngine level, bool value) => level.SetProperty(IGNORE_HUGE_WAVE_EVENT, value);

    /// <summary>
    /// The sense is negative: true means the level goes without carts, and so does passing true to
    /// SetNoCarts.
    /// </summary>
    public static bool HasNoCarts(this LevelEngine level) => level.GetProperty(NO_CARTS);
    public static void SetNoCarts(this LevelEngine level, bool value) => level.SetProperty(NO_CARTS, value);

    public static bool IsGodMode(this LevelEngine level) => level.GetProperty(GODMODE);
    public static void SetGodMode(this LevelEngine level, bool value) => level.SetProperty(GODMODE, value);

    /// <summary>
    /// Needs all three: the tool is active, no valid reason disables it, and at least one starshard
    /// is held. It only asks; spending the starshard is up to the caller, through
    /// AddStarshardCount(-1) for example.
    /// </summary>
    public static bool CanUseStarshard(this LevelEngine level) =>
        level.IsStarshardActive() && !level.IsStarshardDisabled() && level.GetStarshardCount() > 0;
    /// <summary>
    /// The remaining count matters only under a limit. Limit 0 with 0 left is usable, limit 3 with
    /// 1 left is usable, and limit 3 with 0 left is not. The caller has to lower the count after a
    /// use.
    /// </summary>
    public static bool CanUsePickaxe(this LevelEngine level) =>
        level.IsPickaxeActive() && !level.IsPickaxeDisabled() && (!level.IsPickaxeCountLimited() || level.GetPickaxeRemainCount() >= 1);
    /// <summary>
    /// The trigger has no count, so being active and not disabled is enough.
    /// </summary>
    public static bool CanUseTrigger(this LevelEngine level) => level.IsTriggerActive() && !level.IsTriggerDisabled();
}
