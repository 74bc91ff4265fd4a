/*
 * Gives typed access to the settings that describe a stage: its type, dialogues, waves, music,
 * pickups and rewards. As with the level properties, the values live in the StageDefinition or
 * LevelEngine that is passed in, and this class holds only the keys. Several settings are written
 * on the stage and read through the level, so which overload is used decides where the lookup
 * starts. Apart from GetTalksOfType, which filters, the accessors return or store the value as it
 * is. Both property classes use the region "level", so a new key name should not repeat one from
 * the other.
 */
namespace Lumo.Logic.Levels;

/// <summary>What a stage decides about its levels.</summary>
[PropertyRegistryRegion("level")]
public static class LogicStageProps
{
    /// <summary>Preset of the level's area model.</summary>
    public static readonly PropertyMeta<string> MODEL_PRESET = new("model_preset");
    /// <summary>One of <see cref="StageTypes"/>.</summary>
    public static readonly PropertyMeta<string> STAGE_TYPE = new("stage_type");
    /// <summary>When the stage is unlocked.</summary>
    public static readonly PropertyMeta<IConditionList> UNLOCK_CONDITIONS = new("unlock_conditions");
    /// <summary>What the conveyor may bring.</summary>
    public static readonly PropertyMeta<IConveyorPoolEntry[]> CONVEYOR_POOL = new("conveyorPool");
    /// <summary>Speed of the conveyor.</summary>
    public static readonly PropertyMeta<float> CONVEY_SPEED = new("conveySpeed", 1f);
    /// <summary>The stage's dialogues.</summary>
    public static readonly PropertyMeta<IStageTalkMeta[]> TALKS = new("talks");
    /// <summary>Endless stage.</summary>
    public static readonly PropertyMeta<bool> ENDLESS = new("endless");
    /// <summary>Puzzle stage in which the player places enemies.</summary>
    public static readonly PropertyMeta<bool> I_ZOMBIE = new("iZombie");
    /// <summary>Stage of the adventure (story).</summary>
    public static readonly PropertyMeta<bool> ADVENTURE = new("adventure");
    /// <summary>Repeated boss fight.</summary>
    public static readonly PropertyMeta<bool> BOSS_REVENGE = new("boss_revenge");
    /// <summary>The stage's day number.</summary>
    public static readonly PropertyMeta<int> DAY_NUMBER = new("dayNumber");
    /// <summary>The level's displayed name.</summary>
    public static readonly PropertyMeta<string> LEVEL_NAME = new("levelName");
    /// <summary>Note shown after the stage.</summary>
    public static readonly PropertyMeta<NamespaceID> END_NOTE_ID = new("endNoteId");
    /// <summary>The level's music.</summary>
    public static readonly PropertyMeta<NamespaceID> MUSIC_ID = new("musicId");
    /// <summary>The player chooses blueprints before the level.</summary>
    public static readonly PropertyMeta<bool> NEED_BLUEPRINTS = new("needBlueprints");
    /// <summary>No music during the opening dialogue.</summary>
    public static readonly PropertyMeta<bool> NO_START_TALK_MUSIC = new("noStartTalkMusic");
    /// <summary>Spawn definitions of the waves, in order.</summary>
    public static readonly PropertyMeta<NamespaceID[]> ENEMY_POOL = new("enemyPool");
    /// <summary>Seconds after which the next wave comes at the latest.</summary>
    public static readonly PropertyMeta<float> WAVE_MAX_TIME = new("waveMaxTime");
    /// <summary>Seconds into a wave after which low enemy health may bring the next wave early.</summary>
    public static readonly PropertyMeta<float> WAVE_ADVANCE_TIME = new("waveAdvanceTime");
    /// <summary>Remaining enemy health, in percent, below which that happens.</summary>
    public static readonly PropertyMeta<float> WAVE_ADVANCE_HEALTH_PERCENT = new("waveAdvanceHealthPercent");
    /// <summary>The level has no energy.</summary>
    public static readonly PropertyMeta<bool> NO_ENERGY = new("noEnergy");
    /// <summary>Pickups collect themselves.</summary>
    public static readonly PropertyMeta<bool> AUTO_COLLECT_ALL = new("autoCollectAll");
    /// <summary>Energy pickups collect themselves.</summary>
    public static readonly PropertyMeta<bool> AUTO_COLLECT_ENERGY = new("autoCollectEnergy");
    /// <summary>Money pickups collect themselves.</summary>
    public static readonly PropertyMeta<bool> AUTO_COLLECT_MONEY = new("autoCollectMoney");
    /// <summary>Starshard pickups collect themselves.</summary>
    public static readonly PropertyMeta<bool> AUTO_COLLECT_STARSHARD = new("autoCollectStarshard");
    /// <summary>How the level opens, one of <see cref="LevelTransitions"/>.</summary>
    public static readonly PropertyMeta<string> START_TRANSITION = new("startTransition");
    /// <summary>Camera position at the opening.</summary>
    public static readonly PropertyMeta<int> START_CAMERA_POSITION = new("startCameraPosition");
    /// <summary>Model of the reward dropped at the clear.</summary>
    public static readonly PropertyMeta<NamespaceID> CLEAR_PICKUP_MODEL = new("clearPickupModel");
    /// <summary>What that reward gives.</summary>
    public static readonly PropertyMeta<NamespaceID> CLEAR_PICKUP_CONTENT_ID = new("clear_pickup_content_id");
    /// <summary>Sound at the clear.</summary>
    public static readonly PropertyMeta<NamespaceID> CLEAR_SOUND = new("clearSound");
    /// <summary>Collecting the reward gives a trophy.</summary>
    public static readonly PropertyMeta<bool> DROPS_TROPHY = new("dropsTrophy");
    /// <summary>The stage is left out of the statistics.</summary>
    public static readonly PropertyMeta<bool> HIDE_IN_STATS = new("hide_in_stats");

