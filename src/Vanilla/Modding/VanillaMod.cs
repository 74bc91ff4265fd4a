namespace Lumo.Vanilla.Modding;

/// <summary>The base content: everything that the game brings itself.</summary>
public class VanillaMod() : Mod(spaceName), IVanillaInterface
{
    public const string spaceName = "lumo";
    /// <summary>The damage of blows that must kill whatever they hit.</summary>
    public const float INSTA_DAMAGE_AMOUNT = 58115312;

    public override void Init(IGlobalGame game)
    {
        base.Init(game);
        Global.SetVanillaInterface(this);
        RegisterSerializableType<SerializableLogicSaveData>();
    }

    public override ModSaveData CreateSaveData() => new LogicSaveData(spaceName);
    public override ModSaveData LoadSaveData(string json) => LogicSaveData.DeserializeFrom(Deserialize<SerializableLogicSaveData>(json));

    public override void PostAllSaveDataLoaded()
    {
        base.PostAllSaveDataLoaded();
        // Whoever stopped between the two halves of the dream finds it as a nightmare again.
        if (Global.Saves.IsUnlocked(VanillaUnlockID.dream7) && !Global.Saves.IsUnlocked(VanillaUnlockID.dream11))
            Global.Saves.Unlock(VanillaUnlockID.dreamIsNightmare);
    }

    public bool IsEnemyEncountered(IGlobalSaveData saves, NamespaceID enemyID) =>
        saves.GetStat(VanillaStats.CATEGORY_ENEMY_NEUTRALIZE, enemyID) > 0;

    public bool DreamIsNightmare(IGlobalSaveData saves) => saves.IsUnlocked(VanillaUnlockID.dreamIsNightmare);

    public void SetDreamIsNightmare(IGlobalSaveData saves, bool value)
    {
        if (value)
            saves.Unlock(VanillaUnlockID.dreamIsNightmare);
        else
            saves.Relock(VanillaUnlockID.dreamIsNightmare);
    }
}
