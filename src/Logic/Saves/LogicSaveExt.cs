namespace Lumo.Logic.Saves;

/// <summary>What rules ask of the built-in content's progress.</summary>
public static class LogicSaveExt
{
    /// <summary>Profiles with these names may use the debug features.</summary>
    public static IReadOnlyList<string> debugUserNames { get; set; } = ["debug"];

    public static LogicSaveData? GetLogicSaveData(this IGlobalSaveData save) => save.GetModSaveData<LogicSaveData>(Global.BuiltinNamespace);

    public static NamespaceID? GetLastMapID(this IGlobalSaveData save) => save.GetLogicSaveData()?.LastMapID;
    public static void SetLastMapID(this IGlobalSaveData save, NamespaceID? value) => save.GetLogicSaveData()?.LastMapID = value;

    /// <summary>The talk that begins when the map is next shown.</summary>
    public static NamespaceID? GetMapTalk(this IGlobalSaveData save) => save.GetLogicSaveData()?.MapTalkID;
    public static void SetMapTalk(this IGlobalSaveData save, NamespaceID? value) => save.GetLogicSaveData()?.MapTalkID = value;

    public static BlueprintSelection? GetLastSelection(this IGlobalSaveData save) => save.GetLogicSaveData()?.LastSelection;
    public static void SetLastSelection(this IGlobalSaveData save, BlueprintSelection? value) => save.GetLogicSaveData()?.LastSelection = value;

    public static int GetMoney(this IGlobalSaveData save) => save.GetLogicSaveData()?.GetMoney() ?? 0;
    public static void SetMoney(this IGlobalSaveData save, int money) => save.GetLogicSaveData()?.SetMoney(money);

    /// <summary>A great gain makes the player rich, never poor.</summary>
    public static void AddMoney(this IGlobalSaveData save, int money) =>
        save.SetMoney((int)Math.Clamp((long)money + save.GetMoney(), int.MinValue, int.MaxValue));

    public static int GetBlueprintSlots(this IGlobalSaveData save)
    {
        var result = new CallbackResult(save.GetLogicSaveData()?.GetBlueprintSlots() ?? LogicSaveData.MIN_BLUEPRINT_SLOTS);
        Global.Game.RunCallbackWithResult(LogicCallbacks.GET_BLUEPRINT_SLOT_COUNT, new EmptyCallbackParams(), result);
        return result.GetValue<int>();
    }

    public static int GetArtifactSlots(this IGlobalSaveData save) => save.GetLogicSaveData()?.GetArtifactSlots() ?? LogicSaveData.MIN_ARTIFACT_SLOTS;
    public static int GetStarshardSlots(this IGlobalSaveData save) => save.GetLogicSaveData()?.GetStarshardSlots() ?? LogicSaveData.MIN_STARSHARD_SLOTS;

    public static bool IsLevelCleared(this IGlobalSaveData save, NamespaceID stageID) => save.IsUnlocked(LogicUnlockID.GetLevelClearUnlock(stageID));
    public static bool IsEnemyEncountered(this IGlobalSaveData save, NamespaceID enemyID) => Global.VanillaInterface.IsEnemyEncountered(save, enemyID);
    public static bool DreamIsNightmare(this IGlobalSaveData save) => Global.VanillaInterface.DreamIsNightmare(save);
    public static void SetDreamIsNightmare(this IGlobalSaveData save, bool value) => Global.VanillaInterface.SetDreamIsNightmare(save, value);

    /// <summary>Writes it down at once. What was unlocked before is not written again: each time would cost one of the older backups.</summary>
    public static void UnlockAndSave(this IGlobalSaveData save, NamespaceID unlockID)
    {
        if (save.IsUnlocked(unlockID))
            return;
        save.Unlock(unlockID);
        save.SaveToFile();
    }

    public static bool IsAlmanacUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.almanac);
    public static bool IsStoreUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.store);
    public static bool IsMusicRoomUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.musicRoom);
    public static bool IsArcadeUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.arcade);
    public static bool IsOmbrevaleUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.ombrevale);
    public static bool IsTriggerUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.trigger);
    public static bool IsStarshardUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.starshard);
    public static bool IsCommandBlockUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.commandBlock);
    public static bool IsHPBarUnlocked(this IGlobalSaveData save) => save.IsGroupUnlocked(LogicUnlockGroupID.hpBar);

    public static bool IsValidAndLocked(this IGlobalSaveData save, NamespaceID? unlockId) => NamespaceID.IsValid(unlockId) && !save.IsUnlocked(unlockId);
    public static bool IsInvalidOrUnlocked(this IGlobalSaveData save, NamespaceID? unlockId) => !save.IsValidAndLocked(unlockId);
    public static bool IsValidAndUnlocked(this IGlobalSaveData save, NamespaceID? unlockId) => NamespaceID.IsValid(unlockId) && save.IsUnlocked(unlockId);
    public static bool IsAllInvalidOrUnlocked(this IGlobalSaveData save, IEnumerable<NamespaceID?>? unlockIds) =>
        unlockIds?.All(id => save.IsInvalidOrUnlocked(id)) ?? true;

    public static bool IsDebugUser(this IGlobalSaveData saves) => saves.IsDebugUserName(saves.GetCurrentUserName());
    public static bool IsDebugUserName(this IGlobalSaveData saves, string? name) =>
        !string.IsNullOrEmpty(name) && debugUserNames.Contains(name, StringComparer.OrdinalIgnoreCase);
}