    /// <summary>
    /// Null is accepted by the setter and may come back from here, so callers need an answer for a
    /// stage without a preset.
    /// </summary>
    public static string? GetModelPreset(this StageDefinition stage) => stage.GetProperty(MODEL_PRESET);
    public static void SetModelPreset(this StageDefinition stage, string? value) => stage.SetProperty(MODEL_PRESET, value);

    public static string? GetStageType(this StageDefinition stage) => stage.GetProperty(STAGE_TYPE);
    /// <summary>
    /// Stores any string without checking it against StageTypes. It also leaves flags such as
    /// ENDLESS and I_ZOMBIE alone, so those have to be set separately.
    /// </summary>
    public static void SetStageType(this StageDefinition stage, string? value) => stage.SetProperty(STAGE_TYPE, value);

    /// <summary>
    /// Returns the list without evaluating it. The caller tests the conditions and decides what a
    /// null list means.
    /// </summary>
    public static IConditionList? GetUnlockConditions(this StageDefinition stage) => stage.GetProperty(UNLOCK_CONDITIONS);
    public static void SetUnlockConditions(this StageDefinition stage, IConditionList? value) =>
        stage.SetProperty(UNLOCK_CONDITIONS, value);

    /// <summary>
    /// May be null when no pool is set, so check it before drawing from it.
    /// </summary>
    public static IConveyorPoolEntry[]? GetConveyorPool(this LevelEngine level) => level.GetProperty(CONVEYOR_POOL);

    /// <summary>
    /// The key is built with 1f, unlike the other numeric keys of this class, which name no value.
    /// </summary>
    public static float GetConveySpeed(this LevelEngine level) => level.GetProperty(CONVEY_SPEED);

    /// <summary>
    /// The raw list may be null. GetTalksOfType turns that case into an empty array and is easier
    /// to loop over.
    /// </summary>
    public static IStageTalkMeta[]? GetTalks(this LevelEngine level) => level.GetProperty(TALKS);
    /// <summary>
    /// Keeps the talks whose type equals the given string, in their stored order. Types a, b, a
    /// filtered by "a" give the first and third. The comparison is exact, including upper and lower
    /// case. If the level has no talks, the ?. skips the whole chain and the result is an empty
    /// array, so callers need no null check.
    /// </summary>
    public static IStageTalkMeta[] GetTalksOfType(this LevelEngine level, string type) =>
        level.GetTalks()?.Where(t => t.Type == type).ToArray() ?? [];

