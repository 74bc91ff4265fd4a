namespace Lumo.Saves.Old;

/// <summary>Turns what a player had reached into what it is in this game.</summary>
public static class OldSaveDataConvertor
{
    private const int DREAM_LEVEL = 12;
    private const int FIRST_CARD_SLOTS = 7;
    private const int FIRST_STARSHARD_SLOTS = 4;
    private const string DREAM_MAP = "lumo:dream_map";

    private static readonly string[] levels =
        ["prologue", .. Enumerable.Range(1, 11).Select(static day => $"halloween_{day}"), .. Enumerable.Range(1, 11).Select(static day => $"dream_{day}")];

    private static readonly string[] achievements =
        ["achievement.double_trouble", "achievement.ghost_buster", "achievement.songlure_drown", "achievement.return_to_sender"];

    private static readonly string[] upgrades = ["contraption.infectenser", "contraption.force_pad"];

    public static void ImportUserDataFromOld(LogicSaveData data, OldSaveData old)
    {
        if (old.main is not null)
            ImportMainUserDataFromOld(data, old.main);
        if (old.achievements is not null)
            ImportAchievementsUserDataFromOld(data, old.achievements);
        if (old.endless is not null)
            ImportEndlessUserDataFromOld(data, old.endless);
    }

    public static void ImportMainUserDataFromOld(LogicSaveData data, OldSaveDataMain old)
    {
        for (var i = 0; i < levels.Length && i < old.currentLevel; i++)
        {
            data.Unlock(LogicUnlockNames.GetLevelClearUnlock(levels[i]));
            if (i < old.levelDifficulties.Length)
                data.AddLevelDifficultyRecord(levels[i], GetDifficulty(old.levelDifficulties[i]));
        }

        UnlockIf(data, old.currentLevel > DREAM_LEVEL || (old.currentLevel == DREAM_LEVEL && old.sidePlot == 1), VanillaUnlockID.enteredDream.Path);
        data.LastMapID = old.lastMap == DREAM_MAP ? VanillaMapID.dream : VanillaMapID.halloween;
        data.SetMoney(old.money);
        for (var i = 0; i < 4; i++)
            UnlockIf(data, old.cardSlots >= FIRST_CARD_SLOTS + i, $"blueprint_slot.{i + 1}");
        for (var i = 0; i < 2; i++)
            UnlockIf(data, old.starshardSlots >= FIRST_STARSHARD_SLOTS + i, $"starshard_slot.{i + 1}");
        UnlockBits(data, old.upgrades, upgrades);
        UnlockIf(data, old.nightmare, VanillaUnlockID.dreamIsNightmare.Path);
        UnlockIf(data, old.moneyFound, VanillaUnlockID.money.Path);
        UnlockIf(data, old.starshardLearnt, VanillaUnlockID.starshard.Path);
        UnlockIf(data, old.triggerLearnt, VanillaUnlockID.trigger.Path);
    }

    public static void ImportAchievementsUserDataFromOld(LogicSaveData data, OldSaveDataAchievements old)
    {
        if (old.earned.Length > 0)
            UnlockBits(data, old.earned[0], achievements);
    }

    public static void ImportEndlessUserDataFromOld(LogicSaveData data, OldSaveDataEndless old)
    {
        foreach (var (name, record) in old.flags)
        {
            var stage = name == "dream" ? VanillaStageNames.dreamEndless : VanillaStageNames.halloweenEndless;
            data.SetCurrentEndlessFlag(stage, record.current);
            data.SetStat(LogicStats.CATEGORY_MAX_ENDLESS_FLAGS.Path, VanillaStageID.Get(stage), record.max);
        }
    }

    private static NamespaceID GetDifficulty(byte value) =>
        value switch { 0 => VanillaDifficulties.easy, 1 => VanillaDifficulties.normal, _ => VanillaDifficulties.hard };

    private static void UnlockBits(LogicSaveData data, int bits, string[] unlocks)
    {
        for (var i = 0; i < unlocks.Length; i++)
            UnlockIf(data, (bits & (1 << i)) != 0, unlocks[i]);
    }

    private static void UnlockIf(LogicSaveData data, bool condition, string unlock)
    {
        if (condition)
            data.Unlock(unlock);
    }
}