    /// <summary>
    /// Reads the ENDLESS flag and not the stage type, so a stage typed StageTypes.TYPE_ENDLESS does
    /// not answer true by that alone.
    /// </summary>
    public static bool IsEndless(this StageDefinition stage) => stage.GetProperty(ENDLESS);
    public static bool IsEndless(this LevelEngine level) => level.GetProperty(ENDLESS);

    public static bool IsIZombie(this StageDefinition stage) => stage.GetProperty(I_ZOMBIE);
    /// <summary>
    /// Lets running level code ask without fetching the definition. The setter exists only for the
    /// stage, so the mode is chosen there.
    /// </summary>
    public static bool IsIZombie(this LevelEngine level) => level.GetProperty(I_ZOMBIE);
    public static void SetIZombie(this StageDefinition stage, bool value) => stage.SetProperty(I_ZOMBIE, value);

    /// <summary>
    /// Adventure is read and written on the level here, not on the stage definition, so the setter
    /// marks the one level that is being played.
    /// </summary>
    public static bool IsAdventure(this LevelEngine level) => level.GetProperty(ADVENTURE);
    public static void SetAdventure(this LevelEngine level, bool value) => level.SetProperty(ADVENTURE, value);

    /// <summary>
    /// Like the adventure flag, this belongs to the level in both directions, so the stage
    /// definition stays unchanged.
    /// </summary>
    public static bool IsBossRevenge(this LevelEngine level) => level.GetProperty(BOSS_REVENGE);
    public static void SetBossRevenge(this LevelEngine level, bool value) => level.SetProperty(BOSS_REVENGE, value);

    public static int GetDayNumber(this LevelEngine level) => level.GetProperty(DAY_NUMBER);
    /// <summary>
    /// Works from the definition alone, for code that has a stage but no running level.
    /// </summary>
    public static int GetDayNumber(this StageDefinition stage) => stage.GetProperty(DAY_NUMBER);
    public static void SetDayNumber(this StageDefinition stage, int value) => stage.SetProperty(DAY_NUMBER, value);

    /// <summary>
    /// May be null, so code that displays the name needs a fallback. The stage overload serves
    /// places where no level is running.
    /// </summary>
    public static string? GetLevelName(this LevelEngine level) => level.GetProperty(LEVEL_NAME);
    public static string? GetLevelName(this StageDefinition stage) => stage.GetProperty(LEVEL_NAME);
    public static void SetLevelName(this StageDefinition stage, string? value) => stage.SetProperty(LEVEL_NAME, value);

    /// <summary>
    /// Null when no note is set; check it before opening a note after the stage.
    /// </summary>
    public static NamespaceID? GetEndNoteID(this LevelEngine level) => level.GetProperty(END_NOTE_ID);

    public static NamespaceID? GetMusicID(this LevelEngine level) => level.GetProperty(MUSIC_ID);
    /// <summary>
    /// Changes only the stored ID on the level, which lets one level differ from the music its
    /// stage names.
    /// </summary>
    public static void SetMusicID(this LevelEngine level, NamespaceID? value) => level.SetProperty(MUSIC_ID, value);

    /// <summary>
    /// Read on the level but set on the stage, because the choice has to be settled by the stage
    /// before play begins.
    /// </summary>
    public static bool NeedBlueprints(this LevelEngine level) => level.GetProperty(NEED_BLUEPRINTS);
    public static void SetNeedBlueprints(this StageDefinition stage, bool value) => stage.SetProperty(NEED_BLUEPRINTS, value);

    public static bool NoStartTalkMusic(this LevelEngine level) => level.GetProperty(NO_START_TALK_MUSIC);

    /// <summary>
    /// May be null when no pool is set. The order of the entries carries meaning, so code that
    /// builds a new pool should not sort it freely.
    /// </summary>
    public static NamespaceID[]? GetEnemyPool(this LevelEngine level) => level.GetProperty(ENEMY_POOL);
    /// <summary>
    /// Replaces the whole array on the level and leaves the stage definition alone. To add one
    /// entry, build a new array with the old ones and store that.
    /// </summary>
    public static void SetEnemyPool(this LevelEngine level, NamespaceID[]? value) => level.SetProperty(ENEMY_POOL, value);

    /// <summary>
    /// The value is in seconds, as the method name says though the key does not. Code that counts
    /// in other units has to convert it.
    /// </summary>
    public static float GetWaveMaxSeconds(this LevelEngine level) => level.GetProperty(WAVE_MAX_TIME);

    /// <summary>
    /// Also in seconds. It is useful only below GetWaveMaxSeconds, since the next wave has come by
    /// then anyway.
    /// </summary>
    public static float GetWaveAdvanceSeconds(this LevelEngine level) => level.GetProperty(WAVE_ADVANCE_TIME);

    /// <summary>
    /// Returned as stored, with no scaling, so the caller must compare it with a health value on
    /// the same scale.
    /// </summary>
    public static float GetWaveAdvanceHealthPercent(this LevelEngine level) => level.GetProperty(WAVE_ADVANCE_HEALTH_PERCENT);

    /// <summary>
    /// The sense is negative: true takes energy away from the level.
    /// </summary>
    public static bool IsNoEnergy(this LevelEngine level) => level.GetProperty(NO_ENERGY);
    public static void SetNoEnergy(this LevelEngine level, bool value) => level.SetProperty(NO_ENERGY, value);

    /// <summary>
    /// The four collect flags are independent reads. With only AUTO_COLLECT_ALL set,
    /// IsAutoCollectEnergy still returns false, so a pickup has to ask for its own flag and for
    /// this one.
    /// </summary>
    public static bool IsAutoCollectAll(this LevelEngine level) => level.GetProperty(AUTO_COLLECT_ALL);

    public static bool IsAutoCollectEnergy(this LevelEngine level) => level.GetProperty(AUTO_COLLECT_ENERGY);

    public static bool IsAutoCollectMoney(this LevelEngine level) => level.GetProperty(AUTO_COLLECT_MONEY);

    public static bool IsAutoCollectStarshard(this LevelEngine level) => level.GetProperty(AUTO_COLLECT_STARSHARD);

    /// <summary>
    /// Offered only for the stage. It may be null, so the caller decides how a level opens when no
    /// transition is named.
    /// </summary>
    public static string? GetStartTransition(this StageDefinition stage) => stage.GetProperty(START_TRANSITION);

    public static int GetStartCameraPosition(this StageDefinition stage) => stage.GetProperty(START_CAMERA_POSITION);

    /// <summary>
    /// Only the look of the reward. What it gives comes from GetClearPickupContentID, and a change
    /// to one does not alter the other.
    /// </summary>
    public static NamespaceID? GetClearPickupModel(this LevelEngine level) => level.GetProperty(CLEAR_PICKUP_MODEL);

    public static NamespaceID? GetClearPickupContentID(this LevelEngine level) => level.GetProperty(CLEAR_PICKUP_CONTENT_ID);

    /// <summary>
    /// Read through the level while the setter writes to the stage. Null means no sound is named,
    /// which the caller has to handle.
    /// </summary>
    public static NamespaceID? GetClearSound(this LevelEngine level) => level.GetProperty(CLEAR_SOUND);
    public static void SetClearSound(this StageDefinition stage, NamespaceID? value) => stage.SetProperty(CLEAR_SOUND, value);

    /// <summary>
    /// Reads the flag alone; the code that handles the collected reward has to grant the trophy.
    /// </summary>
    public static bool DropsTrophy(this LevelEngine level) => level.GetProperty(DROPS_TROPHY);

    /// <summary>
    /// True leaves the stage out, so code that lists statistics must keep the stages for which this
    /// is false.
    /// </summary>
    public static bool HideInStats(this StageDefinition stage) => stage.GetProperty(HIDE_IN_STATS);
}
